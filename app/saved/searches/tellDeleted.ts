import { showToast } from '../../common/blocks/sheets/toast'
import { t } from '../../core/i18n'

/** Another phone or the web site was quicker. */
export const tellDeleted = () => showToast(t('my_saved_search.deleted_elsewhere'))
