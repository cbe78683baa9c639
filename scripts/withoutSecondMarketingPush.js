/**
 * Keeps Android messages that carry a "custom" entry away from the notification library. Three
 * steps work together while the native project is generated: one writes a Java subclass of the
 * library's messaging service, one adds the Firebase dependency it compiles against, and one
 * registers it in the manifest. They meet in the class name and the app's package.
 */
const { mkdirSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')

const { AndroidConfig, withAndroidManifest, withAppBuildGradle, withDangerousMod } = require('expo/config-plugins')

const NAME = 'AppMessagingService'

const source = (appId) => `package ${appId};

import com.google.firebase.messaging.RemoteMessage;

import expo.modules.notifications.service.ExpoFirebaseMessagingService;

public class ${NAME} extends ExpoFirebaseMessagingService {
  @Override
  public void onMessageReceived(RemoteMessage message) {
    // Only the marketing service sends this, and shows such messages itself.
    if (!message.getData().containsKey("custom")) super.onMessageReceived(message);
  }
}
`

const withSource = (config) =>
  withDangerousMod(config, [
    'android',
    (mod) => {
      const appId = mod.android.package
      // Java expects folders to follow the package: com.example.app goes to java/com/example/app.
      const folder = join(mod.modRequest.platformProjectRoot, 'app/src/main/java', ...appId.split('.'))
      mkdirSync(folder, { recursive: true })
      writeFileSync(join(folder, `${NAME}.java`), source(appId))
      return mod
    },
  ])

// The notification library keeps this to itself; the newest version that any library asks for is taken.
const withFirebase = (config) =>
  withAppBuildGradle(config, (mod) => {
    const line = "    implementation 'com.google.firebase:firebase-messaging:25.0.1'\n"
    // A project folder that is generated over again may already have the line, and then it isn't
    // added twice.
    if (!mod.modResults.contents.includes(line)) {
      mod.modResults.contents = mod.modResults.contents.replace(/^dependencies \{\n/m, (start) => start + line)
    }
    return mod
  })

// Goes before the library's own, which has a lower priority.
const withService = (config) =>
  withAndroidManifest(config, (mod) => {
    const application = AndroidConfig.Manifest.getMainApplicationOrThrow(mod.modResults)
    // An entry from an earlier run is dropped before the new one is added, so the service is
    // listed once. The leading dot stands for the app's package, where the class was written.
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== `.${NAME}`)
    application.service = [
      ...others,
      {
        $: { 'android:name': `.${NAME}`, 'android:exported': 'false' },
        'intent-filter': [{ action: [{ $: { 'android:name': 'com.google.firebase.MESSAGING_EVENT' } }] }],
      },
    ]
    return mod
  })

/** The notification library would show each message of the marketing service a second time. */
module.exports = (config) => withService(withFirebase(withSource(config)))
