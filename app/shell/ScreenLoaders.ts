import type { ComponentType } from 'react'

import type { RouteName, ScreenProps } from '../core/navigation/RouteParams'

/** The tabs' own stacks are no screens. */
export type ScreenName = Exclude<RouteName, 'MainTabs' | 'Home' | 'ShortlistStack' | 'FollowStack' | 'InboxStack'>

// eslint-disable-next-line @typescript-eslint/no-explicit-any
export type LoadAnyScreen = () => ComponentType<any>

/** Each screen takes what its route gives; these two get more from the tabs. */
export type ScreenLoaders = {
  [Name in ScreenName]: Name extends 'Follows' | 'Inbox' ? LoadAnyScreen : () => ComponentType<ScreenProps<Name>>
}

/** What a start shows; all else may arrive after it. */
export type StartScreenName =
  'LaunchPad' | 'ChangeLanguage' | 'ChangeCity' | 'SessionOverlayBanner' | 'MandatoryUpgrade' | 'Rate'
