/*
 * Draws one development as a card in a list. The record and its city go through the text helpers
 * in the user's reading, and the resulting strings serve twice: as the visible lines and, joined
 * by commas, as the spoken label of the text block. The picture and the text block both call
 * onPress, while the follow and contact buttons stand beside the text block and not inside it. The
 * strip at the foot appears only when the sale has a track to draw or there are units to sum up.
 */
import { StyleSheet, Text, View } from 'react-native'

import { Pressable } from '../../common/blocks/buttons/Pressable'
import { Touchable } from '../../common/blocks/buttons/Touchable'
import { FollowButton } from '../../common/followings/FollowButton'
import { useReading } from '../../common/format/useReading'
import { CardPicture } from '../../common/listings/card/CardPicture'
import { OverlayPill } from '../../common/listings/card/OverlayPill'
import { PropertyPictures } from '../../common/listings/card/PropertyPictures'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { City, NewPropertyDevelopment } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { pressedLook } from '../../core/style/pressedLook'
import { Spacings } from '../../core/style/Spacings'
import { TextSizes } from '../../core/style/TextSizes'
import { TextStyles } from '../../core/style/TextStyles'
import { useAreFiguresStacked } from '../../core/style/useTextRoom'
import { IconFact } from '../IconFact'
import { unitTotal } from '../rules/units'
import { UnitSummary } from '../sales_state/UnitSummary'
import { areaText, developersText, pricePerAreaText, priceText, saleLabels, unitsText } from './developmentCardTexts'
import { SalesStatus } from './SalesStatus'

type Props = {
  project: NewPropertyDevelopment
  /**
   * Handed to the price helpers, which take its currency for the one the prices are in. With null,
   * priceText compares the two ends of its range in HKD.
   */
  city: City | null
  onPress: () => void
  /** Left out where there is nobody to contact. */
  onContact?: () => void
}

export function NewDevelopmentPropertyCard({ project, city, onPress, onContact }: Props) {
  const { t } = useLocalizationContext()
  // One flag moves three styles together: the body becomes a column, the text block gives up its
  // flex, and the buttons lie in a row below it. Changing one of them alone breaks the layout.
  const isStacked = useAreFiguresStacked()
  const reading = useReading()
  // An empty name stays a string for FollowButton and the contact label, and is filtered out of
  // the spoken text.
  const name = project.name?.trim() ?? ''
  // A range comes back as two ends joined by " - ", and the rendering below splits it at the space
  // after the hyphen: "HK$4.5M - 7.6M" becomes "HK$4.5M -" and "7.6M". A text without that
  // separator stays in one piece, so a new separator in priceText needs a new pattern here.
  const price = priceText(project, city, reading)
  // Empty for a tender or an unknown price, and then its caption is left out.
  const perArea = pricePerAreaText(project, city, reading)
  const area = areaText(project, reading)
  const units = unitsText(project)
  const developers = developersText(project, reading)
  // Used twice: drawn over the picture, which is hidden from screen readers, and added to the
  // spoken text.
  const labels = saleLabels(project)
  const place = project.neighbourhood?.name?.trim()
  // Absent or empty entries may stay in this list, since filter(Boolean) drops them before the
  // join. A fact newly shown on the card has to be added here too, or a screen reader will not
  // hear it.
  const spoken = [name, place, price, perArea, area, units, developers, ...labels.map(({ text }) => text)]

  const { sales_state: state, unit_summary } = project
  // False without a sales state, because of the optional chaining. Both hasTrack and state are
  // constants, so the compiler narrows state through this flag and SalesStatus gets a defined one
  // without an assertion.
  const hasTrack = state?.sale_timeline === 'price_list' || state?.sale_timeline === 'tender'
  // The strip's condition ends in a ternary with null, so a total of 0 hides the strip and is not
  // itself rendered as a child.
  return (
    <View style={styles.card}>
      {/* The block below says all this to a screen reader. */}
      <Pressable onPress={onPress} tabIndex={-1} aria-hidden>
        <CardPicture labels={labels}>
          <PropertyPictures id={project.id} images={project.images} position={project} mapZoom={14} />
          <View style={styles.pictureCount}>
            <OverlayPill icon="image" text={String(project.images?.length ?? 0)} />
          </View>
        </CardPicture>
      </Pressable>
      <View style={[styles.body, isStacked && styles.stacked]}>
        <Pressable
          role="button"
          aria-label={spoken.filter(Boolean).join(', ')}
          onPress={onPress}
          style={({ pressed }) => [!isStacked && styles.texts, pressed && pressedLook]}
        >
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
          {place ? (
            <Text numberOfLines={1} style={TextStyles.caption}>
              {place}
            </Text>
          ) : null}
          <View style={styles.prices}>
            {/* Each end in one piece: a line may break before 萬. */}
            {price.split(/(?<= -) /).map((end, index) => (
              <Text key={index} style={styles.price}>
                {end}
              </Text>
            ))}
            {perArea ? <Text style={TextStyles.caption}>{perArea}</Text> : null}
          </View>
          <View style={styles.facts}>
            <IconFact icon="scan-outline" text={area} />
            <IconFact icon="home-outline" text={units} />
            <IconFact icon="business-outline" text={developers} />
          </View>
        </Pressable>
        <View style={[styles.buttons, isStacked && styles.below]}>
          <FollowButton place={{ type: 'building', id: project.id, name, follow_type: 'residential' }} />
          {onContact ? (
            <Touchable
              aria-label={`${t('singular_detail_pages.commons.contact')} ${name}`}
              hitSlop={Spacings.XS}
              onPress={onContact}
              style={styles.contact}
            >
              <Text style={styles.contactText}>{t('singular_detail_pages.commons.contact')}</Text>
            </Touchable>
          ) : null}
        </View>
      </View>
      {hasTrack || unitTotal(unit_summary) ? (
        <View style={styles.strip}>
          {hasTrack ? <SalesStatus state={state} /> : null}
          <UnitSummary unit_summary={unit_summary} cardGenerated />
        </View>
      ) : null}
    </View>
  )
}

/**
 * The picture count is pinned to a corner and takes no pointer events, so a tap on it still
 * reaches the picture's Pressable. In a row, flex on the texts gives them the width the buttons
 * leave, and a long name wraps there.
 */
const styles = StyleSheet.create({
  card: { marginBottom: Spacings.M, padding: Spacings.L, backgroundColor: AppColors.WHITE },
  pictureCount: { position: 'absolute', right: Spacings.M, bottom: Spacings.M, pointerEvents: 'none' },
  body: { flexDirection: 'row', gap: Spacings.M, marginTop: Spacings.M },
  stacked: { flexDirection: 'column' },
  texts: { flex: 1 },
  name: { ...TextStyles.title, lineHeight: 23 },
  prices: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    columnGap: Spacings.S,
    marginTop: Spacings.S,
    marginBottom: Spacings.XS,
  },
  price: { fontSize: TextSizes.TITLE, lineHeight: 26, fontWeight: 'bold', color: AppColors.NAV_BAR_COLOR },
  facts: { gap: Spacings.XS, marginTop: Spacings.XS },
  buttons: { gap: Spacings.M, alignItems: 'stretch' },
  below: { flexDirection: 'row' },
  contact: {
    minHeight: 32,
    paddingHorizontal: Spacings.M,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: Spacings.CORNER_SMALL,
    backgroundColor: AppColors.CALL_TO_ACTION,
  },
  contactText: { fontSize: TextSizes.SMALL, lineHeight: 18, fontWeight: '600', color: AppColors.WHITE },
  strip: {
    gap: Spacings.M,
    marginTop: Spacings.M,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#F8F9FA',
  },
})
