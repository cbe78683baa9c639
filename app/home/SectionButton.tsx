/*
 * Draws one section of the home screen as a button with icon and title, in a dark main look or a
 * light one. Its width results from the flex values here together with the wrapping row of the
 * parent.
 */
import { StyleSheet, Text } from 'react-native'

import { Touchable } from '../common/blocks/buttons/Touchable'
import { useLocalizationContext } from '../core/stores/LocalizationContext'
import { AppColors } from '../core/style/AppColors'
import { Spacings } from '../core/style/Spacings'
import { TextSizes } from '../core/style/TextSizes'
import { useTextRoom } from '../core/style/useTextRoom'
import { SectionIcon } from './SectionIcon'
import { sectionTexts } from './sections'

type Props = { section: keyof typeof sectionTexts; isMain?: boolean; onPress: () => void }

/**
 * Compared with the room from useTextRoom: at 400 nothing changes, at 300 the right padding goes
 * to gain room for the title, and at 250 the button also takes a whole row.
 */
const NARROW = 343
const ROOM_FOR_TWO = 260

export function SectionButton({ section, isMain = false, onPress }: Props) {
  const { t } = useLocalizationContext()
  const room = useTextRoom()
  return (
    <Touchable
      onPress={onPress}
      style={[
        styles.button,
        isMain ? styles.main : styles.other,
        room < NARROW && styles.narrow,
        room < ROOM_FOR_TWO && styles.alone,
      ]}
    >
      <SectionIcon drawing={section} isOnDark={isMain} size={isMain ? 26 : 22} />
      <Text style={[styles.title, isMain && styles.mainTitle]}>{t(sectionTexts[section])}</Text>
    </Touchable>
  )
}

/**
 * A basis of 40% fits two buttons in a row but not three, and growing fills the rest, so an odd
 * last button spans the whole row.
 */
const styles = StyleSheet.create({
  button: {
    flexGrow: 1,
    flexBasis: '40%',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingVertical: Spacings.XXS,
    paddingLeft: 10,
    paddingRight: Spacings.XS,
    borderRadius: Spacings.CORNER,
  },
  narrow: { paddingRight: 0 },
  alone: { flexBasis: '100%' },
  main: { minHeight: 48, backgroundColor: AppColors.NAV_BAR_COLOR, boxShadow: '0 4px 10px #1D396033' },
  other: { minHeight: 40, backgroundColor: AppColors.WHITE, boxShadow: '0 1px 5px #1D396029' },
  title: { flex: 1, fontSize: TextSizes.SMALL, lineHeight: 16, fontWeight: '700', color: AppColors.NAV_BAR_COLOR },
  mainTitle: { fontSize: 14, lineHeight: 18, color: AppColors.WHITE },
})
