import { defineConfig } from 'vitest/config'

import { PATIENCE } from './limits'

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    testTimeout: 5 * PATIENCE,
    hookTimeout: 2 * PATIENCE,
    expect: { poll: { timeout: PATIENCE } },
    // A worker keeps its browser and the sample world from one file to the next.
    isolate: false,
    maxWorkers: '75%',
    minWorkers: '75%',
  },
})
