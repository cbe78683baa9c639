import { t } from '../../core/i18n'
import { showToast } from '../blocks/sheets/toast'

/** Another phone or the web site was quicker. */
export const tellDeleted = () => showToast(t('my_saved_search.deleted_elsewhere'))
