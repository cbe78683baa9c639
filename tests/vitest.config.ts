import { defineConfig } from 'vitest/config'

import { patient } from './limits'

export default defineConfig({
  test: {
    include: ['tests/**/*.test.ts'],
    ...patient,
    // A worker keeps its browser and the sample world from one file to the next.
    isolate: false,
    maxWorkers: '75%',
    minWorkers: '75%',
  },
})
