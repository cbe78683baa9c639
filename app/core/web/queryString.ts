import qs from 'qs'

/** Lists as name[]=value, records as name[member]=value, null as an empty value; absent members and empty lists are left out. */
export const toQueryString = (record: object): string => qs.stringify(record, { arrayFormat: 'brackets' })
