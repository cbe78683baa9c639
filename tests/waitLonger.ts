import { vi } from 'vitest'

import { PATIENCE } from './limits'

const { waitFor } = vi

/** Left alone, it gives up after a second, which a busy machine needs for less. */
vi.waitFor = (callback, options) => waitFor(callback, options ?? { timeout: PATIENCE / 2 })
