import { asMember, type Resource } from '../router';

const PATH = '/beneficiario/app/v1/indicacoes';

interface Recommendation {
  indicado?: string;
  telefone?: string;
  email?: string;
}

const seed = (): Recommendation[] => [
  { indicado: 'JOSE LIMA', telefone: '27999991111', email: 'jose.lima@example.com' },
  { indicado: 'BEATRIZ NUNES', telefone: '2733445566', email: 'bia@example.com' },
];

/** Whom a member has recommended the plan to, in the capitals of the cooperative's own files. */
export const recommendations: Resource[] = [
  asMember(`GET ${PATH}`, ({ own }) => own(seed)),

  asMember(`POST ${PATH}`, ({ fields, own }) => {
    const { nome, telefone, email } = fields<Record<'nome' | 'telefone' | 'email', string>>();
    own(seed).push({ indicado: nome?.toUpperCase(), telefone, email });
    return { ok: true };
  }),
];
