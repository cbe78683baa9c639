import type { Id } from './Id'

export interface UserProfile {
  id: Id
  email?: string | null
  full_name?: string | null
  /** "+", the calling code and the digits. */
  contact_phone?: string | null
  image_url?: string | null
  created_at?: string | null
}
