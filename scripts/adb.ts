import { execFile } from 'node:child_process';
import { existsSync } from 'node:fs';
import path from 'node:path';
import { promisify } from 'node:util';
import { Fault } from './run';

const run = promisify(execFile);

/** The SDK's own, as Expo's tools take it: two versions would keep ending each other's server. */
export function findAdb() {
  const adb = path.join(process.env.ANDROID_HOME ?? '', 'platform-tools/adb');
  if (process.env.ANDROID_HOME && existsSync(adb)) return adb;
  throw new Fault('This needs the Android SDK: ANDROID_HOME must name its folder.');
}

async function lend(adb: string, ports: number[]) {
  const { stdout } = await run(adb, ['devices']);
  for (const [, phone = ''] of stdout.matchAll(/^(.+)\tdevice$/gm)) {
    for (const port of ports)
      await run(adb, ['-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`]);
  }
}

/**
 * Androids reach these ports of this machine as their own, by cable. Phones that are plugged in,
 * allowed or started later get them too, and all of them anew after a restart of adb.
 */
export async function lendPorts(adb: string, ports: number[]) {
  // Who was unplugged meanwhile gets them the next time.
  await lend(adb, ports).catch(() => {});
  setTimeout(lendPorts, 2000, adb, ports);
}
