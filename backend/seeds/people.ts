import type { Member } from '../world';
import { member } from './member';

/** Who a person may sign in as, for the table that `npm start` prints. */
export const seedPeople: { name: string; login: string; password: string; shows: string }[] = [
  {
    name: 'Marina Souza Prado',
    login: 'marina@example.com',
    password: 'abc12345',
    shows: 'início completo, dois contratos',
  },
];

/** Everyone who can sign in after a reset. */
export function people(_now: Date): Member[] {
  return [
    member({
      id: 501,
      nome: 'Marina Souza Prado',
      email: 'marina@example.com',
      cpf: '12345678909',
      cartao: '01000000000123458',
    }),
    member({
      id: 777,
      holderId: 501,
      nome: 'Rui Prado',
      email: 'marina@example.com',
      cpf: '52998224725',
      cartao: '01000000000678905',
    }),
  ];
}
