/*
 * Lets the buyer tick payment schemes and bonuses of a development in a bottom sheet, and passes
 * the ticks on only when they are confirmed. The sheet's body starts from the ids that
 * useDiscounts gives and keeps a draft of them in local state. Each press on a row works out a new
 * id list with discountTicks and puts a whole new choice into that draft. Confirming hands the
 * draft to chooseDiscounts and shuts the sheet, while cancelling just shuts it. Both tabs share
 * the one draft, so ticks made on one survive a look at the other.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'

import { TabPages } from '../../common/blocks/lists/TabPages'
import { BottomSheet } from '../../common/blocks/sheets/BottomSheet'
import { SheetBar } from '../../common/blocks/sheets/SheetBar'
import { MarkdownText } from '../../common/facts/MarkdownText'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { NewPropertyDevelopment } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { Discount, DiscountChoice, PaymentScheme } from '../rules/discounts'
import { chooseDiscounts, useDiscounts } from '../rules/useDiscounts'
import { DiscountRow } from './DiscountRow'
import { chooseScheme, isSameChoice, toggleBonus, toggleOption } from './discountTicks'

type Props = {
  /**
   * Only the id, under which the choice is handed over, and the discounts themselves are needed,
   * so a caller need not hold a whole development.
   */
  building: Pick<NewPropertyDevelopment, 'id' | 'discounts'>
  isOpen: boolean
  onOpenChange: (isOpen: boolean) => void
}

/** The discounts to choose from; the choice holds for every price of the development once it is confirmed. */
export const DiscountsPopup = ({ building, isOpen, onOpenChange }: Props) => (
  <BottomSheet stops={['95%']} isDraggedByHandle isOpen={isOpen} onOpenChange={onOpenChange}>
    <DiscountChoices building={building} close={() => onOpenChange(false)} />
  </BottomSheet>
)

const TEXTS = 'singular_detail_pages.new_development_discounts'

/**
 * Holds the draft and the two ways out of the sheet. Confirm is disabled while the draft equals
 * the ids in force, so a tick set and taken back leaves nothing to confirm.
 */
function DiscountChoices({ building, close }: Pick<Props, 'building'> & { close: () => void }) {
  const { t } = useLocalizationContext()
  const { schemes, bonuses, schemeIds, bonusIds } = useDiscounts(building)
  // The ids in force are read only when this component mounts; a later change to them does not
  // reach a draft that is already there.
  const [choice, setChoice] = useState<DiscountChoice>({ schemeIds, bonusIds })
  // The draft is handed over before the sheet is told to close, so the choice does not depend on
  // this component still being mounted afterwards.
  const confirm = () => {
    chooseDiscounts(building.id, choice)
    close()
  }
  // A kind of discount without entries gets no tab, and with neither kind the tabs are left out
  // altogether. The literal keys decide in renderPage which list is drawn: whatever is not
  // payment_schemes shows the bonuses.
  const pages = [
    ...(schemes.length > 0 ? [{ key: 'payment_schemes', title: t(`${TEXTS}.payment_schemes`) } as const] : []),
    ...(bonuses.length > 0 ? [{ key: 'payment_bonus', title: t(`${TEXTS}.payment_bonus`) } as const] : []),
  ]
  return (
    <>
      <SheetBar
        title={t(`${TEXTS}.discount_rate`)}
        left={{ title: t('commons.cancel'), onPress: close }}
        right={{
          title: t('commons.confirm'),
          onPress: confirm,
          disabled: isSameChoice(choice, { schemeIds, bonusIds }),
        }}
      />
      {pages.length > 0 ? (
        <TabPages
          pages={pages}
          renderPage={(key) => (
            <ScrollView contentContainerStyle={styles.list}>
              {key === 'payment_schemes' ? (
                <Schemes schemes={schemes} choice={choice} setChoice={setChoice} />
              ) : (
                <Bonuses bonuses={bonuses} choice={choice} setChoice={setChoice} />
              )}
            </ScrollView>
          )}
        />
      ) : null}
    </>
  )
}

/**
 * setChoice takes a complete choice here, not an updater function, so each list must spread the
 * current choice to keep the ids of the other kind.
 */
type ListProps = { choice: DiscountChoice; setChoice: (choice: DiscountChoice) => void }

/** One of them, with any of its options. */
function Schemes({ schemes, choice, setChoice }: ListProps & { schemes: readonly PaymentScheme[] }) {
  const { schemeIds } = choice
  // Replaces the scheme ids as a whole and leaves the bonus ids alone. Choosing another scheme
  // therefore also drops the old scheme's options.
  const choose = (ids: DiscountChoice['schemeIds']) => setChoice({ ...choice, schemeIds: ids })
  // Entries with a parent are options and get no card of their own; they appear inside the card of
  // their scheme while that is chosen. They are looked up by child_ps_ids, and an id without an
  // entry becomes an empty array that flatMap drops.
  return schemes
    .filter(({ discount_parent_id }) => !discount_parent_id)
    .map((scheme) => {
      const isChosen = schemeIds.includes(scheme.id)
      return (
        <View key={scheme.id} style={[styles.card, isChosen && styles.chosen]}>
          <DiscountRow
            kind="radio"
            discount={scheme}
            isChosen={isChosen}
            onPress={() => choose(chooseScheme(scheme))}
          />
          {isChosen ? (
            <>
              <Description of={scheme} />
              {scheme.child_ps_ids
                .flatMap((id) => schemes.find((option) => option.id === id) ?? [])
                .map((option) => (
                  <View key={option.id} style={styles.option}>
                    <DiscountRow
                      kind="checkbox"
                      discount={option}
                      isChosen={schemeIds.includes(option.id)}
                      onPress={() => choose(toggleOption(scheme, option.id, schemeIds))}
                    />
                    <Description of={option} />
                  </View>
                ))}
              {scheme.remarks ? <Text style={styles.remarks}>{scheme.remarks}</Text> : null}
            </>
          ) : null}
        </View>
      )
    })
}

/** As many of them as the buyer is entitled to. */
function Bonuses({ bonuses, choice, setChoice }: ListProps & { bonuses: readonly Discount[] }) {
  const { bonusIds } = choice
  return bonuses
    .filter(({ discount_parent_id }) => !discount_parent_id)
    .map((bonus) => {
      // Bonuses do not exclude one another, so each is a checkbox. The full list goes to
      // toggleBonus, not just the parentless ones drawn here, so that a ticked bonus with a parent
      // keeps its tick when another is added.
      const isChosen = bonusIds.includes(bonus.id)
      return (
        <View key={bonus.id} style={[styles.card, isChosen && styles.chosen]}>
          <DiscountRow
            kind="checkbox"
            discount={bonus}
            isChosen={isChosen}
            onPress={() => setChoice({ ...choice, bonusIds: toggleBonus(bonuses, bonus.id, bonusIds) })}
          />
          <Description of={bonus} />
        </View>
      )
    })
}

/**
 * An empty or missing description draws nothing, which also spares the card the padding of an
 * empty block.
 */
const Description = ({ of: { description } }: { of: Discount }) =>
  description ? (
    <View style={styles.description}>
      <MarkdownText text={description} />
    </View>
  ) : null

/**
 * The chosen style stands after the card style in the array, so its border colour wins; the border
 * width stays the same and the card does not shift when ticked.
 */
const styles = StyleSheet.create({
  list: { gap: Spacings.M, padding: Spacings.L, paddingBottom: Spacings.XXL },
  card: {
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.XS,
    borderWidth: 1,
    borderColor: AppColors.GRAY_FOR_BORDER,
    borderRadius: Spacings.CORNER,
  },
  chosen: { borderColor: AppColors.NAV_BAR_COLOR },
  // Below the title, past its mark.
  description: { paddingLeft: 30, paddingBottom: Spacings.S },
  option: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: AppColors.GRAY_FOR_BORDER },
  remarks: {
    ...TextStyles.caption,
    paddingVertical: Spacings.S,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: AppColors.GRAY_FOR_BORDER,
  },
})
