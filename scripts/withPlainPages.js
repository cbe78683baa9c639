const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const { AndroidConfig, withAndroidManifest, withDangerousMod } = require('expo/config-plugins')

const NAME = 'network_security'

// Each host has its part: the phone refuses a part without any.
const rules = (ownHosts) => `<?xml version="1.0" encoding="utf-8"?>
<network-security-config>
  <base-config cleartextTrafficPermitted="true" />
${ownHosts.map(onlySecure).join('')}</network-security-config>
`

const onlySecure = (host) => `\
  <domain-config cleartextTrafficPermitted="false">
    <domain includeSubdomains="false">${host}</domain>
  </domain-config>
`

const withRules = (config, ownHosts) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/res/xml')
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, `${NAME}.xml`), rules(ownHosts))
      return mod
    },
  ])

/** Tours, advertisements and documents of others may lie on plain http, which a release build refuses; the product's own hosts never do. */
module.exports = (config, { ownHosts }) =>
  withAndroidManifest(withRules(config, ownHosts), (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    application.$['android:networkSecurityConfig'] = `@xml/${NAME}`
    return mod
  })
