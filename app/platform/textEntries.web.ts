/*
 * Gives the settings a name of their own, apart from 'protected/'.
 */
import { browserEntries } from './browserEntries'

export type { TextEntries } from './textEntries'

export const textEntries = browserEntries('settings/')
