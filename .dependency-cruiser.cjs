// Which part of the app may import which: platform < core < ui < forms < features < app.
// The order is the picture in ARCHITECTURE.md; a rule's comment is what a person reads when it breaks.

const { readdirSync } = require('node:fs');

/** A feature may use those that stand before it, so no two ever use each other both ways. */
const features = [
  'review',
  'identity',
  'record-consent',
  'sign-in',
  'points',
  'publications',
  'notifications',
  'timeline',
  'devices',
  'profile',
  'requests',
  'card',
  'directory',
  'channels',
  'scheduling',
  'authorizations',
  'statements',
  'billing',
  'care-programme',
  'chats',
  'health-record',
  'measurements',
  'electronic-record',
  'gamification',
  'home',
];

const unplaced = readdirSync(`${__dirname}/src/features`).filter(
  (name) => !name.startsWith('.') && !features.includes(name),
);
if (unplaced.length) throw new Error(`No place in the order of features: ${unplaced.join(', ')}`);

const phonePackages = [
  '@kingstinct/react-native-healthkit',
  '@react-native-async-storage',
  '@react-native-firebase',
  '@react-native-google-signin',
  '@vladmandic/human',
  'expo-(apple-authentication|application|calendar|camera|clipboard|crypto|device|document-picker)',
  'expo-(file-system|haptics|image-manipulator|image-picker|keep-awake|linking|local-authentication)',
  'expo-(location|network|print|secure-store|sharing|speech-recognition|splash-screen|video|web-browser)',
  'lottie-(react-native|web)',
  'maplibre-gl',
  'react-native-(ble-plx|compressor|fbsdk-next|file-viewer-turbo|health-connect|maps|onesignal)',
  'react-native-(share|vision-camera[^/]*|webview)',
];

/** Files of `from` must not import files of `to`. */
const forbid = (name, comment, from, to) => ({
  name,
  comment,
  severity: 'error',
  from: typeof from === 'string' ? { path: from } : from,
  to: typeof to === 'string' ? { path: to } : to,
});

// Test files, and helpers of one feature's tests such as `testFaces.ts`.
const tests = '(\\.test\\.tsx?$|/test[A-Z][^/]*$|^src/testing/)';

module.exports = {
  forbidden: [
    forbid('no-cycles', 'Modules must not import each other in a circle.', {}, { circular: true }),
    forbid(
      'platform-is-the-ground',
      'The platform layer knows nothing of the app.',
      { path: '^src/platform/', pathNot: tests },
      '^src/(?!platform/)',
    ),
    forbid(
      'core-knows-no-screen',
      'Core stands below the kit, the forms and the features.',
      { path: '^src/core/', pathNot: tests },
      '^src/(ui|forms|features|gallery|app)/',
    ),
    forbid(
      'ui-below-forms',
      'The kit stands below the forms and the features.',
      { path: '^src/ui/', pathNot: tests },
      '^src/(forms|features|gallery|app)/',
    ),
    forbid(
      'forms-below-features',
      'Forms stand below the features.',
      { path: '^src/forms/', pathNot: tests },
      '^src/(features|gallery|app)/',
    ),
    forbid(
      'features-below-the-app',
      'Only the composition root joins features.',
      { path: '^src/features/', pathNot: tests },
      '^src/(gallery|app)/',
    ),
    forbid(
      'features-meet-at-the-index',
      'A feature uses another one only through an index.ts.',
      { path: '^src/features/([^/]+)/', pathNot: tests },
      { path: '^src/features/[^/]+/', pathNot: '^src/features/($1/|.+/index\\.ts$)' },
    ),
    ...features
      .slice(0, -1)
      .map((name, place) =>
        forbid(
          'features-one-way',
          'A feature uses only those that stand before it in the list at the top of these rules.',
          { path: `^src/features/${name}/`, pathNot: tests },
          `^src/features/(${features.slice(place + 1).join('|')})/`,
        ),
      ),
    forbid(
      'phone-only-through-the-platform',
      'Packages of the phone are imported in src/platform alone.',
      { path: '^src/', pathNot: '^src/platform/' },
      { path: `^node_modules/(${phonePackages.join('|')})/` },
    ),
    forbid(
      'app-apart-from-its-tools',
      'The app is built without its back end, scripts and tests.',
      { path: '^src/', pathNot: tests },
      '^(backend|scripts|e2e|src/testing)/',
    ),
    forbid(
      'gallery-loaded-on-demand',
      'The gallery must not enter the start bundle.',
      { path: '^src/', pathNot: `^src/gallery/|${tests}` },
      { path: '^src/gallery/', dependencyTypesNot: ['dynamic-import'] },
    ),
    forbid(
      'heavy-parts-loaded-on-demand',
      'Screens are loaded ahead: cameras, face models, maps and players must not come with them.',
      { path: '^src/', pathNot: tests },
      {
        path: '^src/platform/(faceFinder|mapGround|(phoneCamera|phoneFaceCamera|phoneMap|players)\\.native)\\.',
        dependencyTypesNot: ['dynamic-import', 'type-only'],
      },
    ),
    forbid('every-import-resolves', 'This import leads nowhere.', {}, { couldNotResolve: true }),
  ],
  options: {
    tsConfig: { fileName: 'tsconfig.json' },
    tsPreCompilationDeps: true,
    doNotFollow: { path: 'node_modules' },
    exclude: { path: '\\.d\\.ts$' },
    moduleSystems: ['es6', 'cjs'],
    enhancedResolveOptions: {
      extensions: ['.ts', '.tsx', '.js', '.jsx', '.json'],
      exportsFields: ['exports'],
      conditionNames: ['react-native', 'import', 'require', 'node', 'default', 'types'],
      mainFields: ['react-native', 'module', 'main', 'types'],
    },
    cache: { folder: 'node_modules/.cache/dependency-cruiser', strategy: 'content' },
  },
};
