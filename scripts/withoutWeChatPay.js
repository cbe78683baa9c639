const { AndroidConfig, withAndroidManifest } = require('expo/config-plugins')

// The WeChat library opens the app to payments too, which it doesn't take. Listed before the library, as the last one goes first.
module.exports = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    application.activity = application.activity?.filter(({ $ }) => $['android:name'] !== '.wxapi.WXPayEntryActivity')
    return mod
  })
