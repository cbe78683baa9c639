import type { t as translate } from '../../core/i18n'
import type { PlaceFollowChoices } from './FollowingItemSubscriptionSetting'

const LINES = ['rental', 'sale', 'transactions'] as const

export const choicesText = (choices: PlaceFollowChoices, t: typeof translate): string =>
  LINES.every((line) => choices[line])
    ? t('commons.all')
    : LINES.filter((line) => choices[line])
        .map((line) => t(`filters.following.type_switcher.${line}`))
        .join(', ')
