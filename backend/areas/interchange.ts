/*
 * Tells which cooperatives see visiting members, by city, and what each of them offers. Everything
 * comes from the fixed hosts table and nothing is stored. The usual path runs from the list of
 * cities through the cooperatives of one city to the services of one code, while the information
 * page stands alone.
 */
import { Answer, refusal } from '../answers';
import { asEither, asMember, type Resource } from '../router';

/**
 * Shared by the hosts that offer the agenda. A host with an empty list, such as 0400, still
 * answers, but with no menu entries.
 */
const AGENDA = [
  'ben_agenda_medica_intercambio',
  'ben_agenda_medica_reagendar',
  'ben_agenda_medica_cancelar',
];

/**
 * The city only makes the title, 'Portal Londrina' for example, and the host is a separate
 * argument because it need not match the name of the city.
 */
const portal = (id: number, city: string, host: string) => ({
  id,
  titulo: `Portal ${city}`,
  url: `https://${host}.example/`,
  abrirApp: false,
});

/** Cooperatives that see members of the others, with the IBGE codes of their cities. */
const hosts = [
  {
    codigo: '0200',
    nome: 'Corvia Londrina',
    cities: [4113700, 4115200],
    services: [portal(9, 'Londrina', 'londrina')],
    features: AGENDA,
  },
  { codigo: '0210', nome: 'Corvia Maringá', cities: [4115200], services: [], features: AGENDA },
  {
    codigo: '0300',
    nome: 'Corvia Norte Capixaba',
    cities: [3203205, 3201506, 3204906],
    services: [portal(10, 'Norte Capixaba', 'norte')],
    features: AGENDA,
  },
  {
    codigo: '0400',
    nome: 'Corvia Paulistana',
    cities: [3550308],
    services: [portal(11, 'São Paulo', 'paulistana')],
    features: [],
  },
];

/**
 * Sent as HTML just as it stands. The line breaks inside sentences are harmless, since HTML shows
 * them as spaces.
 */
const INFORMATION = `
<h3>Atendimento fora da sua região</h3>
<p>Em viagem, você é atendido pela Corvia da cidade em que estiver. Leve o <strong>cartão
virtual</strong> e um documento com foto.</p>
<h3>O que precisa de autorização</h3>
<ul>
<li>Urgência e emergência: nada. Vá ao pronto-socorro mais próximo.</li>
<li>Consultas: só o cartão.</li>
<li>Exames e cirurgias: a sua Corvia autoriza em até cinco dias úteis.</li>
</ul>
<p>Vai morar em outra cidade por mais de 90 dias? Peça o repasse do seu atendimento antes de se
mudar.</p>`;

const VISITOR = '/beneficiario/visitante/v1/intercambio';

/**
 * City 4115200 belongs to two hosts. The Set lists it once, at its first place, while the look-up
 * by city returns both Corvia Londrina and Corvia Maringá for it.
 */
export const interchange: Resource[] = [
  asEither(`GET ${VISITOR}/cidades`, () => ({
    cidades: [...new Set(hosts.flatMap(({ cities }) => cities))],
  })),

  asEither(`GET ${VISITOR}/singulares/{ibge}`, ({ params }) => ({
    singulares: hosts
      .filter(({ cities }) => cities.includes(Number(params.ibge)))
      .map(({ codigo, nome }) => ({ codigo, nome })),
  })),

  asMember('GET /beneficiario/app/v1/intercambio/servicos/{codigo}', ({ params }) => {
    // Codes are compared as text, so the leading zero counts: '0200' is found and '200' is
    // refused.
    const host = hosts.find(({ codigo }) => codigo === params.codigo);
    if (!host) throw refusal('ITC-1', 'Esta Corvia não atende por intercâmbio.');
    const cardapios = host.features.map((nome) => ({ nome }));
    // Both menu fields get the same list, so whatever a host offers is also permitted.
    return { servicosExternos: host.services, cardapios, cardapiosPermitidos: cardapios };
  }),

  asMember(
    'GET /beneficiario/app/v1/informacoes-intercambio',
    () => new Answer(200, INFORMATION, 'text/html; charset=utf-8'),
  ),
];
