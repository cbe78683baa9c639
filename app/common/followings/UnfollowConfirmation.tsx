/*
 * Asks whether to stop following the named thing and hands both answers to the caller, who has to
 * close the sheet and do the unfollowing.
 */
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { SheetConfirmation } from '../blocks/sheets/SheetConfirmation'

type Props = { name: string; onBack: () => void; onConfirm: () => void }

export function UnfollowConfirmation({ name, ...answers }: Props) {
  const { t } = useLocalizationContext()
  return (
    <SheetConfirmation
      title={t('follows.unfollow')}
      question={t('follows.confirmation', { area_name: name })}
      {...answers}
    />
  )
}
