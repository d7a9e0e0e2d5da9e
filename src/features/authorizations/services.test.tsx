import { View } from 'react-native';
import { files } from '@/platform/files';
import { act, backend, currentRoute, loseAnswer, renderApp, toasts } from '@/testing';
import { postUploadFotoHistoricoMensagem } from './messages/services';
import { getAnexo, getTodasSolicitacoes, postUploadFotoSolicitacao } from './releases/services';
import {
  cancelarAutorizacao,
  getAutorizacao,
  postUploadPendencia,
  revalidarAutorizacao,
} from './services';
import { getProcedimento, postEnviarSolicitacao, validarCidade } from './wizard/services';

const OWN = '01000000000123458';
const G = '/autorizacao/app';

beforeEach(() => renderApp(<View />, { as: 'marina', routes: ['Suporte'] }));

const last = () => backend.log.at(-1);
const accept = (path: string, body: unknown = { id: 1 }) =>
  backend.answer({ method: 'POST', path, body });

it('leaves out of a new request what is absent, and sends an unread line by its error', async () => {
  const dados = { cartao: { numero: '2', nome: 'RUI', nomeSocial: 'RUTH', contrato: null } };
  const who = { cartaoUsuario: OWN, cartaoBeneficiario: '2', nomeBeneficiario: 'RUI' };
  accept(`${G}/v2/solicitacoes`);
  await postEnviarSolicitacao({ ...dados, automatizado: false, procedimentos: [] });
  expect(last()?.body).toEqual({ ...who, automatizado: false });

  accept(`${G}/v2/solicitacoes`);
  const line = { codigo: '1', descricao: 'X', erro: 'Ilegível', qtdeSolicitada: 2, qtdeMaxima: 3 };
  await postEnviarSolicitacao({ ...dados, procedimentos: [line] });
  const procedimentos = [{ codigo: '1', descricao: 'Ilegível', qtdeSolicitada: 2 }];
  expect(last()?.body).toEqual({ ...who, procedimentos });
});

it('sends the parts of a photo in the order of each resource, and one already read by reference', async () => {
  const uri = await files.write('temporary', 'guia.jpg', new Uint8Array([1]));
  const file = { uri, name: 'foto_0.jpg', type: 'image/jpeg' };
  accept(`${G}/v1/solicitacoes/7`);
  await postUploadFotoSolicitacao(file, false, { id: 7 });
  expect(last()?.body).toMatchObject([
    { name: 'envioConcluido', value: 'false' },
    { name: 'foto' },
  ]);

  accept(`${G}/v1/solicitacoes/mensagem/7/foto`);
  await postUploadFotoHistoricoMensagem(file, true, { id: 7, idSolicitacao: 71 });
  expect(last()?.body).toMatchObject([{ name: 'foto' }, { name: 'envioConcluido', value: 'true' }]);

  accept(`${G}/v2/solicitacoes/7`, { ok: true });
  await postUploadFotoSolicitacao({ ...file, uploaded: true, ocr: { anexo: 'r' } }, true, {
    id: 7,
  });
  expect(last()?.body).toEqual({ envioConcluido: 'true', anexo: 'r' });

  const lost = await postUploadFotoSolicitacao({ ...file, uri: 'blob:gone' }, true, { id: 7 });
  expect(lost.ok).toBe(false);
});

it('keeps typed text inside its piece of the path; only the path of a file goes as it is', async () => {
  await act(async () => void (await getProcedimento(OWN, '0100', '40/3?4')));
  expect(last()?.path).toMatch(/0100\/evento\/40%2F3%3F4$/);
  expect((await getAnexo('app/v1/arquivo?file=a%20b.pdf')).ok).toBe(true);
  expect(last()?.query).toEqual({ file: 'a b.pdf' });
});

it('finds a photo whose answer was lost in whichever of the nameless pending items it is', async () => {
  const uri = await files.write('temporary', 'laudo.jpg', new Uint8Array([1]));
  const list = { method: 'GET', path: `${G}/v1/pendencias/900006` };
  backend.answer({ ...list, body: [{ fotos: null }, { fotos: ['a'] }] });
  backend.answer({ ...list, body: [{ fotos: null }, { fotos: ['a', 'b'] }], times: 2 });
  loseAnswer(/pendencias/);
  const file = { uri, name: 'laudo.jpg', type: 'image/jpeg' };
  const sent = postUploadPendencia(file, true, { idAutorizacao: '900006', protocolo: '5006' });
  expect(await sent).toMatchObject({ data: { mensagemProtocolo: 'Protocolo: 5006' } });
});

it('asks for no city without a code, and says nothing of a cancelled lookup', async () => {
  const calls = backend.log.length;
  expect(await validarCidade(undefined)).toEqual({ ok: true, data: [] });
  expect(backend.log).toHaveLength(calls);

  const lookup = new AbortController();
  const outcome = getProcedimento(OWN, '0100', '40304361', lookup.signal);
  lookup.abort();
  expect(await outcome).toMatchObject({ ok: false, dropped: true });
  expect(toasts()).toEqual([]);
});

it('knows a listed authorization by its request, and by the card of the list where that names none', async () => {
  const of = (request: object) => ({
    solicitacao: { id: 7, autorizacao: '9', ...request },
    autorizacao: { situacao: '1' },
  });
  const body = [of({}), of({ cartaoBeneficiario: '123' })];
  backend.answer({ method: 'GET', path: `${G}/v3/solicitacoes/pesquisar`, body });
  expect(await getTodasSolicitacoes(OWN)).toMatchObject({
    data: [OWN, '123'].map((numeroCartao) => ({ autorizacao: { autorizacao: '9', numeroCartao } })),
  });
});

it('finds an authorization by its number, or none', async () => {
  expect(await getAutorizacao(OWN, 900003)).toMatchObject({ data: { situacao: '3' } });
  expect(await getAutorizacao(OWN, 1)).toEqual({ ok: true, data: undefined });
});

it('takes an empty answer to a cancellation for a yes', async () => {
  backend.answer({ method: 'POST', path: `${G}/v1/autorizacoes/cancelar`, status: 204 });
  expect(await cancelarAutorizacao('900001', OWN, 'Desisti')).toEqual({ ok: true, data: {} });
});

it.each([
  ['INT-1', 'Screen', ['Não pode.']],
  ['GEN-1', 'Suporte', []],
])('a revalidation refused with %s ends on %s, with the toasts %j', async (errorCode, at, told) => {
  const body = { errorCode, errorMessage: 'Não pode.' };
  backend.answer({ method: 'POST', path: `${G}/v1/revalidar`, status: 422, body });
  await act(async () => void (await revalidarAutorizacao('900001', OWN, undefined)));
  expect([currentRoute().name, toasts()]).toEqual([at, told]);
});
