import { refusal } from '../answers';
import { keepPhoto } from '../guides';
import {
  ask,
  asked,
  type Cadastro,
  cadastroOf,
  moveCadastro,
  openRequest,
  resultOf,
  withAtendimento,
  withSolicitacao,
} from '../registrationChanges';
import { asMember, type MemberCall, type Resource } from '../router';
import { settleRegister } from './registrationChange';

const A = '/beneficiario/app/v3/beneficiarios/alteracao-cadastral';

const REJECTED = 5;

const formOf = ({ body }: MemberCall) => (body instanceof FormData ? body : new FormData());

/** The parts `name[0]…`, `name[1]…` of a form, each with its fields or its one file. */
function listOf(form: FormData, name: string) {
  const list: Record<string, FormDataEntryValue>[] = [];
  for (const [key, value] of form) {
    const [, index, field = 'file'] = /^(?:\w+)\[(\d+)\]\.?(\w+)?$/.exec(key) ?? [];
    if (index && key.startsWith(`${name}[`)) list[+index] = { ...list[+index], [field]: value };
  }
  return list;
}

/** What the form says of somebody whose changes no staff examine. */
function changeIn(form: FormData, cadastro: Cadastro): Partial<Cadastro> {
  const fields = [...form].filter(([key]) => key in cadastro && !key.includes('['));
  const enderecos = listOf(form, 'enderecos').map(({ id, file: _, ...address }) => ({
    ...address,
    id: Number(id),
  }));
  return { ...Object.fromEntries(fields), enderecos: enderecos as Cadastro['enderecos'] };
}

/** The photos of a request under examination, until the last one has come. */
const photos = () => new Map<string, string[]>();

export const registrationDocuments: Resource[] = [
  asMember(`POST ${A}/{id}/envio-anexo`, (call) => {
    const cadastro = withSolicitacao(call, call.params.id);
    const form = formOf(call);
    const sent = call.own(photos);
    const paths = [...(sent.get(call.params.id) ?? []), keepPhoto(call.world, form.get('foto'))];
    sent.set(call.params.id, paths);
    if (form.get('envioConcluido') !== 'true') return { ok: true };

    if (form.getAll('documentos[]').length === 0)
      throw refusal('BEN-41', 'Informe quais documentos estão nas fotos.');
    const { anexos: _, ...examined } = cadastro.solicitacaoAnalise ?? {};
    Object.assign(cadastro, { solicitacaoAnalise: examined });
    moveCadastro(cadastro, 1, call.world.now());
    ask(call, cadastro);
    const isForCard = call.world.shared(asked).get(cadastro.numero)?.sent.desbloqueioCartao;
    return { ...resultOf(cadastro), ...(isForCard ? { acessarCadastro: true } : {}) };
  }),

  asMember(`POST ${A}/automatizado`, (call) => {
    settleRegister(call);
    const form = formOf(call);
    const cadastro = cadastroOf(call, form.get('numero'));
    for (const { file } of listOf(form, 'camposAnexos')) keepPhoto(call.world, file);
    openRequest(call, cadastro);
    ask(call, cadastro, changeIn(form, cadastro));
    return resultOf(cadastro);
  }),

  asMember(`POST ${A}/automatizado/anexos`, (call) => {
    const form = formOf(call);
    const cadastro = withAtendimento(call, form.get('atendimento'));
    const files = listOf(form, 'arquivos');
    if (cadastro.situacao !== REJECTED || files.length === 0)
      throw refusal('BEN-42', 'Esta solicitação não espera por novos documentos.');
    for (const { file } of files) keepPhoto(call.world, file);
    moveCadastro(cadastro, 1, call.world.now());
    ask(call, cadastro);
    return { obs: `Recebemos os documentos da solicitação ${cadastro.atendimento}.` };
  }),
];
