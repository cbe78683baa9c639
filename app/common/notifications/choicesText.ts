/*
 * Turns follow choices into one text: "all" if every line is chosen, else the chosen labels in the
 * order of FOLLOW_CHOICES, joined by commas.
 */
import type { t as translate } from '../../core/i18n'
import { FOLLOW_CHOICES, type FollowChoices } from '../followings/FollowChoices'

export const choicesText = (choices: FollowChoices, t: typeof translate): string =>
  FOLLOW_CHOICES.every((line) => choices[line])
    ? t('commons.all')
    : FOLLOW_CHOICES.filter((line) => choices[line])
        .map((line) => t(`filters.following.type_switcher.${line}`))
        .join(', ')
