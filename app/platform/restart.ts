import { reloadAppAsync } from 'expo'

/** Starts the app anew with what is stored; in a browser, the page. */
export const restartApp = (): void => void reloadAppAsync('Restarted by the user')
