import { type Answer, refusal } from '../answers';
import { brDay, inBrasilia } from '../dates';
import { webPage } from '../pages';
import { pdf } from '../pdf';
import { asAnyone, asMember, type MemberCall, type Resource } from '../router';
import { INDICADORES, type Resultado, resultadosOf } from '../seeds/recordResults';

const R = '/res/app/v1';
const LABORATORY = '/parceiros/laboratorio';

/** As the clocks in Brasília show it. */
const localTime = ({ data }: Resultado) => inBrasilia(new Date(`${data}Z`)).toISOString();

const listOf = (text = '') => text.split(',').filter(Boolean);

/** Without a kind of record all of them are meant, without a kind of care every care. */
function search({ own, query }: MemberCall) {
  const { dataInicio = '', dataFim = '9999' } = query;
  const atributos = listOf(query.atributos);
  const eventos = listOf(query.eventos);

  return own(resultadosOf).filter((resultado) => {
    const isAllergy = resultado.evento === 'alergias';
    const isWanted =
      atributos.length === 0 ||
      (isAllergy
        ? atributos.includes('crise_alergica')
        : atributos.includes('atendimento') &&
          (eventos.length === 0 || eventos.includes(resultado.evento)));
    const day = localTime(resultado).slice(0, 10);
    return isWanted && day >= dataInicio && day <= dataFim;
  });
}

const base64 = ({ body }: Answer) => Buffer.from(body as Uint8Array).toString('base64');

const decimal = (value: number) => String(value).replace('.', ',');

const lineOf = (resultado: Resultado) =>
  `${brDay(localTime(resultado))}  ${resultado.valor}  ${resultado.medidas
    .map(({ nome, unidade, valor }) => `${nome} ${decimal(valor)} ${unidade}`)
    .join(', ')}`;

function find({ own }: MemberCall, wanted?: string) {
  const resultado = own(resultadosOf).find(({ id }) => id === wanted);
  if (!resultado) throw refusal('RES-1', 'Este resultado não está mais no seu registro.', 404);
  return resultado;
}

const itemsOf = (resultado: Resultado, origin: string) => [
  { type: 'TEXT', text: resultado.valor, style: 'TITLE', align: 'LEFT' },
  { type: 'TEXT', text: brDay(localTime(resultado)), style: 'CAPTION', align: 'LEFT' },
  {
    type: 'LABEL_VALUE',
    list: [
      { label: 'Profissional', value: 'Dr. Paulo Lima' },
      { label: 'Local', value: 'Centro de Diagnóstico Vitória' },
    ],
  },
  { type: 'DIVIDER' },
  ...(resultado.medidas.length > 0
    ? [
        { type: 'TEXT', text: 'Resultado', style: 'SUBTITLE', align: 'LEFT' },
        {
          type: 'LABEL_VALUE',
          list: resultado.medidas.map(({ nome, unidade, valor }) => ({
            label: nome,
            value: `${decimal(valor)} ${unidade}`,
          })),
        },
      ]
    : []),
  ...(resultado.texto ? [{ type: 'TEXT_AREA', text: resultado.texto }] : []),
  { type: 'DIVIDER' },
  {
    type: 'LINK',
    title: 'Baixar laudo',
    target: 'FILE',
    url: `res/app/v1/arquivos?codigoExame=${resultado.id}&x=1`,
  },
  {
    type: 'LINK',
    title: 'Ver no laboratório',
    target: 'BROWSER',
    url: `${origin}/api${LABORATORY}`,
  },
];

interface FiltroGrafico {
  indicadores: string[];
  periodo: 'dia' | 'mes' | 'ano';
  ano: number;
  mes: number;
  dia: number;
}

const PARTS = { ano: 1, mes: 2, dia: 3 };

/** One graph for each indicator that was measured in the period. */
function graphs({ own, fields }: MemberCall) {
  const { indicadores = [], periodo = 'ano', ano, mes, dia } = fields<FiltroGrafico>();
  // What its days begin with: "2026-03".
  const begin = [ano, mes, dia]
    .slice(0, PARTS[periodo])
    .map((part) => String(part).padStart(2, '0'))
    .join('-');
  const results = own(resultadosOf).filter((result) => localTime(result).startsWith(begin));

  return indicadores.flatMap((wanted) => {
    const found = results.flatMap(({ data, medidas }) =>
      medidas.filter(({ indicador }) => indicador === wanted).map((medida) => ({ data, medida })),
    );
    const [first] = found;
    if (!first) return [];
    const dados = found.map(({ data, medida }) => ({ data, valor: medida.valor }));
    return { descricao: first.medida.nome, unidade: first.medida.unidade, dados };
  });
}

export const recordResults: Resource[] = [
  asMember(`GET ${R}/registros`, (call) => ({
    list: search(call).map(({ id, data, valor }) => ({ id, data, valor })),
  })),

  asMember(`GET ${R}/registros/gerar-pdf`, (call) => ({
    pdf: base64(pdf('Exames e atendimentos', search(call).map(lineOf))),
  })),

  asMember(`GET ${R}/registros/{id}`, (call) => ({
    items: itemsOf(find(call, call.params.id), call.origin),
  })),

  asMember(`GET ${R}/indicadores`, () => INDICADORES.map((id) => ({ id }))),

  asMember(`POST ${R}/indicadores/historico/grafico`, graphs),

  asMember(`GET ${R}/arquivos`, (call) => {
    const resultado = find(call, call.query.codigoExame);
    return {
      base64: base64(
        pdf(resultado.valor, [lineOf(resultado), ...(resultado.texto ?? '').split('\n')]),
      ),
    };
  }),

  asAnyone(`GET ${LABORATORY}`, () =>
    webPage(
      'Centro de Diagnóstico Vitória',
      '<main><h1>Centro de Diagnóstico Vitória</h1><p>Entre com o protocolo do seu exame.</p></main>',
    ),
  ),
];
