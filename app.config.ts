import type { ExpoConfig } from 'expo/config'

import { version } from './package.json'

const config: ExpoConfig = {
  name: 'Domivera',
  slug: 'domivera-searcher',
  scheme: 'domivera',
  version,
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './app/assets/images/app-icon.png',
  platforms: ['android', 'web'],
  web: { bundler: 'metro', output: 'single', favicon: './app/assets/images/favicon.png' },
  android: {
    package: 'com.domivera.searcher',
    versionCode: 71403,
    adaptiveIcon: { foregroundImage: './app/assets/images/app-icon-foreground.png', backgroundColor: '#1D3960' },
    // Push messages need the project's own Firebase file; without it the app builds and stays silent.
    ...(process.env.GOOGLE_SERVICES_FILE ? { googleServicesFile: process.env.GOOGLE_SERVICES_FILE } : {}),
  },
  plugins: [
    './scripts/withComponentName',
    'expo-asset',
    'expo-font',
    'expo-localization',
    'expo-secure-store',
    'expo-notifications',
    'expo-screen-orientation',
    ['expo-splash-screen', { image: './app/assets/images/splash.png', backgroundColor: '#1D3960', imageWidth: 160 }],
    ['expo-location', { locationWhenInUsePermission: 'Shows listings around you.' }],
  ],
  experiments: { reactCompiler: true },
}

export default config
