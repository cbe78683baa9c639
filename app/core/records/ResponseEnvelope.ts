import type { Pagination } from './Pagination'

/** The body of every reply of the web service: the payload under the resource's name, paging beside it. */
export interface ResponseEnvelope<Data = Record<string, unknown>> {
  data: Data
  pagination?: Pagination
}
