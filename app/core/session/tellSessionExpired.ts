import { debounce } from 'es-toolkit'

import { showAlert } from '../../platform/alerts'
import { t } from '../i18n'

/** Once, however many calls were rejected. */
export const tellSessionExpired = debounce(
  () => showAlert(null, t('commons.session_expired'), [{ text: t('commons.ok') }]),
  10000,
  { edges: ['leading'] },
)
