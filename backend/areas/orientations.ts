import { refusal } from '../answers';
import { gamePicture } from '../gamePictures';
import { paged } from '../paged';
import { picture } from '../pictures';
import { earn } from '../points';
import { asAnyone, asMember, type Resource } from '../router';
import { orientations as seed } from '../seeds/orientations';

const Z = '/zelora/app/v3';

const missing = () => refusal('ZEL-404', 'Orientação não encontrada.', 404);

export const orientations: Resource[] = [
  asMember(`POST ${Z}/orientacoes-saude/gerar-aplicacoes`, () => undefined),

  asMember(`GET ${Z}/orientacoes-saude`, ({ own, query }) => paged(own(seed), query)),

  asMember(`GET ${Z}/orientacoes-saude/{id}`, ({ own, params }) => {
    const found = own(seed).find(({ id }) => id === Number(params.id));
    if (!found) throw missing();
    return found;
  }),

  // Only the first reading brings points.
  asMember(`POST ${Z}/orientacoes-saude/{aplicacao}/lido`, ({ own, params }) => {
    const found = own(seed).find(
      ({ idAplicacaoConteudoPessoa }) => idAplicacaoConteudoPessoa === Number(params.aplicacao),
    );
    if (!found) throw missing();
    const isFirst = !found.lido;
    found.lido = true;
    return isFirst ? { gamificacao: earn({ own }, 10) } : {};
  }),

  /** The programme's library, open to everybody. */
  asAnyone(
    `GET ${Z}/acervo-imagens/download/path`,
    ({ query: { path = '' } }) => gamePicture(path) ?? picture(path.split('/').at(-1) ?? ''),
  ),
];
