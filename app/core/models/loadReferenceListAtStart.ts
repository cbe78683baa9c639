import { reportError } from '../../platform/crashReporter'
import { getDataLocale } from '../i18n'
import { loadGuard } from '../start/loadGuard'
import { AppInitializers } from '../start/AppInitializers'
import { loadAhead } from '../start/loadAhead'
import { loadAgainWhenConnected } from '../start/loadAgainWhenConnected'
import { ajax_with_promise } from '../web/ajax_with_promise'
import type { Reply } from '../web/Reply'
import { serviceAddress } from '../web/serviceAddress'
import { requireList } from './requireMember'

/**
 * Loads a list that depends on neither user nor city in every run of the start-up registry.
 * The registry doesn't wait for it, and a failure leaves the list as it was.
 */
export function loadReferenceListAtStart<Item>(
  { path, member, errorName }: { path: string[]; member: string; errorName: string },
  setList: (list: Item[]) => void,
): void {
  const load = loadAgainWhenConnected(async () => {
    const stillWanted = loadGuard(getDataLocale)
    const reply: Reply<Record<string, Item[]>> = await ajax_with_promise({ url: serviceAddress(path) })
    const list = requireList(reply?.data?.[member], errorName, { data: reply })
    if (stillWanted()) setList(list)
  })

  AppInitializers.add_post_initializer(() => {
    loadAhead('others', load).catch(reportError)
  })
}
