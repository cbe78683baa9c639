/*
 * Makes the details model of co-working spaces with the shared factory.
 */
import { createProjectDetailsModel } from './createProjectDetailsModel'

export const CoworkingSpaceModel = createProjectDetailsModel(
  'coworking_spaces',
  'CoworkingSpaceModel',
  'coworking_space_data',
)
