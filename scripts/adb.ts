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

/**
 * Androids reach these ports of this machine as their own, by cable. Phones that are plugged in,
 * allowed or started later get them too, and all of them anew after a restart of adb.
 */
export async function lendPorts(adb: string, ports: number[]) {
  const { stdout } = await run(adb, ['devices']).catch(() => ({ stdout: '' }));
  const phones = [...stdout.matchAll(/^(.+)\tdevice$/gm)];
  const lent = phones.flatMap(([, phone = '']) =>
    ports.map((port) => run(adb, ['-s', phone, 'reverse', `tcp:${port}`, `tcp:${port}`])),
  );
  // One that refuses, or is unplugged right now, keeps none from the others.
  await Promise.allSettled(lent);
  setTimeout(lendPorts, 2000, adb, ports);
}
