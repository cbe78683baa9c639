import { t } from '../../core/i18n'
import { showToast } from '../blocks/sheets/toast'
import { type Followable, kindOf } from './Followable'
import { refreshFollowings } from './followingLists'
import { noteUnfollowed } from './followingRecords'

export const tellUnfollowed = ({ name = '' }: Followable) =>
  showToast(t('buildings.stopped_following', { target_name: name }))

/** After the service has nothing to change, since another phone has stopped following the thing. */
export function takeForUnfollowed(thing: Followable): void {
  noteUnfollowed(thing)
  void refreshFollowings([kindOf(thing).list])
  tellUnfollowed(thing)
}
