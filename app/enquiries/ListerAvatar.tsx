import { Avatar } from '../common/blocks/pictures/Avatar'

type Props = { contactName: string | null | undefined; size: number }

/** Listers have no picture, only initials. */
export const ListerAvatar = ({ contactName, size }: Props) => <Avatar name={contactName} size={size} />
