/*
 * Checks which parts of an address or text are hidden and which stay readable.
 */
import { expect, it } from 'vitest'

import { withoutSecrets } from './withoutSecrets'

// The user part reaches to the last @ before a slash, space or quote, so "pa@ss" goes whole while
// an e-mail address further on stays. "/users/passwords" stays because no segment follows it.
it.each([
  ['https://chan:pa@ss@service.test/listings/5?page=2', 'https://service.test/listings/5?page=2'],
  ['see https://service.test or write to a@b.hk', 'see https://service.test or write to a@b.hk'],
  ['{"url":"https://service.test","email":"a@b.hk"}', '{"url":"https://service.test","email":"a@b.hk"}'],
  [
    'https://service.test/en/users/confirmation/Xy7-9?page=2',
    'https://service.test/en/users/confirmation/[hidden]?page=2',
  ],
  ['to /reset_password/user/Xy7/ now', 'to /reset_password/user/[hidden]/ now'],
  ['https://service.test/users/passwords', 'https://service.test/users/passwords'],
  ['/x?reset_token=Xy7&code=12#access_token=z', '/x?reset_token=[hidden]&code=[hidden]#access_token=[hidden]'],
])('%s', (address, shown) => expect(withoutSecrets(address)).toBe(shown))
