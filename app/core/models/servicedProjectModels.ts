import type { Id, ServicedKind, ServicedProject } from '../records'
import { ajax_with_promise } from '../web/ajax_with_promise'
import { CustomError } from '../web/CustomError'
import { ErrorCodes } from '../web/ErrorCodes'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'

/** Reads the projects of one kind, which the service names alike in its paths and replies: "serviced_offices". */
function createServicedProjectModel(modelName: string, kind: string) {
  const model = {
    async fetch_all_from_server(query?: object): Promise<ServicedProject[] | undefined> {
      const reply: Reply<Record<string, ServicedProject[]>> = await ajax_with_promise({
        url: serviceAddress([`${kind}s`], query),
      })
      return reply?.data?.[`${kind}s`]
    },

    async fetch_count_from_server(query: object): Promise<Reply<{ project_count?: number }>> {
      return ajax_with_promise({ url: serviceAddress([`${kind}s`], { ...query, request_type: 'project_count_only' }) })
    },

    /** With what the project page shows and the lists of offices and co-working spaces lack. */
    async fetch_one_from_server(
      id: Id | string,
      neighbourhood?: string,
    ): Promise<{ data?: ServicedProject | null } | null> {
      return ajax_with_promise({ url: serviceAddress([`${kind}s`, id, 'details'], { neighbourhood }) })
    },

    /** A named serviced apartment or co-living space is only known within its neighbourhood. */
    async find(id: Id | string, neighbourhood?: string): Promise<ServicedProject> {
      const project = (await model.fetch_one_from_server(id, neighbourhood))?.data
      if (project && Object.keys(project).length > 0) return project
      const extras = { [`${kind}_data`]: project }
      throw new CustomError(`${modelName}.find error`, ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, extras)
    },

    /** Nothing when the service no longer lists the project. */
    async find_listed(id: Id | undefined): Promise<ServicedProject | undefined> {
      return (await model.fetch_all_from_server({ [`${kind}_ids`]: [id] }))?.[0]
    },
  }
  return model
}

export const ServicedApartmentModel = createServicedProjectModel('ServicedApartmentModel', 'serviced_apartment')
export const ColivingSpaceModel = createServicedProjectModel('ColivingSpaceModel', 'coliving_space')
export const ServicedOfficeModel = createServicedProjectModel('ServicedOfficeModel', 'serviced_office')
export const CoworkingSpaceModel = createServicedProjectModel('CoworkingSpaceModel', 'coworking_space')

export const servicedProjectModels = {
  sa: ServicedApartmentModel,
  cls: ColivingSpaceModel,
  so: ServicedOfficeModel,
  cws: CoworkingSpaceModel,
} satisfies Record<ServicedKind, unknown>
