// Which part of the app may import which: platform < core < ui < forms < features < core/app.
// The order is the picture in ARCHITECTURE.md; a rule's comment is what a person reads when it breaks.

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

const core = { path: '^src/core/', pathNot: '^src/core/app/' };
// Test files, and helpers of one feature's tests such as `testFaces.ts`.
const tests = '(\\.test\\.tsx?$|/test[A-Z][^/]*$|^src/testing/)';

module.exports = {
  forbidden: [
    forbid(
      'no-cycles',
      'Modules must not import each other in a circle.',
      {},
      {
        circular: true,
        // A lazily loaded screen may know the stack that loads it.
        viaOnly: { dependencyTypesNot: ['dynamic-import'] },
      },
    ),
    forbid(
      'platform-is-the-ground',
      'The platform layer knows nothing of the app.',
      { path: '^src/platform/', pathNot: tests },
      '^src/(?!platform/)',
    ),
    forbid(
      'core-knows-no-screen',
      'Core stands below the kit, the forms and the features.',
      { ...core, pathNot: `^src/core/app/|${tests}` },
      '^src/(ui|forms|features|gallery|core/app)/',
    ),
    forbid(
      'ui-below-forms',
      'The kit stands below the forms and the features.',
      { path: '^src/ui/', pathNot: tests },
      '^src/(forms|features|gallery|core/app)/',
    ),
    forbid(
      'forms-below-features',
      'Forms stand below the features.',
      { path: '^src/forms/', pathNot: tests },
      '^src/(features|gallery|core/app)/',
    ),
    forbid(
      'features-below-the-app',
      'Only the composition root joins features.',
      { path: '^src/features/', pathNot: tests },
      '^src/(gallery|core/app)/',
    ),
    forbid(
      'features-meet-at-the-index',
      'A feature uses another one only through its index.ts.',
      { path: '^src/features/([^/]+)/', pathNot: tests },
      { path: '^src/features/[^/]+/', pathNot: '^src/features/($1/|[^/]+/index\\.ts$)' },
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
