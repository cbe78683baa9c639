import { securedAddress } from '../links/productHosts'

/** Picture addresses come without a scheme ("//pictures…") as often as with one. */
export function pictureAddress(address: string): string
export function pictureAddress(address: string | null | undefined): string | undefined
export function pictureAddress(address: string | null | undefined) {
  if (!address) return address ?? undefined
  return address.startsWith('//') ? `https:${address}` : securedAddress(address)
}
