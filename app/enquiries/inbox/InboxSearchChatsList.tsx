/*
 * Covers the inbox with a search field and the threads that match it. Typed text becomes the query
 * after a pause, the query drives the fetch, and the results come back through the inbox store
 * into ThreadList. UserInbox empties those stored results before it mounts this component. Cancel
 * unmounts it, which also drops the text and the query.
 */
import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { TextButton } from '../../common/blocks/buttons/TextButton'
import { SearchField } from '../../common/blocks/fields/SearchField'
import { EmptyState } from '../../common/blocks/states/EmptyState'
import { InboxContext, useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { useFetchInboxChatData } from '../threads/useFetchInboxChatData'
import { ThreadList } from './ThreadList'

const TYPING_PAUSE_MS = 500
const { setListingContactRequestsForSearching } = InboxContext.getState()

type Props = {
  setShowInboxSearchChatsList: (isShown: boolean) => void
  showHideInboxActionSheet: (show: boolean) => void
}

export function InboxSearchChatsList({ setShowInboxSearchChatsList, showHideInboxActionSheet }: Props) {
  const { t } = useLocalizationContext()
  const { top } = useSafeAreaInsets()
  // Follows each keystroke for the field, while query below lags behind for the fetch and the
  // empty state.
  const [text, setText] = useState('')
  const [query, setQuery] = useState('')
  // A new keystroke clears the former timer: with "a" typed at 0 ms and "ab" at 300 ms, only "ab"
  // becomes the query, at 800 ms. Trimming means that a trailing space leaves the query as it was.
  // The cleanup also stops a pending timer on unmount.
  useEffect(() => {
    const timer = setTimeout(() => setQuery(text.trim()), TYPING_PAUSE_MS)
    return () => clearTimeout(timer)
  }, [text])

  const threads = useInboxContext((inbox) => inbox.listingContactRequestsForSearching)
  const load = useFetchInboxChatData({
    chatType: 'search',
    queryString: query,
    listingContactRequests: threads,
    setListingContactRequests: setListingContactRequestsForSearching,
  })

  // The empty state goes by query, not text, so "no result" is not claimed for words that have yet
  // to be searched. ThreadList gets no onRefresh and no edit mode here: the list cannot be pulled,
  // and presses do not select.
  return (
    <View style={[styles.overlay, { paddingTop: top }]}>
      <View style={styles.bar}>
        <SearchField
          autoFocus
          value={text}
          onChangeText={setText}
          placeholder={t('inbox.search_bar_hint')}
          style={styles.field}
        />
        <TextButton
          title={t('commons.cancel')}
          onPress={() => setShowInboxSearchChatsList(false)}
          style={styles.cancel}
        />
      </View>
      <ThreadList
        threads={threads}
        load={load}
        empty={
          <EmptyState
            icon={query ? 'search' : 'chatbubbles-outline'}
            title={query ? t('inbox.no_search_result') : t('inbox.initial_search_hint')}
            style={styles.state}
          />
        }
        showsUnknownListings
        showHideInboxActionSheet={showHideInboxActionSheet}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  overlay: { position: 'absolute', inset: 0, backgroundColor: AppColors.WHITE },
  bar: { flexDirection: 'row', alignItems: 'center', paddingLeft: Spacings.L, paddingVertical: Spacings.XS },
  field: { flex: 1 },
  cancel: { alignItems: 'center', paddingHorizontal: Spacings.L },
  // Above the keyboard.
  state: { justifyContent: 'flex-start', paddingTop: 96 },
})
