/*
 * Draws the five tabs and their bar, and holds the state that they share. The follow and inbox
 * stacks report their unread counts through setters; from these come the badges on the tabs and,
 * with the unread saved searches, the number on the app's icon. A stack can count only once it is
 * built, so these two are built before the user visits them, as soon as useUnvisitedTabs allows
 * it. The inbox's edit mode is held here as well, because the bar hides during it.
 */
import { type BottomTabBarButtonProps, createBottomTabNavigator } from '@react-navigation/bottom-tabs'
import { useEffect, useState } from 'react'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

import { useBuiltParts } from '../../common/blocks/lists/useBuiltParts'
import { HighlightTarget } from '../../common/tutorial/HighlightTarget'
import { useInboxContext } from '../../core/stores/InboxContext'
import { useLocalizationContext } from '../../core/stores/LocalizationContext'
import { useUserContext } from '../../core/stores/UserContext'
import { AppColors } from '../../core/style/AppColors'
import { Spacings } from '../../core/style/Spacings'
import { pushMessages } from '../../platform/pushMessages'
import { screenOf } from '../routes'
import { screenLayout } from '../screenLayout'
import { appIconBadge, tabBadge } from './badges'
import { FollowStack } from './FollowStack'
import { HomeStack } from './HomeStack'
import { InboxStack } from './InboxStack'
import { ShortlistStack } from './ShortlistStack'
import { SlidingTabBar } from './SlidingTabBar'
import { TabButton } from './TabButton'
import { AccountIcon, HomeIcon, InboxIcon, ShortlistIcon, SubscriptionIcon } from './TabIcons'
import { TabLabel } from './TabLabel'
import { useUnvisitedTabs } from './unvisitedTabs'

const Tab = createBottomTabNavigator()

export function MainTabs() {
  const { t } = useLocalizationContext()
  const { bottom } = useSafeAreaInsets()
  // Each value is selected by itself, so that other changes in these stores don't redraw all the
  // tabs.
  const isPermitted = useUserContext((state) => state.isPushNotificationPermissionGranted)
  const savedSearchUnreadCount = useUserContext((state) => state.savedSearchUnreadCount)
  const setShowArchivedChatsList = useInboxContext((state) => state.setShowArchivedChatsList)

  // Starts at 0 and stays there until the inbox stack is built and reports its sum, as does the
  // next one for the follow stack.
  const [inboxUnreadCount, setInboxUnreadCount] = useState(0)
  const [followsUnreadCount, setFollowsUnreadCount] = useState(0)
  const [isInboxInEditMode, setIsInboxInEditMode] = useState(false)

  // The home screen comes first; these two follow unvisited, as they keep the badges right.
  const mayBuild = useUnvisitedTabs((tabs) => tabs.mayBuild)
  // While building isn't allowed, 0 parts are asked for and both tabs stay lazy. At 1 the follow
  // tab is built, as 1 < 1 is false, while 1 < 2 keeps the inbox waiting; at 2 both are built.
  const builtTabs = useBuiltParts(0, mayBuild ? 2 : 0)

  useEffect(() => {
    // Also runs after the first drawing, when the two stacks may not have reported yet and count
    // as 0.
    pushMessages.setBadgeCount(appIconBadge(inboxUnreadCount, followsUnreadCount, savedSearchUnreadCount))
  }, [inboxUnreadCount, followsUnreadCount, savedSearchUnreadCount])

  // Home and the shortlist need nothing from here and are passed as components. The follow and
  // inbox stacks are drawn by a function, as they take setters and state from this one. The badge
  // on the settings is no count: it shows 1 as long as notifications aren't permitted.
  return (
    <Tab.Navigator
      tabBar={(bar) => {
        // The route of the tab in front, which also carries the state of the stack inside it.
        const front = bar.state.routes[bar.state.index]
        // That inner state is undefined until the stack has one, and its index is 0 at the root.
        // Both count as the list, so the bar hides in edit mode; with a chat above the list the
        // index is 1 and the bar shows.
        return (
          <SlidingTabBar
            {...bar}
            isOverScreen={front?.name === 'InboxStack'}
            // A chat that a notification opens over the list being edited has the bar.
            isHidden={isInboxInEditMode && !front?.state?.index}
          />
        )
      }}
      screenLayout={screenLayout}
      screenOptions={{
        headerShown: false,
        tabBarHideOnKeyboard: true,
        tabBarActiveTintColor: AppColors.NAV_BAR_COLOR,
        tabBarInactiveTintColor: AppColors.GRAY_FOR_TEXT2,
        tabBarLabelPosition: 'below-icon',
        tabBarLabel: TabLabel,
        tabBarStyle: { height: Spacings.TAB_BAR + bottom, paddingBottom: bottom },
        tabBarBadgeStyle,
        // Of the badges, which have no room to grow.
        tabBarAllowFontScaling: false,
        tabBarButton: TabButton,
      }}
    >
      <Tab.Screen
        name="Home"
        component={HomeStack}
        options={{ title: t('commons.home'), lazy: false, tabBarIcon: HomeIcon }}
      />
      <Tab.Screen
        name="ShortlistStack"
        component={ShortlistStack}
        options={{ title: t('shortlist.shortlist'), tabBarIcon: ShortlistIcon }}
      />
      <Tab.Screen
        name="FollowStack"
        options={{
          title: t('my_news_feeds.title'),
          lazy: builtTabs < 1,
          tabBarIcon: SubscriptionIcon,
          tabBarBadge: tabBadge(followsUnreadCount),
        }}
      >
        {() => <FollowStack setFollowsUnreadCount={setFollowsUnreadCount} />}
      </Tab.Screen>
      <Tab.Screen
        name="InboxStack"
        options={{
          title: t('inbox.inbox'),
          lazy: builtTabs < 2,
          tabBarIcon: InboxIcon,
          tabBarBadge: tabBadge(inboxUnreadCount),
          tabBarButton: InboxButton,
        }}
        listeners={{ tabPress: () => setShowArchivedChatsList(false) }}
      >
        {() => (
          <InboxStack
            setInboxUnreadCount={setInboxUnreadCount}
            isInboxInEditMode={isInboxInEditMode}
            setIsInboxInEditMode={setIsInboxInEditMode}
          />
        )}
      </Tab.Screen>
      <Tab.Screen
        name="Settings"
        getComponent={screenOf('Settings')}
        options={{ title: t('more.setting'), tabBarIcon: AccountIcon, tabBarBadge: isPermitted ? undefined : 1 }}
      />
    </Tab.Navigator>
  )
}

/** The inbox tutorial points at it. */
const InboxButton = (props: BottomTabBarButtonProps) => (
  <HighlightTarget id="inbox_filter_1" style={{ flex: 1 }}>
    <TabButton {...props} />
  </HighlightTarget>
)

/**
 * Kept outside the component, so that every drawing passes the same object. It may stand below its
 * use, because MainTabs reads it only when it is drawn, after the module has run. The minimum
 * width equals the line height of 18, so a single digit doesn't make the badge narrower than its
 * line is high.
 */
const tabBarBadgeStyle = {
  // Beyond the icon's edge there is room for "99+".
  end: -10,
  minWidth: 18,
  paddingHorizontal: 2,
  fontFamily: 'System',
  fontSize: 11,
  lineHeight: 18,
  overflow: 'hidden',
  backgroundColor: AppColors.BADGE_COUNT_RED,
  color: AppColors.WHITE,
} as const
