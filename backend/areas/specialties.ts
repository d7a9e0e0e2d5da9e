/*
 * Answers members with two fixed lists: the table of specialties, and the ids 10, 20 and 30, which
 * leave out the table's 40.
 */
import { asMember, type Resource } from '../router';

const table = [
  { id: 20, codigo: 20, descricao: 'Pediatria' },
  { id: 10, codigo: 10, descricao: 'Cardiologia' },
  { id: 40, codigo: 40, descricao: 'Oftalmologia' },
  { id: 30, codigo: 30, descricao: 'Dermatologia' },
];

const G = '/guia-medico/app/v1/guia-medico';

export const specialties: Resource[] = [
  asMember(`GET ${G}/tabela/especialidades`, () => table),
  asMember(`GET ${G}/especialidades`, () => [10, 20, 30]),
];
