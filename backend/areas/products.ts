import { cardOf } from '../member';
import { picture } from '../pictures';
import { asMember, type Resource } from '../router';

const P = '/singular/app/v1/produtos';

const dental = { nome: 'CORVIA ODONTO', registroANS: null, parametrosProduto: [] };

const details = {
  telefone: '2733334444',
  textoPadrao:
    '<p>Cobre <strong>consultas, exames e internações</strong> na rede da Corvia Vale.</p><ul><li>Urgência em todo o país</li><li>Acomodação em quarto individual</li></ul>',
  imagem: 'plano-vida.png',
};

export const products: Resource[] = [
  asMember(`GET ${P}/beneficiario/{cartao}`, ({ member, params }) => {
    const card = cardOf({ member }, params.cartao, 'PRD-1');
    if (member.record.visitante) return [];
    const plan = {
      nome: card.plano,
      registroANS: card.codProdutoANS,
      parametrosProduto: [details],
    };
    // Children have no dental plan yet.
    return card.titular ? [plan, dental] : [plan];
  }),

  asMember(`GET ${P}/foto`, ({ query }) => picture(query.file ?? '')),
];
