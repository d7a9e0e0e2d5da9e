import { dispatch, getState } from '@/core/store';
import {
  act,
  backend,
  choose,
  holdAnswers,
  isAt,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import type { Prestador } from '../records';
import { GuiaMedicoReportarErroForm } from '../report/GuiaMedicoReportarErroForm';
import { setEspecialidades } from '../slice';
import { ana, aurora } from '../testProviders';
import { GuiaMedicoDetails } from './GuiaMedicoDetails';

const V1 = '/guia-medico/app/v1';
const refused = { status: 400, body: { errorCode: 'GM-1', errorMessage: 'Não deu.' } };

const show = (prestador: Prestador, as?: string) =>
  renderApp(<GuiaMedicoDetails />, { as, params: { prestador } });

test('a visitor reads and shares a professional, but neither stars nor reports', async () => {
  await show(ana);
  await press('Saber mais');
  for (const text of [
    'Especialidade: Cardiologia (RQE: 123)',
    'Áreas de atuação: Ecocardiografia, Ergometria',
    'CRM 12345/ES',
    'Rede Básica',
    'Código das redes atendidas: NA07, ES01',
  ])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/^(Razão Social|Serviço|Reportar)/)).toBeNull();
  expect(screen.queryByLabelText(/favoritos/)).toBeNull();

  await press('Título de especialista');
  expect(toasts()).toEqual(['Título de especialista']);
  await press('Compartilhar');
  expect(phone.calls('share.open')[0]?.args[0]).toMatchObject({
    title: 'ANA LIMA',
    message: expect.stringMatching(/^ANA LIMA\n\(Cardiologia, Ecoc.*\) \n\nRua Quinze, 100/),
  });
});

test('an establishment has legal data, and services for each address', async () => {
  await show(aurora);
  const table = ['Cardiologia', 'Ótica', 'Pediatria'].map((descricao, index) => ({
    id: 10 * (index + 1),
    descricao,
  }));
  await act(async () => dispatch(setEspecialidades(table)));
  await press('Saber mais');
  for (const text of [
    '11.222.333/0001-81',
    'Serviços: Cardiologia, Pediatria',
    'Serviço: Internação',
  ])
    expect(screen.getByText(text)).toBeOnTheScreen();
  expect(screen.queryByText(/^Certificações/)).toBeNull();
});

test.each([{}, { registro: null, registro2: null }, { registro: '' }])(
  'nobody is called a specialist with %j',
  async (entry) => {
    await show({ ...ana, prestadorEspecialidades: [entry] });
    expect(screen.getByLabelText('Profissional com residência')).toBeOnTheScreen();
    expect(screen.queryByLabelText('Título de especialista')).toBeNull();
  },
);

test('the star flips at once, and back when the change is refused', async () => {
  backend.answer({ method: 'POST', path: `${V1}/favoritos/salvar`, body: {} });
  backend.answer({ method: 'POST', path: `${V1}/favoritos/excluir`, ...refused });
  await show(ana, 'marina');
  await press(/^Adicionar aos favoritos/);
  expect(getState().guiaMedico.favoritosIds).toEqual([1]);

  const release = holdAnswers(/excluir/);
  await press(/^Remover dos favoritos/);
  expect(getState().guiaMedico.favoritosIds).toEqual([]);
  await release();
  await waitFor(() => expect(getState().guiaMedico.favoritosIds).toEqual([1]));
});

test('the star stays where the answer was lost', async () => {
  await show(ana, 'marina');
  loseAnswer(/salvar/);
  await press(/^Adicionar aos favoritos/);
  await screen.findByLabelText(/^Remover dos favoritos/);
  await act(async () => {});
  expect([getState().guiaMedico.favoritosIds, toasts()]).toEqual([[1], []]);
});

test('a report that fails stays filled in; one that arrives thanks and leads back', async () => {
  const motivos = [{ id: 7, descricao: 'Telefone incorreto' }];
  backend.answer({ method: 'GET', path: `${V1}/erros/motivos`, body: motivos });
  backend.answer({ method: 'POST', path: `${V1}/erros`, ...refused });
  await renderApp(<GuiaMedicoReportarErroForm />, { as: 'marina', params: { prestador: ana } });
  await choose('Motivo');
  await type('Observações', 'Não atende');
  await press('ENVIAR');
  await waitFor(() => expect(toasts()).toContain('Ocorreu um erro ao enviar os dados.'));

  loseAnswer(/erros$/);
  await press('ENVIAR');
  await waitFor(() => expect(toasts().at(-1)).toMatch(/^Não sabemos/));

  backend.answer({ method: 'POST', path: `${V1}/erros`, body: { mensagemProtocolo: 'Nº 9' } });
  await press('ENVIAR');
  await screen.findByText('Nº 9');
  expect(backend.log.at(-1)?.body).toEqual({
    codigoPrestador: '77',
    codigoSingular: '0100',
    nomePrestador: 'ANA LIMA SERVICOS MEDICOS',
    idMotivo: 7,
    observacao: 'Não atende',
  });
  await press('OK');
  await isAt('Before');
});

test('what the back end left null is left unwritten', async () => {
  const blank = <T extends object>(record: T) =>
    Object.fromEntries(Object.keys(record).map((name) => [name, null]));
  const enderecos = ana.enderecos?.map(blank);
  const prestadorEspecialidades = ana.prestadorEspecialidades?.map(blank);
  await show({ ...blank({ ...ana, ...aurora }), id: 1, enderecos, prestadorEspecialidades });
  await press('Saber mais');
  await press('Compartilhar');
  expect(screen.queryByText(/null|undefined|NaN/)).toBeNull();
  expect(JSON.stringify(phone.calls('share.open'))).not.toMatch(/null|undefined/);
});
