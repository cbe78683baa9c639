import type { ReactNode } from 'react'

/** Only a wide browser window needs a phone drawn around the app. */
export const PhoneFrame = ({ children }: { children: ReactNode }) => children
