import { serviceAddress } from '../../core/web/serviceAddress'

export const attachmentsPath = ['domivera_chat_channels', 'attachments']

/** The id comes from the other side: anything but a whole number would lead to another address. */
export const attachmentUrl = (id: unknown): string | undefined =>
  /^\d+$/.test(String(id)) ? serviceAddress([...attachmentsPath, String(id)]) : undefined

/** Whether an address is one of a chat's files, which only the session opens. */
export const isAttachmentUrl = (address = ''): boolean =>
  address !== '' && attachmentUrl(address.slice(address.lastIndexOf('/') + 1)) === address
