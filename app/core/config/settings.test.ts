import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.resetModules()
})

it.each(['', 'yes', 'TRUE', '1'])('refuses to start a build whose IS_PRODUCTION is "%s"', async (value) => {
  vi.stubEnv('NODE_ENV', 'production')
  vi.stubEnv('EXPO_PUBLIC_IS_PRODUCTION', value)
  await expect(import('./settings')).rejects.toThrow('EXPO_PUBLIC_IS_PRODUCTION')
})
