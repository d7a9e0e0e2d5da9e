import { seedNewcomer, seedPeople } from '../backend/server';

/** Says where the app is, or its back end, and who can sign in or register. */
export function welcome(address: string, what = 'Corvia') {
  console.log(`\n${what}: ${address}\n\nPeople to sign in as:`);
  for (const { name, login, password, shows } of seedPeople) {
    console.log(`  ${login.padEnd(26)} ${password}  ${name}: ${shows}`);
  }
  const { name, cpf, plan, born } = seedNewcomer;
  console.log(
    `\nTo register by "Criar nova conta": ${name}, CPF ${cpf}, card "${plan}", born on ${born}. The code for his e-mail appears here.`,
  );
}
