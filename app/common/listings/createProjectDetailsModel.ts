/*
 * Builds a small model for one kind of project: one method gives the service's raw reply, the
 * other unwraps the project from it or throws. The names passed in appear only in the error, to
 * tell which model failed.
 */
import { AppConfig } from '../../core/config/AppConfig'
import type { Id, ServicedProject } from '../../core/records'
import { ajax_with_promise } from '../../core/web/ajax_with_promise'
import { CustomError } from '../../core/web/CustomError'
import { ErrorCodes } from '../../core/web/ErrorCodes'
import { pathSegment } from '../../core/web/pathSegment'

/** Fetches what the project page shows and the project lists don't carry. */
export function createProjectDetailsModel(path: string, modelName: string, extraName: string) {
  const fetch_one_from_server = (id: Id | string) =>
    ajax_with_promise<{ data?: ServicedProject | null }>({
      url: `${AppConfig.DOMIVERA_API_URL}/${path}/${pathSegment(id)}/details`,
    })

  return {
    fetch_one_from_server,

    async find(id: Id | string): Promise<ServicedProject> {
      const project = (await fetch_one_from_server(id))?.data
      // An empty object counts as no project, so callers of find get at least one member.
      if (project && Object.keys(project).length > 0) return project
      throw new CustomError(`${modelName}.find error`, ErrorCodes.UNKNOWN_SERVER_SCHEMA_ERROR, { [extraName]: project })
    },
  }
}
