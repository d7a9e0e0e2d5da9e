// `npm run android`, `npm run ios`: the app on a phone or emulator, with the local back end.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { homedir, networkInterfaces } from 'node:os';
import path from 'node:path';
import { loadBuildConfig } from '../config/build-config';
import { findAdb, lendPorts } from './adb';
import { hashOf } from './build';
import { XCODE } from './prebuild';
import { ended, Fault, findProgram, main, ROOT, startExpo } from './run';
import { checkPort, serve, wantedPort } from './server';
import { welcome } from './welcome';

/** This machine as iPhones of the same network see it: Xcode has them load the app from there. */
function ownAddress() {
  const networks = networkInterfaces();
  const cards = [...'012345678'].map((place) => networks[`en${place}`]);
  const addresses = [...cards, ...Object.values(networks)].flat();
  const own = addresses.find((each) => each?.family === 'IPv4' && !each.internal);
  return own?.address ?? 'localhost';
}

/** A phone has no page whose server it could ask, so the addresses are written out. */
function addressesOnPhones(host: string): Record<string, string> {
  const own = Object.entries(process.env).filter(
    ([key, value]) => key.startsWith('EXPO_PUBLIC_') && value?.startsWith('/'),
  );
  return Object.fromEntries(
    own.map(([key, path = '']) => {
      if (path === '/') return [key, host];
      return [key, `${path.startsWith('/sockets') ? 'ws' : 'http'}://${host}${path}`];
    }),
  );
}

/** All that the phones' projects are made of. What a module has for Android is read by each build. */
const SOURCES = [
  ...['app.config.js', 'config', 'plugins', 'modules/corvia-native/ios', 'fonts', 'src/assets/app'],
  ...['.env', 'package.json', 'package-lock.json'],
];

/** Makes the phone's project, unless it was made here and of the same. */
async function makeProject(platform: string, env: Record<string, string>) {
  const folder = path.join(ROOT, platform);
  const stamp = path.join(folder, 'sources.sha1');
  const sources = hashOf(SOURCES);
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return;
  rmSync(folder, { recursive: true, force: true });
  if (await ended(startExpo(['prebuild', '--platform', platform], { env, asks: true }))) {
    throw new Fault('The project could not be made.');
  }
  writeFileSync(stamp, sources);
}

/** Expo notes the team of each run there, and has Xcode register phones only where it finds none. */
function forgetTeam() {
  const project = path.join(ROOT, XCODE);
  const text = readFileSync(project, 'utf8');
  writeFileSync(project, text.replace(/^\s*DEVELOPMENT_TEAM = .*\n/gm, ''));
}

main(async () => {
  const platform = process.argv[2] === 'ios' ? 'ios' : 'android';
  const adb = platform === 'android' && findAdb();
  if (!adb && !findProgram('xcodebuild')) throw new Fault('This needs Xcode.');

  loadBuildConfig();
  const port = wantedPort();
  // A port of its own, or Expo takes another run's bundler for this one's. The ready-built part of
  // an iPhone's app asks no other than 8081.
  const bundlerPort = adb ? port + 1 : 8081;
  await serve({ answer: (_, response) => void response.writeHead(404).end() }, port);
  await checkPort(bundlerPort, adb ? undefined : 'end what uses it, for iPhones know no other.');
  const host = `${adb ? 'localhost' : ownAddress()}:${port}`;
  welcome(`http://${host}/api`, 'Back end');
  const env = addressesOnPhones(host);
  await makeProject(platform, env);
  if (adb) await lendPorts(adb, [port, bundlerPort]);
  else {
    forgetTeam();
    // Expo's tools write into it, and make it only where they may ask the network.
    mkdirSync(path.join(homedir(), '.expo'), { recursive: true });
  }
  const chosen = process.argv.slice(3);
  // Left alone, Expo takes a simulator, for which the app can't be built. So it asks which iPhone.
  if (!adb && !chosen.length) chosen.push('--device');
  const args = [`run:${platform}`, '--port', String(bundlerPort), ...chosen];
  process.exit(await ended(startExpo(args, { env, asks: true })));
});
