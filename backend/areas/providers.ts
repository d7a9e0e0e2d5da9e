import { asMember, type Resource } from '../router';
import { providers as all } from '../seeds/providers';

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();
const holds = (text: string, part = '') => plain(text).includes(plain(part));

export const providers: Resource[] = [
  asMember('GET /guia-medico/app/v1/guia-medico/pesquisa', ({ query }) => {
    const [first = 0, count = all.length] = query.limite?.split(',').map(Number) ?? [];
    const found = all.filter(
      ({ nome, enderecos }) =>
        holds(nome, query.nomePrestador) &&
        enderecos.some(
          ({ municipio, bairro, especialidades }) =>
            municipio.codigo === Number(query.municipio) &&
            holds(bairro, query.bairro) &&
            (!query.especialidade || especialidades.includes(Number(query.especialidade))),
        ),
    );
    return found.slice(first, first + count);
  }),
];
