/*
 * Checks that wrong or missing settings stop a build. The settings are read while their module
 * loads, so the environment is stubbed before each import and the modules are reset afterwards.
 */
import { afterEach, expect, it, vi } from 'vitest'

afterEach(() => {
  vi.unstubAllEnvs()
  vi.resetModules()
})

it.each(['', 'yes', 'TRUE', '1'])('refuses to start a build whose IS_PRODUCTION is "%s"', async (value) => {
  // Outside production an empty value would fall back to "false" and be accepted.
  vi.stubEnv('NODE_ENV', 'production')
  vi.stubEnv('EXPO_PUBLIC_IS_PRODUCTION', value)
  await expect(import('./settings')).rejects.toThrow('EXPO_PUBLIC_IS_PRODUCTION')
})

it.each([
  ['', 'true', false],
  ['http://service.test/api', 'true', false],
  ['https://service.test/api', 'true', true],
  ['', 'false', true],
])('with the service at "%s", configures a build whose IS_PRODUCTION is %s: %s', async (address, value, isBuilt) => {
  vi.stubEnv('EXPO_PUBLIC_IS_PRODUCTION', value)
  vi.stubEnv('EXPO_PUBLIC_DOMIVERA_API_URL', address)
  const config = import('../../../app.config')
  if (isBuilt) await config
  else await expect(config).rejects.toThrow('EXPO_PUBLIC_DOMIVERA_API_URL')
})
