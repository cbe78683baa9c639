import type { ReactElement } from 'react'
import { StyleSheet, Text, View } from 'react-native'

import { PagedList } from '../../common/blocks/lists/PagedList'
import { Icon } from '../../common/blocks/pictures/Icon'
import { TransactionCard } from '../../common/transactions/TransactionCard'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import type { TransactionRecord } from '../../core/records'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { TextStyles } from '../../core/style/TextStyles'
import type { FeedLists } from './useFeedLists'

const renderItem = ({ item }: { item: TransactionRecord }) => <TransactionCard transaction={item} />

export function TransactionNews({ list, header }: { list: FeedLists['transaction']; header: ReactElement }) {
  const { t } = useLocalizationContext()
  const { items, isLoading, hasFailed, fetchMore, retry } = list
  return (
    <PagedList
      items={items}
      renderItem={renderItem}
      isLoading={isLoading}
      hasFailed={hasFailed}
      fetchMore={fetchMore}
      retry={retry}
      ListHeaderComponent={
        <>
          <Banner />
          {header}
        </>
      }
      emptyTitle={t('transactions.no_history')}
    />
  )
}

function Banner() {
  const { t } = useLocalizationContext()
  return (
    <View style={styles.banner}>
      <Icon name="notifications-outline" size={24} color={AppColors.NAV_BAR_COLOR} />
      <View style={styles.texts}>
        <Text style={TextStyles.strong}>{t('transactions.follow.title')}</Text>
        <Text style={TextStyles.caption}>{t('transactions.follow.text')}</Text>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.M,
    margin: Spacings.L,
    marginBottom: Spacings.XS,
    padding: Spacings.M,
    borderRadius: Spacings.CORNER,
    backgroundColor: '#EEF2F7',
  },
  texts: { flex: 1, gap: Spacings.XXS },
})
