// The build configuration: every key is text, none has a default. Values come from the
// environment, for the local run from `.env`.
const { existsSync, readFileSync } = require('node:fs');
const path = require('node:path');

const ROOT = path.join(__dirname, '..');
const FILE = path.join(ROOT, '.env');

const text = /\S/;
const address = /^(\/|https?:\/\/).*[^/]$/;
const socket = /^(\/|wss?:\/\/)./;
const number = /^-?\d+(\.\d+)?$/;

/** A file that has this in it. */
const fileWith = (content) => ({
  test(file) {
    try {
      return content.test(readFileSync(path.resolve(ROOT, file), 'utf8'));
    } catch {
      return false;
    }
  },
});

/** These become part of the app, so their names begin with "EXPO_PUBLIC_". */
const IN_APP = {
  BASE_URL: [address, 'an http(s) address without "/" at its end'],
  OAUTH_BASIC: [/^[A-Za-z0-9+/]+=*$/, 'Base64 of "client:secret"'],
  // Links open the app from no port; only the local run has one.
  ADM_URL: [/^(\/|(localhost|[\d.]+):\d+|[a-z\d.-]+)$/i, 'a host name without "https://"'],
  SITE_URL: [/^https?:\/\/.+\/$/, 'an http(s) address that ends with "/"'],
  WHATSAPP_URL: [/^https:\/\/.+/, 'an https address to which a phone number is added'],
  GUIA_NACIONAL_URL: [/^https?:\/\/.+/, 'an http(s) address'],
  SUBSTITUICOES_URL: [/^https?:\/\/.+/, 'an http(s) address'],
  VIACEP_URL: [address, 'an http(s) address without "/" at its end'],
  APP: [text, 'a text'],
  APP_NAME: [text, 'a text'],
  ENV: [text, 'a text such as "DEV", "HOM", "QA" or "PROD"'],
  LAT: [number, 'degrees such as -20.3155'],
  LNG: [number, 'degrees such as -40.3128'],
  UF: [/^[A-Z]{2}$/, 'the two letters of a state'],
  GOOGLE_SIGNIN_WEBCLIENT_ID: [text, 'a text'],
  GOOGLE_DEVELOPER_KEY: [text, 'a text'],
  ONESIGNAL_APP_ID: [text, 'a text'],
  STORE_ID: [text, 'a text'],
  APP_ID: [text, 'a text'],
  VIBO_STORE_ID: [text, 'a text'],
  VIBO_APP_ID: [text, 'a text'],
  WS_ENDPOINTS: [socket, 'a ws(s) address'],
  ZELORA_WS_ENDPOINTS: [socket, 'a ws(s) address'],
};

const OF_BUILD = {
  // Google's sign-in refuses an Android app whose fingerprint the project doesn't know.
  GOOGLE_SERVICES_JSON: [
    fileWith(/"mobilesdk_app_id"[\s\S]*"certificate_hash"/),
    'the path of a google-services.json that was made after the fingerprints of the signing key were added to the project',
  ],
  // Without it Google's sign-in ends the app on iPhones.
  GOOGLE_SERVICE_INFO_PLIST: [
    fileWith(/<key>REVERSED_CLIENT_ID<\/key>\s*<string>\w/),
    'the path of a GoogleService-Info.plist that has a REVERSED_CLIENT_ID, as those have that were made after Google sign-in was switched on',
  ],
  ANDROID_MAPS_KEY: [text, 'a text'],
  FACEBOOK_APP_ID: [/^\d+$/, 'digits alone'],
  FACEBOOK_CLIENT_TOKEN: [text, 'a text'],
  // Android's store takes no higher one.
  BUILD_NUMBER: [/^([1-9]\d{0,8}|1\d{9}|20\d{8})$/, 'a whole number below 2100000000'],
  APPLE_TEAM_ID: [/^([A-Z\d]{10}|local)$/, 'the ten letters and digits of a team'],
};

const KEYS = [
  ...Object.entries(IN_APP).map(([key, rule]) => [`EXPO_PUBLIC_${key}`, ...rule]),
  ...Object.entries(OF_BUILD).map(([key, rule]) => [key, ...rule]),
];

/** Reads `.env` without overwriting what the environment already says. */
function loadBuildConfig() {
  try {
    process.loadEnvFile(FILE);
  } catch {
    // No file: everything comes from the environment.
  }
}

/** What works in the local run alone: paths on its own server, made-up keys and files. */
const LOCAL = /^(\/(?!.*\.(json|plist)$)|local\b|0$)|config\/local\//;

/** Its other values look like real ones: a credential, "app:local", ids of zeros, hosts and apps. */
const MADE_UP = /^(YXBwOmxvY2Fs|[0-]+1?|br\.example\..*|https:\/\/site\.example\/.*|.*-local)$/;

/** The profile says so in these. Every other `ENV` is for members. */
const isForTesters = ({ EXPO_PUBLIC_ENV }) => ['DEV', 'HOM', 'QA'].includes(EXPO_PUBLIC_ENV);

/** Anybody on the way could read what members send there. */
const UNENCRYPTED = /^(http|ws):/;

/**
 * One sentence a wrong key; nothing when the configuration is whole. A build for members takes no value
 * of the local run, and any that is made without its `.env` none that works here alone.
 */
function buildConfigFaults(env = process.env, isLocal = existsSync(FILE)) {
  const isForMembers = !isForTesters(env);
  const leaves = isForMembers || !isLocal;
  return KEYS.flatMap(([key, pattern, expected]) => {
    const value = env[key];
    if (!value) return `${key} is missing: it must be ${expected}.`;
    if ((leaves && LOCAL.test(value)) || (isForMembers && MADE_UP.test(value)))
      return `${key} has a value for the local run alone.`;
    // The value itself stays out of the message: it may be a secret.
    if (!pattern.test(value)) return `${key} doesn't fit: it must be ${expected}.`;
    const [begun, scheme] = UNENCRYPTED.exec(value) ?? [];
    return leaves && begun ? `${key} must begin with "${scheme}s:", not with "${begun}".` : [];
  });
}

let hasWarned = false;

/** Ends the build when the configuration is not whole. */
function requireBuildConfig() {
  loadBuildConfig();
  // The tools that ask for the configuration as JSON silence the console.
  const say = (text) => process.stderr.write(`Build configuration: ${text}\n`);
  const faults = buildConfigFaults();
  if (faults.length > 0) {
    say(faults.join(' '));
    process.exit(1);
  }
  if (hasWarned || existsSync(FILE) || !isForTesters(process.env)) return;
  hasWarned = true;
  say(`EXPO_PUBLIC_ENV is "${process.env.EXPO_PUBLIC_ENV}", which makes a build for testers.`);
}

module.exports = { buildConfigFaults, loadBuildConfig, requireBuildConfig };
