/*
 * Draws one layout as a row to tap, with its picture beside the identifier, status, place, area,
 * counts and price. When text has to be stacked, the picture moves above the facts, which then
 * take the full width. The texts for area, counts and price come from shared helpers; what is
 * worked out here are the widths of the picture and the price.
 */
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native'

import { Touchable } from '../../common/blocks/buttons/Touchable'
import { Icon } from '../../common/blocks/pictures/Icon'
import { Picture } from '../../common/blocks/pictures/Picture'
import { FigureText } from '../../common/blocks/texts/FigureText'
import { useReading } from '../../common/format/useReading'
import { t } from '../../core/i18n'
import type { LayoutPlan } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { useIsTextStacked } from '../../core/style/useTextRoom'
import { layoutAreaText, layoutCountTexts, layoutPriceText } from './layouts'
import { StatusTag } from './StatusTag'
import type { UnitSale } from './unitTexts'

/**
 * `sale` matters for the price text alone; the other facts come from the layout.
 */
type Props = { layout: LayoutPlan; sale: UnitSale; onPress: () => void }

/** One layout in a list. */
export function LayoutRecord({ layout, sale, onPress }: Props) {
  const { width } = useWindowDimensions()
  const isStacked = useIsTextStacked()
  const reading = useReading()
  // Without a status there is no tag. A sold layout gets wording of its own, while for other
  // statuses the text stays undefined and is left to StatusTag.
  const { layout_identifier, building_name, name, thumb_image_url, floor_plan_card_sale_status: status } = layout
  // A third of the width between the side paddings. The row sets no such padding itself, so the
  // list around it has to leave Spacings.L free on each side. If 360 remain, the picture is 120
  // wide and 120 × 9 / 12 = 90 high.
  const frame = (width - 2 * Spacings.L) / 3
  // The width that the price may take. Beside the picture, 360 shrink by the frame of 120 and the
  // gap; stacked, all 360 are available. Spacings.M here repeats the row's `gap` and has to change
  // with it.
  const room = width - 2 * Spacings.L - (isStacked ? 0 : frame + Spacings.M)
  return (
    <Touchable onPress={onPress} style={[styles.row, isStacked && styles.stacked]}>
      <Picture
        uri={thumb_image_url}
        fit="contain"
        placeholderIcon="image-outline"
        style={[styles.picture, { width: frame, height: Math.round((frame * 9) / 12) }]}
      />
      <View style={[styles.facts, isStacked && styles.whole]}>
        <View style={styles.head}>
          <Text numberOfLines={2} style={styles.title}>
            {layout_identifier}
          </Text>
          {status ? (
            <StatusTag
              status={status}
              text={status === 'sold' ? t('new_development.layout.status.sold_out.zero') : undefined}
            />
          ) : null}
        </View>
        <Text numberOfLines={2} style={TextStyles.caption}>{`${building_name || 'N/A'} : ${name || 'N/A'}`}</Text>
        <View style={styles.area}>
          <Icon name="expand-outline" size={14} color={AppColors.LABEL_GRAY} />
          <Text style={TextStyles.caption}>{layoutAreaText(layout, reading)}</Text>
        </View>
        <View style={styles.counts}>
          {layoutCountTexts(layout).map((text, index) => (
            <Text key={text} style={[TextStyles.note, index > 0 && styles.parted]}>
              {text}
            </Text>
          ))}
        </View>
        <FigureText room={room} style={styles.price}>
          {layoutPriceText(layout, sale, reading)}
        </FigureText>
      </View>
    </Touchable>
  )
}

/**
 * `whole` undoes the `flex: 1` of `facts`, which in a column would apply to the height instead of
 * the width; with the basis 'auto' the facts are as high as their content. `parted` puts a thin
 * line before each count but the first.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: Spacings.M,
    paddingVertical: Spacings.M,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: AppColors.GRAY_FOR_BORDER,
  },
  stacked: { flexDirection: 'column' },
  picture: { borderRadius: Spacings.CORNER_SMALL },
  facts: { flex: 1, gap: Spacings.XXS },
  whole: { flex: 0, flexBasis: 'auto' },
  head: { flexDirection: 'row', alignItems: 'flex-start', gap: Spacings.S },
  title: { ...TextStyles.strong, flex: 1 },
  area: { flexDirection: 'row', alignItems: 'center', gap: Spacings.XS },
  counts: { flexDirection: 'row', flexWrap: 'wrap' },
  parted: {
    marginLeft: 6,
    paddingLeft: 6,
    borderLeftWidth: 1,
    borderLeftColor: AppColors.GRAY_FOR_BORDER,
  },
  price: { ...TextStyles.strong, color: AppColors.NAV_BAR_COLOR },
})
