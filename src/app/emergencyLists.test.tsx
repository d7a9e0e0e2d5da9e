import { backend, phone, renderApp, screen, see } from '@/testing';

const CARD = '/singular/app/v1/res/{card}';

const LISTS = [
  {
    name: 'allergies',
    route: 'AtributosPerfilSaude',
    params: { screen: 'alergias' },
    path: '/zelora/app/v3/atributos-perfil-saude',
    record: { id: '1', atributo: 'alergia_medicamentosa', valor: 'alergia_medicamentosa_dipirona' },
    answer: (alergias: object[]) => ({ alergias }),
    text: 'Dipirona',
  },
  {
    name: 'people to call',
    route: 'ContatosEmergenciaPerfil',
    path: '/zelora/app/v3/contatos-emergencia',
    record: { id: '1', nome: 'Paulo Lima', parentescoEspecialidade: 'Irmão', contatos: [] },
    answer: (list: object[]) => ({ list }),
    text: 'Paulo Lima',
  },
  {
    name: 'exams',
    route: 'ResultadoExames',
    params: {
      screen: 'ListaResultadoExames',
      params: { cartao: { numero: '01000000000123458' }, filtro: {} },
    },
    path: '/beneficiario/app/v1/exames/{cartao}/online',
    record: { categoria: 'I', solicitacao: '20260310', nomeLocal: 'Clínica Sol', itens: [] },
    answer: (list: object[]) => list,
    text: 'Clínica Sol',
  },
  {
    name: "exams of a card's record",
    route: 'ResAcesso',
    path: `${CARD}/dadosClinicos`,
    record: { data: '20260310', exame: 'Hemograma', linkDownload: '' },
    answer: (list: object[]) => list,
    text: 'Hemograma',
  },
  {
    name: 'results of the record',
    route: 'Res',
    path: '/res/app/v1/registros',
    record: { id: 1, data: '2026-03-10T10:00:00', valor: 'Hemograma' },
    answer: (list: object[]) => ({ list }),
    text: 'Hemograma',
  },
] as const;

it.each(LISTS)('$name show beside records that came in part', async (list) => {
  const fields = Object.entries(list.record);
  const without = (kept: number) =>
    Object.fromEntries(fields.map(([name, value], place) => [name, place < kept ? value : null]));
  // The first has nothing but its id, the last all but one field.
  const records = fields.map((_, kept) => ({ ...without(kept), id: `parte-${kept}` }));
  const body = list.answer([...records, list.record]);
  backend.answer({ method: 'GET', path: list.path, body, times: 9 });
  backend.answer({
    method: 'GET',
    path: `${CARD}/status`,
    body: { consentimento: true },
    times: 9,
  });
  await renderApp(list.route, { as: 'marina', params: 'params' in list ? list.params : undefined });
  await see(list.text);
  expect(screen.queryByText(/^Nenhum/)).toBeNull();
  expect(phone.calls('crashReports.error')).toEqual([]);
});
