/*
 * Joins the sales state of a development to the overlay with its hotlines. The open flag lives
 * here because two children need it: the sales state section receives the setter and can open the
 * overlay, and the overlay reads the flag and reports its own closing through the same setter.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { OverScreen } from '../../common/blocks/sheets/SheetLayer'
import { useLocalizationContext } from '../../core/contexts/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import { HotlineOverlay } from '../contact/HotlineOverlay'
import type { SectionProps } from '../developmentPage'
import { SalesStateSection } from '../sales_state/SalesStateSection'

/** How far the sale has come, with whom to ask about it. */
export function SaleProgress(section: SectionProps) {
  const { t } = useLocalizationContext()
  const [isHotlineOpen, setIsHotlineOpen] = useState(false)
  // Any of the three agency lists may be missing from the record; each falls back to an empty
  // array below, so the section always receives lists.
  const { midland_agent_users, centaline_agent_users, hk_property_agent_users } = section.building
  return (
    <View style={styles.section}>
      <SalesStateSection
        building={section.building}
        showHotlineOverlay={setIsHotlineOpen}
        threeMidlandAgentContacts={midland_agent_users ?? []}
        threeCentalineAgentContacts={centaline_agent_users ?? []}
        threeHKPropertyAgentContacts={hk_property_agent_users ?? []}
      />
      <Text style={styles.note}>{t('singular_detail_pages.disclaimer.sales_status_summaries')}</Text>
      <OverScreen>
        <HotlineOverlay {...section} isOpen={isHotlineOpen} onOpenChange={setIsHotlineOpen} />
      </OverScreen>
    </View>
  )
}

/**
 * The negative top margin draws the note up towards the section above it.
 */
const styles = StyleSheet.create({
  section: { backgroundColor: AppColors.WHITE },
  note: {
    ...TextStyles.caption,
    fontSize: 12,
    lineHeight: 16,
    marginTop: -Spacings.S,
    paddingHorizontal: Spacings.L,
    paddingBottom: Spacings.L,
  },
})
