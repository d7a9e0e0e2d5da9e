/*
 * Turns a few personal details into a complete Member with an active user, one card and fixed
 * rights. The card reuses the user's cartao as its numero, the pair that notifications() matches.
 */
import type { MemberRecord } from '../record';
import type { Member } from '../world';

interface Person {
  id: number;
  holderId?: number;
  nome: string;
  email: string;
  cpf: string;
  cartao: string;
  password?: string;
}

/**
 * Whoever has no holderId is their own holder. The cast through unknown turns off checks of the
 * record's shape, and the card has no titular, so notifications() leaves out bills and
 * readjustment letters.
 */
export function member({ id, holderId = id, password = 'abc12345', ...person }: Person): Member {
  return {
    id,
    holderId,
    password,
    record: {
      visitante: false,
      usuario: { id, ...person, situacao: 'ATIVO' },
      singular: { codigo: '0100', nome: 'CORVIA VALE', uf: 'ES', logo: '/publico/logo-vale.png' },
      cartoes: [{ numero: person.cartao, nome: person.nome.toUpperCase(), contrato: '111' }],
      configuracoesBeneficiario: [],
      servicosExternos: [],
      banners: [],
    } as unknown as MemberRecord,
    authorities: ['notificacoes', 'ben_cartao_virtual'],
    expiresIn: 3600,
    state: new Map(),
  };
}
