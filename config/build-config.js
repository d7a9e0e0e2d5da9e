// The build configuration: every key is text, none has a default. Values come from the
// environment, for the local run from `.env`.
const path = require('node:path');

const text = /\S/;
const address = /^(\/|https?:\/\/).*[^/]$/;
const socket = /^(\/|wss?:\/\/)./;
const number = /^-?\d+(\.\d+)?$/;

const KEYS = {
  BASE_URL: [address, 'an http(s) address without "/" at its end'],
  OAUTH_BASIC: [/^[A-Za-z0-9+/]+=*$/, 'Base64 of "client:secret"'],
  ADM_URL: [/^(\/|[^/\s]+)$/, 'a host name without "https://"'],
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

/** Reads `.env` without overwriting what the environment already says. */
function loadBuildConfig() {
  try {
    process.loadEnvFile(path.join(__dirname, '..', '.env'));
  } catch {
    // No file: everything comes from the environment.
  }
}

/** One sentence a wrong key; nothing when the configuration is whole. */
function buildConfigFaults(env = process.env) {
  return Object.entries(KEYS).flatMap(([key, [pattern, expected]]) => {
    const value = env[`EXPO_PUBLIC_${key}`];
    if (!value) return `EXPO_PUBLIC_${key} is missing: it must be ${expected}.`;
    // The value itself stays out of the message: it may be a secret.
    return pattern.test(value) ? [] : `EXPO_PUBLIC_${key} is malformed: it must be ${expected}.`;
  });
}

/** Ends the build when the configuration is not whole. */
function requireBuildConfig() {
  loadBuildConfig();
  const faults = buildConfigFaults();
  if (faults.length === 0) return;
  console.error(`Build configuration: ${faults.join(' ')}`);
  process.exit(1);
}

module.exports = { buildConfigFaults, loadBuildConfig, requireBuildConfig };
