import { refusal } from '../answers';
import { webPage } from '../pages';
import { asAnyone, asMember, type Resource } from '../router';

const sites = {
  psicologia: ['Psicologia Viva', 'Escolha um psicólogo e converse por vídeo, de onde estiver.'],
  corretora: ['Corvia Corretora', 'Seguros de vida, viagem e residência para beneficiários.'],
  urgencia: ['Pronto atendimento online', 'Você está na fila. Um médico vai chamar em instantes.'],
} as const;

const addressOf = (origin: string, site: keyof typeof sites) => `${origin}/api/parceiros/${site}`;

export const partners: Resource[] = [
  asMember('GET /beneficiario/app/v1/psicologia-viva/login/sso', ({ origin, member }) => ({
    url: `${addressOf(origin, 'psicologia')}?t=${member.id}`,
  })),

  asMember('GET /singular/app/v1/singulares/corretora', ({ origin }) =>
    addressOf(origin, 'corretora'),
  ),

  asMember('GET /beneficiario/app/v1/conexa/{cartao}/consultar-paciente', (call) => {
    const card = call.member.record.cartoes.find(({ numero }) => numero === call.params.cartao);
    if (!card) throw refusal('CNX-1', 'Este cartão não tem consulta online de urgência.');
    return {
      link: `${addressOf(call.origin, 'urgencia')}?paciente=${card.numero}`,
      textoExplicativo: card.titular
        ? ''
        : 'Menores de idade devem estar com um responsável durante toda a consulta.',
    };
  }),

  ...Object.entries(sites).map(([site, [title, text]]) =>
    asAnyone(`GET /parceiros/${site}`, () =>
      webPage(title, `<main><h1>${title}</h1><p>${text}</p></main>`),
    ),
  ),
];
