import type { SectionProps } from '../developmentPage'

type Props = SectionProps & { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }

/** The sheet with the sales office and the agencies' hotlines. */
export function HotlineOverlay(_props: Props) {
  return null
}
