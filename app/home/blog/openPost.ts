/*
 * Opens a post in the WebPageViewer screen, its address first passed through markedAsFromApp.
 */
import { markedAsFromApp } from '../../common/links/webSitePage'
import { NavigationHelpers } from '../../core/navigation/NavigationHelpers'
import type { NewsItem } from './blogFeed'

export const openPost = ({ blog_url }: NewsItem): void =>
  NavigationHelpers.navigate('WebPageViewer', { external_url: markedAsFromApp(blog_url) })
