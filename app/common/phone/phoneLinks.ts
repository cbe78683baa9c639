const digitsOf = (phone: string) => phone.replace(/\D/g, '')
const numberOf = (phone: string) => `${phone.trim().startsWith('+') ? '+' : ''}${digitsOf(phone)}`

/** Dials a number as it is written; nothing but its digits gets into the address. */
export const dialLink = (phone: string): string => `tel:${numberOf(phone)}`

export const smsLink = (phone: string, message: string): string =>
  `sms:${numberOf(phone)}?&body=${encodeURIComponent(message)}`

/** Opens a chat with a number that holds its calling code, with a message to begin with. */
export const whatsAppLink = (phone: string, message?: string): string =>
  `https://wa.me/${digitsOf(phone)}${message ? `?text=${encodeURIComponent(message)}` : ''}`
