import { cardOf } from '../member';
import { picture } from '../pictures';
import type { Cartao } from '../record';
import { asMember, type Resource } from '../router';

const P = '/singular/app/v1/produtos';

/** It has no page of its own yet. */
const DENTAL = 'CORVIA ODONTO';

const detailsOf = ({ acomodacaoDesc }: Cartao) => ({
  telefone: '2733334444',
  textoPadrao: `<p>Cobre <strong>consultas, exames e internações</strong> na rede da Corvia Vale.</p><ul><li>Urgência em todo o país</li><li>Acomodação: ${acomodacaoDesc}</li></ul>`,
  imagem: 'plano-vida.png',
});

export const products: Resource[] = [
  asMember(`GET ${P}/beneficiario/{cartao}`, ({ member, params }) => {
    const card = cardOf({ member }, params.cartao, 'PRD-1');
    if (member.record.visitante) return [];
    return [
      {
        nome: card.plano,
        registroANS: card.codProdutoANS,
        parametrosProduto: card.plano === DENTAL ? [] : [detailsOf(card)],
      },
    ];
  }),

  asMember(`GET ${P}/foto`, ({ query }) => picture(query.file ?? '')),
];
