import type { ResponseEnvelope } from '../records'

/** What the web service may really send: members can be missing, and null stands for an unreadable body. */
export type Reply<Data> = Partial<ResponseEnvelope<Data>> | null
