import type { SectionProps } from '../developmentPage'

type Props = SectionProps & { isOpen: boolean; onOpenChange: (isOpen: boolean) => void }

/** The sheet in which the user chooses an agency and calls an agent. */
export function NewDevelopmentContact(_props: Props) {
  return null
}
