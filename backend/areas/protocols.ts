import { refusal } from '../answers';
import { compactDay } from '../dates';
import { keepFile, keptPhoto } from '../guides';
import { cardOf, numberOf } from '../member';
import { picture } from '../pictures';
import { asMember, type MemberCall, type Resource } from '../router';
import {
  type Protocol,
  searchOptions,
  seedManifestations,
  seedProtocols,
} from '../seeds/protocols';

const P = '/beneficiario/app/v2/manifestacoes';

const contactsByCard = () => new Map<string, Protocol[]>();

/** The newest first. Add in front. */
export function protocolsOf(call: MemberCall, numero: string | undefined) {
  const card = numberOf(call, numero, 'MAN-1');
  const cards = call.world.shared(contactsByCard);
  const protocols = cards.get(card) ?? seedProtocols(card, call.world.now());
  cards.set(card, protocols);
  for (const { beneficiario } of protocols) beneficiario.nome = call.world.nameOf(card);
  return protocols;
}

/** A concluded contact with the customer service, which may go on to the ombudsman once. */
function forwardable(call: MemberCall<'protocolo'>) {
  const { protocolo } = call.params;
  const found = call.member.record.cartoes
    .flatMap(({ numero }) => protocolsOf(call, numero))
    .find((each) => each.protocolo === protocolo);
  if (!found) throw refusal('MAN-2', 'Protocolo não encontrado.', 404);
  if (found.tipo !== 'SAC' || found.status !== 'CONCLUIDO' || found.flagEnviadoOuvidoria)
    throw refusal('MAN-3', 'Este protocolo não pode ser enviado à Ouvidoria.');
  return found;
}

/** Days as "YYYYMMDD", which stand in their order as texts do. */
const isWithin = (day: string, { dataInicio = '', dataFim = '99999999' }: MemberCall['query']) =>
  day >= dataInicio && day <= dataFim;

function described(options: { id: number; descricao: string }[], id: string | undefined) {
  return id && options.find((each) => `${each.id}` === id)?.descricao;
}

const RETURNS = ['EMAIL', 'TELEFONE', 'CORRESPONDENCIA'];

export const protocols: Resource[] = [
  asMember(`GET ${P}`, (call) => {
    const { query } = call;
    const { tipos, motivos } = searchOptions;
    const categorias = motivos.flatMap((motivo) => motivo.categorias);
    const wanted = {
      protocolo: query.protocolo,
      tipo: described(tipos, query.tipoProtocolo),
      motivo: described(motivos, query.motivo),
      categoria: described(categorias, query.categoria),
    };
    return protocolsOf(call, query.beneficiario).filter(
      (each) =>
        isWithin(compactDay(new Date(each.dataHoraContato)), query) &&
        Object.entries(wanted).every(
          ([name, value]) => !value || each[name as keyof typeof wanted] === value,
        ),
    );
  }),

  asMember(`GET ${P}/filtros`, () => searchOptions),

  asMember(
    `GET ${P}/foto`,
    ({ world, query: { file = '' } }) => keptPhoto(world, file) ?? picture(file),
  ),

  asMember(`POST ${P}/{protocolo}/anexar-foto`, (call) => {
    const protocol = forwardable(call);
    const photo = call.body instanceof FormData ? call.body.get('foto') : undefined;
    protocol.fotos.push({ url: keepFile(call.world, photo) });
  }),

  asMember(`POST ${P}/{protocolo}`, (call) => {
    const protocol = forwardable(call);
    const { tipoRetorno = '', complemento } = call.fields<Record<string, string>>();
    if (!RETURNS.includes(tipoRetorno) || !complemento)
      throw refusal('MAN-4', 'Informe como quer receber o retorno e o complemento do assunto.');
    protocol.flagEnviadoOuvidoria = true;
    return { mensagemProtocolo: `O protocolo ${protocol.protocolo} foi enviado à Ouvidoria.` };
  }),

  asMember('GET /manifestacao/app/v1/manifestacoes', (call) => {
    const { query, world } = call;
    return seedManifestations(cardOf(call, query.beneficiario, 'MAN-1').numero, world.now()).filter(
      ({ protocolo, dataHoraContato }) =>
        (!query.protocolo || protocolo === query.protocolo) &&
        isWithin(dataHoraContato.slice(0, 10).split('/').reverse().join(''), query),
    );
  }),
];
