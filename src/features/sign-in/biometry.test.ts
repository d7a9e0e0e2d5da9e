import { secureStorage } from '@/platform/secureStorage';
import { isKeptFor } from './biometry';

it.each([
  ['Marina@Example.com', { email: 'marina@example.com', cpf: '' }, true],
  ['123.456.789-09', { email: 'marina@example.com', cpf: '12345678909' }, true],
  ['ana@exemplo.com.br', { email: 'marina@example.com', cpf: '' }, false],
  ['ana@exemplo.com.br', { email: null, cpf: null }, false],
])('takes the login kept as %s for that of %j: %p', async (user, names, isTheirs) => {
  await secureStorage.setCredential(user, 'abc12345');
  expect(await isKeptFor(names)).toBe(isTheirs);
});
