const { requireBuildConfig } = require('./config/build-config');

requireBuildConfig();
const { EXPO_PUBLIC_ADM_URL: site, EXPO_PUBLIC_APP_ID: appId, BUILD_NUMBER } = process.env;
const { GOOGLE_SERVICES_JSON, GOOGLE_SERVICE_INFO_PLIST, ANDROID_MAPS_KEY } = process.env;
const { FACEBOOK_APP_ID, FACEBOOK_CLIENT_TOKEN, APPLE_TEAM_ID } = process.env;
const privacyPolicy = `${process.env.EXPO_PUBLIC_SITE_URL}politicaprivacidade.html`;

// Links of the password-reset page open the app. The local run has no host of its own.
const host = /^[a-z\d.-]+$/i.test(site) ? site : undefined;
const resetPages = ['/adm/recuperar-senha-cliente.jsf', '/recuperar-senha-cliente.jsf'];

const BRAND_GREEN = '#00985c';

// That of the app's own project, by its template; a part of it may not ask for less.
const OLDEST_IOS = '16.4';

// Part of the phones' builds; the browser's come with public/index.html.
const fonts = [
  'CorviaSans-2020-Regular',
  'CorviaSans-2020-SemiBold',
  'CorviaSans-2020-Bold',
  'CorviaSlab-2020-Bold',
  'kestravon-icon',
];

const texts = {
  calendar: 'Usamos o calendário para anotar suas consultas e avisar você antes delas.',
  camera:
    'Usamos a câmera para ler códigos, fotografar documentos, confirmar sua identidade e fazer consultas por vídeo.',
  microphone: 'Usamos o microfone para a busca por voz e as consultas por vídeo.',
  photos: 'Usamos suas fotos para você enviar documentos e escolher a foto do perfil.',
  savedPhotos: 'Usamos suas fotos para guardar as imagens que você quiser salvar.',
  location:
    'Usamos sua localização para mostrar serviços perto de você, confirmar sua identidade e registrar de onde você usa o aplicativo.',
  face: 'Usamos o Face ID para você entrar sem digitar a senha.',
  // The library could ask about them, so the store wants a text; members never see it.
  motion: 'O aplicativo não lê seus movimentos.',
  speech: 'Usamos o reconhecimento de fala para a busca por voz.',
  bluetooth: 'Usamos o Bluetooth para receber as medições do seu relógio, balança ou medidor.',
  health: 'Usamos os dados do app Saúde para trazer suas medições ao seu registro de saúde.',
  healthUpdate: 'Guardamos no app Saúde as medições feitas com os seus dispositivos.',
};

// What the app reads of Android's shared health record.
const healthRecords = [
  ...['STEPS', 'HEART_RATE', 'BLOOD_GLUCOSE', 'SLEEP'],
  ...['WEIGHT', 'HEIGHT', 'BLOOD_PRESSURE'],
];

const androidPermissions = [
  ...['CAMERA', 'MODIFY_AUDIO_SETTINGS', 'BODY_SENSORS'],
  ...['BLUETOOTH_SCAN', 'BLUETOOTH_CONNECT', 'BLUETOOTH_ADVERTISE'],
  // Those of Android 11 and older; the library that needs them no longer asks for them itself.
  ...['BLUETOOTH', 'BLUETOOTH_ADMIN'],
  ...healthRecords.map((record) => `health.READ_${record}`),
];

// Other apps that the app may ask the phone about, by the schemes of their links.
const androidLinkSchemes = ['https', 'tel', 'mailto', 'whatsapp', 'geo', 'market', 'appvibo'];
const iosLinkSchemes = ['tel', 'mailto', 'whatsapp', 'maps', 'itms-apps', 'appvibo'];

// Libraries bring these along; the app neither advertises nor draws over other apps.
const unwantedPermissions = [
  'com.google.android.gms.permission.AD_ID',
  'android.permission.ACCESS_ADSERVICES_AD_ID',
  'android.permission.ACCESS_ADSERVICES_ATTRIBUTION',
  'android.permission.ACCESS_ADSERVICES_CUSTOM_AUDIENCE',
  'android.permission.ACCESS_ADSERVICES_TOPICS',
  'android.permission.SYSTEM_ALERT_WINDOW',
];

module.exports = {
  name: 'Corvia',
  slug: 'corvia',
  scheme: 'corvia',
  version: '1.0.0',
  orientation: 'portrait',
  icon: './src/assets/app/icon.png',
  experiments: { reactCompiler: true },
  web: {
    bundler: 'metro',
    output: 'single',
    lang: 'pt-BR',
    name: 'Corvia',
    favicon: './src/assets/app/favicon.png',
  },
  android: {
    package: appId,
    versionCode: Number(BUILD_NUMBER),
    allowBackup: false,
    adaptiveIcon: {
      foregroundImage: './src/assets/app/adaptive-icon.png',
      monochromeImage: './src/assets/app/monochrome-icon.png',
      backgroundColor: BRAND_GREEN,
    },
    googleServicesFile: GOOGLE_SERVICES_JSON,
    permissions: androidPermissions.map((name) => `android.permission.${name}`),
    blockedPermissions: unwantedPermissions,
    intentFilters: host && [
      {
        action: 'VIEW',
        autoVerify: true,
        category: ['BROWSABLE', 'DEFAULT'],
        data: resetPages.map((path) => ({ scheme: 'https', host, path })),
      },
    ],
  },
  ios: {
    bundleIdentifier: appId,
    buildNumber: BUILD_NUMBER,
    // Xcode takes the team of whoever runs the app locally.
    appleTeamId: APPLE_TEAM_ID === 'local' ? undefined : APPLE_TEAM_ID,
    googleServicesFile: GOOGLE_SERVICE_INFO_PLIST,
    associatedDomains: host && [`applinks:${host}`],
    usesAppleSignIn: true,
    infoPlist: {
      CFBundleDevelopmentRegion: 'pt-BR',
      LSApplicationQueriesSchemes: iosLinkSchemes,
      NSBluetoothAlwaysUsageDescription: texts.bluetooth,
      NSCameraUsageDescription: texts.camera,
      NSMicrophoneUsageDescription: texts.microphone,
      // The system's share sheet offers to save a picture.
      NSPhotoLibraryAddUsageDescription: texts.savedPhotos,
    },
  },
  plugins: [
    ['./plugins/with-root-component', { name: 'Pelmavoria' }],
    './plugins/with-build-memory',
    './plugins/with-splash-exit',
    './plugins/with-latest-link',
    './plugins/with-whole-texts',
    // Xcode signs a build with a developer's profile first, and makes it "production" for the store.
    [
      'onesignal-expo-plugin',
      { mode: 'development', iPhoneDeploymentTarget: OLDEST_IOS, disableLocation: true },
    ],
    [
      'expo-build-properties',
      {
        ios: {
          useFrameworks: 'static',
          // As Expo links all that uses React Native; of this one it doesn't see that it does.
          forceStaticLinking: ['react-native-maps'],
          // Built with Xcode 27, an app without scenes ends at launch.
          enableSceneSupport: true,
        },
        android: {
          // No older Android can share a health record.
          minSdkVersion: 26,
          manifestQueries: {
            intent: androidLinkSchemes.map((scheme) => ({
              action: 'VIEW',
              data: { scheme },
            })),
          },
        },
      },
    ],
    [
      'expo-splash-screen',
      {
        image: './src/assets/app/splash-icon.png',
        imageWidth: 200,
        backgroundColor: BRAND_GREEN,
      },
    ],
    'expo-apple-authentication',
    // The library looks for the reminders' text at start, though the app never asks for them.
    [
      'expo-calendar',
      {
        writeOnlyAccess: true,
        writeOnlyCalendarPermission: texts.calendar,
        // iPhones before iOS 17 know no leave to add alone.
        calendarPermission: texts.calendar,
        remindersPermission: texts.calendar,
      },
    ],
    'expo-document-picker',
    ['expo-font', { fonts: fonts.map((family) => `./fonts/${family}.ttf`) }],
    'expo-image',
    [
      'expo-image-picker',
      {
        photosPermission: texts.photos,
        cameraPermission: texts.camera,
        microphonePermission: texts.microphone,
      },
    ],
    ['expo-local-authentication', { faceIDPermission: texts.face }],
    [
      'expo-location',
      {
        locationWhenInUsePermission: texts.location,
        locationAlwaysPermission: false,
        locationAlwaysAndWhenInUsePermission: false,
        motionUsagePermission: texts.motion,
      },
    ],
    // Its rules would back up the settings of all libraries, and only its own not.
    ['expo-secure-store', { configureAndroidBackup: false }],
    './plugins/with-no-backup',
    [
      'expo-speech-recognition',
      { microphonePermission: texts.microphone, speechRecognitionPermission: texts.speech },
    ],
    'expo-video',
    // Swift packages cannot be linked into static frameworks.
    ['@react-native-firebase/app', { ios: { disableSPM: true } }],
    ['@react-native-firebase/analytics', { ios: { withoutAdIdSupport: true } }],
    '@react-native-firebase/crashlytics',
    [
      'react-native-fbsdk-next',
      {
        appID: FACEBOOK_APP_ID,
        clientToken: FACEBOOK_CLIENT_TOKEN,
        displayName: 'Corvia',
        scheme: `fb${FACEBOOK_APP_ID}`,
        // It serves to sign in, and learns nothing else about the member.
        advertiserIDCollectionEnabled: false,
        autoLogAppEventsEnabled: false,
        isAutoInitEnabled: false,
        iosUserTrackingPermission: false,
      },
    ],
    // In place of the library's own plugin, which leads from the policy's link to the app's start.
    ['./plugins/with-health-policy', { address: privacyPolicy, ground: BRAND_GREEN }],
    [
      '@kingstinct/react-native-healthkit',
      {
        background: false,
        NSHealthShareUsageDescription: texts.health,
        NSHealthUpdateUsageDescription: texts.healthUpdate,
      },
    ],
    ['react-native-maps', { androidGoogleMapsApiKey: ANDROID_MAPS_KEY }],
    // Androids tell which of these files some other app can open.
    [
      'react-native-file-viewer-turbo',
      { mimeTypes: ['application/pdf', 'image/*', 'video/*', 'audio/*'] },
    ],
  ],
};
