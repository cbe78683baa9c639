const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

// The app opens the links of marketing messages itself; the service would open them in a browser besides.
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    AndroidConfig.Manifest.addMetaDataItemToMainApplication(application, 'com.onesignal.suppressLaunchURLs', 'true')
    return mod
  })
