import { t } from '../../core/i18n'
import type { Id } from '../../core/records'
import { sharedPage } from '../links/sharedPage'
import { addressOf, nameOf, type Project } from './Project'

/** What is sent to others: the project and, where it has one, the web page of its building. */
export function projectMessage(project: Project, buildingId: Id | undefined): string {
  const details = [nameOf(project), addressOf(project)].filter(Boolean).join(', ')
  const link = buildingId === undefined ? '' : `:\n${sharedPage(`/buildings/${buildingId}/summary-page`)}`
  return `${t('functional_popups.shares.check_this_out')}\n\n${details}${link}`
}
