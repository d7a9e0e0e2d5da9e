import { done, refusal } from '../answers';
import { kilometres } from '../distance';
import { nextNumber } from '../guides';
import { asEither, asMember, type Call, type MemberCall, type Resource } from '../router';
import { districts } from '../seeds/districts';
import { providers as all, isOpenAllDay, type Provider } from '../seeds/providers';
import { exams, specialties } from '../seeds/specialties';
import { plain } from '../texts';

type Query = Call['query'];
type Address = Provider['enderecos'][number];

const holds = (text: string, part = '') => plain(text).includes(plain(part));

/** Those with such an address, each with no other. */
const attending = (list: Provider[], fits: (address: Address) => boolean) =>
  list
    .map((provider) => ({ ...provider, enderecos: provider.enderecos.filter(fits) }))
    .filter(({ enderecos }) => enderecos.length > 0);

function cityTest({ municipio: ibge, buscarCidadesProximas }: Query) {
  const isThere = ({ municipio }: Pick<Address, 'municipio'>) => municipio.codigo === Number(ibge);
  const centre = buscarCidadesProximas && Object.values(districts).flat().find(isThere);
  return (address: Address) => (centre ? kilometres(centre, address) <= 50 : isThere(address));
}

function found(query: Query) {
  const { tipoPrestador, nomePrestador, buscaExata, urgenciaEmergencia, plano } = query;
  const types = tipoPrestador?.split(',').map(Number);
  const isNamed = (name: string) =>
    buscaExata && nomePrestador ? plain(name) === plain(nomePrestador) : holds(name, nomePrestador);
  const isInCity = cityTest(query);

  return attending(
    all.filter(
      ({ tipoPrestador: { codigo }, redes, nomeFantasia }) =>
        (types?.includes(codigo) ?? true) &&
        (!urgenciaEmergencia || isOpenAllDay(codigo)) &&
        (!plano || redes.includes(plano.slice(0, 4))) &&
        isNamed(nomeFantasia),
    ),
    (address) =>
      isInCity(address) &&
      holds(address.bairro, query.bairro) &&
      (!query.especialidade || address.especialidades.includes(Number(query.especialidade))),
  );
}

function sorted(list: Provider[], query: Query) {
  if (query.tipoOrdenacao === 'nome')
    return list.toSorted((a, b) => a.nomeOrdenacao.localeCompare(b.nomeOrdenacao, 'pt-BR'));
  if (!query.latitude) return list;
  const nearest = ({ enderecos }: Provider) =>
    Math.min(...enderecos.map((address) => kilometres(address, query)));
  return list.toSorted((a, b) => nearest(a) - nearest(b));
}

/** `limite` is the first row and the count. */
function pageOf(list: Provider[], { limite }: Query) {
  const [first = 0, count = list.length] = limite?.split(',').map(Number) ?? [];
  return list.slice(first, first + count);
}

/** Every word is found in the name, the kind, a specialty or the neighbourhood. */
function answering(texto: string, ibge: number) {
  const inCity = attending(all, ({ municipio }) => municipio.codigo === ibge);
  return inCity.filter(({ nomeFantasia, tipoPrestador, enderecos }) => {
    const places = enderecos.flatMap(({ bairro, especialidades }) => [
      bairro,
      ...specialties.filter(({ id }) => especialidades.includes(id)).map((each) => each.descricao),
    ]);
    const about = [nomeFantasia, tipoPrestador.descricao, ...places].join(' ');
    // By its stem, so that "pediatra" finds "Pediatria".
    return texto.split(/\s+/).every((word) => holds(about, word.slice(0, 7)));
  });
}

const LABORATORY = 3;

const homeCity = ({ member }: Call) => member?.record.singular.cidades[0]?.codigoIbge ?? 3205309;

const withIds = (ids: number[]) => ids.flatMap((id) => all.find((each) => each.id === id) ?? []);

const noFavourites = () => new Set<number>();

function askedFor({ fields }: MemberCall) {
  const id = Number(fields<{ codigoPrestador: number }>().codigoPrestador);
  if (withIds([id]).length === 0) throw refusal('GMD-1', 'Prestador não encontrado.');
  return id;
}

const REASONS = ['Telefone incorreto', 'Endereço incorreto', 'Não atende mais o plano'];

const V1 = '/guia-medico/app/v1';
const V2 = '/guia-medico/app/v2';

export const providers: Resource[] = [
  asEither(`GET ${V1}/guia-medico/tabela/especialidades`, () => specialties),

  asEither(`GET ${V1}/guia-medico/especialidades`, ({ query, member }) => {
    const { codigoIbge: municipio, tipoPrestador, pesquisarTodosPlanos } = query;
    const plano = pesquisarTodosPlanos ? undefined : member?.record.cartoes[0]?.rede;
    const addresses = found({ municipio, tipoPrestador, plano }).flatMap((each) => each.enderecos);
    return [...new Set(addresses.flatMap(({ especialidades }) => especialidades))];
  }),

  asEither(`GET ${V1}/guia-medico/pesquisa`, ({ query }) =>
    pageOf(sorted(found(query), query), query),
  ),

  asEither(`POST ${V1}/guia-medico/bot/home`, (call) => {
    const { texto = '', municipio } = call.fields<{ texto: string; municipio: number }>();
    // What it gathers from other registers bears no id.
    return answering(texto, municipio ?? homeCity(call)).map(({ id, ...provider }) =>
      provider.tipoPrestador.codigo === LABORATORY ? provider : { id, ...provider },
    );
  }),

  asMember(`GET ${V2}/favoritos/listar`, ({ own }) => withIds([...own(noFavourites)].reverse())),

  asMember(`POST ${V1}/favoritos/salvar`, (call) => {
    call.own(noFavourites).add(askedFor(call));
    return done();
  }),

  asMember(`POST ${V1}/favoritos/excluir`, (call) => {
    call.own(noFavourites).delete(askedFor(call));
    return done();
  }),

  asMember(`GET ${V2}/guia-medico/recentes/{cartao}`, () => ({
    prestadores: withIds([4, 2, 49, 5]),
    dias: 90,
  })),

  // Any guide is one for exams, but for a number that begins with 0: nobody performs that one.
  asMember(`GET ${V2}/guia-medico/beneficiario/{cartao}/evento/{guia}`, (call) => {
    const able = attending(
      call.params.guia.startsWith('0') ? [] : all,
      ({ municipio, especialidades }) =>
        municipio.codigo === homeCity(call) && exams.some(({ id }) => especialidades.includes(id)),
    );
    return { prestadores: pageOf(able, call.query) };
  }),

  asMember(`GET ${V1}/erros/motivos`, () =>
    REASONS.map((descricao, index) => ({ id: index + 1, descricao })),
  ),

  asMember(`POST ${V1}/erros`, ({ fields, world }) => {
    if (!fields<{ idMotivo: number }>().idMotivo) throw refusal('GMD-2', 'Informe o motivo.');
    return { mensagemProtocolo: `Recebemos o seu aviso. Protocolo ${nextNumber(world)}.` };
  }),
];
