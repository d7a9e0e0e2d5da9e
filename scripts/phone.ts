// `npm run android`, `npm run ios`: the app on a phone or emulator, with the local back end.
import { existsSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import path from 'node:path';
import { loadBuildConfig } from '../config/build-config';
import { hashOf } from './build';
import { ended, Fault, findProgram, main, ROOT, startExpo } from './run';
import { serve, wantedPort } from './server';
import { welcome } from './welcome';

const TOOLS = {
  android: ['adb', 'the Android SDK'],
  ios: ['xcodebuild', 'Xcode'],
} as const;

/** This machine as phones of the same network see it. */
function ownAddress() {
  const addresses = Object.values(networkInterfaces()).flat();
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
  if (await ended(startExpo(['prebuild', '--platform', platform], { env }))) {
    throw new Fault('The project could not be made.');
  }
  writeFileSync(stamp, sources);
}

main(async () => {
  const platform = process.argv[2] === 'ios' ? 'ios' : 'android';
  const [program, tools] = TOOLS[platform];
  if (!findProgram(program)) throw new Fault(`This needs ${tools}: ${program} was not found.`);

  loadBuildConfig();
  const port = wantedPort();
  await serve({ answer: (_, response) => void response.writeHead(404).end() }, port);
  const host = `${ownAddress()}:${port}`;
  welcome(`http://${host}/api`);
  // A port of its own, or Expo takes another run's bundler for this one's.
  const args = [`run:${platform}`, '--port', String(port + 1), ...process.argv.slice(3)];
  const env = addressesOnPhones(host);
  await makeProject(platform, env);
  process.exit(await ended(startExpo(args, { env })));
});
