const digitsOf = (phone: string) => phone.replace(/\D/g, '')

/** Dials a number as it is written; nothing but its digits gets into the address. */
export const dialLink = (phone: string): string => `tel:${phone.trim().startsWith('+') ? '+' : ''}${digitsOf(phone)}`

/** Opens a chat with a number that holds its calling code. */
export const whatsAppLink = (phone: string): string => `https://wa.me/${digitsOf(phone)}`
