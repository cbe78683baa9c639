/*
 * Makes the details model of serviced offices with the shared factory.
 */
import { createProjectDetailsModel } from './createProjectDetailsModel'

export const ServicedOfficeModel = createProjectDetailsModel(
  'serviced_offices',
  'ServicedOfficeModel',
  'serviced_office_data',
)
