import { t } from '../../../core/i18n'
import { showAlert } from '../../../platform/alerts'

/** For what a toast would tell too shortly: it stays until the user has seen it. */
export const tellInAlert = (text: string, title: string | null = null): void =>
  showAlert(title, text, [{ text: t('commons.ok') }])
