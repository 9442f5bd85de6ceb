/*
 * Builds the Expo configuration of one school's app. SCHOOL picks a JSON file in schools/, which
 * gives the name, slug, scheme, version and application identifiers; icons, permission texts and
 * plugins are the same whichever school is chosen. The file is read while this module loads, so a
 * missing or malformed one stops the build before any configuration is exported.
 */
import { readFileSync } from 'node:fs';
import path from 'node:path';

import type { ExpoConfig } from 'expo/config';

const school = process.env.SCHOOL ?? 'dorvalequillon';
/**
 * The path starts at this folder, not at the working directory. JSON.parse returns `any`, so the
 * type check does not notice a field that a school's file lacks: it reaches the configuration as
 * undefined.
 */
const build = JSON.parse(readFileSync(path.join(__dirname, 'schools', `${school}.json`), 'utf8'));

const ORANGE = '#ED6E3A';
/**
 * The camera and the image picker both ask for the camera, and the audio plugin asks for the
 * microphone as they do. They share these texts because iOS keeps one text per permission.
 */
const CAMERA = 'Permite tomar fotos y videos para compartirlos y escanear códigos QR.';
const MICROPHONE = 'Permite grabar notas de voz y videos con sonido.';
const PHOTOS = 'Permite elegir fotos y videos para compartirlos.';
const CALENDAR = 'Permite agregar eventos a tu calendario.';
const SAVE_PHOTOS = 'Permite guardar fotos y videos en tu galería.';

/**
 * `fontFile('Medium')` gives ./src/assets/fonts/Roboto-Medium.ttf. Both the iOS and the Android
 * font lists are built with it, so a new weight needs a file named in this pattern.
 */
const fontFile = (weight: string) => `./src/assets/fonts/Roboto-${weight}.ttf`;

const config: ExpoConfig = {
  name: build.displayName,
  slug: build.name,
  version: build.school.version_app_android,
  orientation: 'portrait',
  icon: './src/assets/imgs/app_icon.png',
  userInterfaceStyle: 'light',
  scheme: build.name,
  ios: {
    bundleIdentifier: build.applicationId,
    supportsTablet: true,
    infoPlist: {
      CFBundleDevelopmentRegion: 'es',
      UIBackgroundModes: ['remote-notification'],
      LSApplicationQueriesSchemes: ['whatsapp', 'telprompt', 'tel', 'mailto', 'sms'],
    },
  },
  android: {
    package: build.applicationId,
    softwareKeyboardLayoutMode: 'resize',
    // What the app keeps belongs to whoever is signed in on this device.
    allowBackup: false,
    // To draw over other apps: the template asks for it, and the app never does so.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: './src/assets/imgs/app_icon_foreground.png',
      backgroundColor: ORANGE,
    },
  },
  web: { favicon: './src/assets/imgs/favicon.png', bundler: 'metro', output: 'single', lang: 'es' },
  plugins: [
    ['onesignal-expo-plugin', { mode: 'production', disableLocation: true }],
    [
      'expo-splash-screen',
      { image: './src/assets/imgs/splash.png', imageWidth: 200, backgroundColor: ORANGE },
    ],
    ['expo-secure-store', { configureAndroidBackup: true, faceIDPermission: false }],
    ['expo-camera', { cameraPermission: CAMERA, microphonePermission: MICROPHONE }],
    ['expo-audio', { microphonePermission: MICROPHONE, enableBackgroundPlayback: false }],
    [
      'expo-image-picker',
      { photosPermission: PHOTOS, cameraPermission: CAMERA, microphonePermission: MICROPHONE },
    ],
    [
      'expo-media-library',
      { photosPermission: PHOTOS, savePhotosPermission: SAVE_PHOTOS, granularPermissions: [] },
    ],
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        calendarPermission: CALENDAR,
        writeOnlyCalendarPermission: CALENDAR,
        remindersPermission: false,
      },
    ],
    'expo-video',
    'expo-asset',
    [
      'expo-font',
      {
        // Phones draw bold text only in fonts that are part of the app.
        ios: { fonts: ['Regular', 'Medium', 'Bold'].map(fontFile) },
        android: {
          fonts: [
            {
              fontFamily: 'Roboto-Regular',
              fontDefinitions: [
                { path: fontFile('Regular'), weight: 400 },
                { path: fontFile('Medium'), weight: 500 },
                { path: fontFile('Bold'), weight: 700 },
              ],
            },
          ],
        },
      },
    ],
    'expo-web-browser',
  ],
};

export default config;
