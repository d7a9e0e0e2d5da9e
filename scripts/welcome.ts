import { seedPeople } from '../backend/server';

/** Says where the app is, or its back end, and who can sign in. */
export function welcome(address: string, what = 'Corvia') {
  console.log(`\n${what}: ${address}\n\nPeople to sign in as:`);
  for (const { name, login, password, shows } of seedPeople) {
    console.log(`  ${login.padEnd(26)} ${password}  ${name}: ${shows}`);
  }
}
