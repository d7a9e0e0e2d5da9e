import { json, refusal } from '../answers';
import { instant } from '../dates';
import { keepFile, keptPhoto, nextNumber } from '../guides';
import { cardOf } from '../member';
import { webPage } from '../pages';
import { pdf } from '../pdf';
import { picture } from '../pictures';
import { asAnyone, asMember, type MemberCall, type Resource } from '../router';
import { banks } from '../seeds/banks';
import { paidBack, type Reimbursement, reasons, reimbursementsOf } from '../seeds/reimbursements';

const R = '/beneficiario/app/v1/reembolsos';

interface NewReimbursement extends Reimbursement {
  dadosBancarios: Reimbursement['dadosBancarios'] & { instituicao: string };
}

/** Its files follow. */
function create(call: MemberCall) {
  const { fields, own, world } = call;
  const { valor, motivo, motivoDescricao, beneficiario, dadosBancarios } =
    fields<NewReimbursement>();
  const card = cardOf(call, beneficiario, 'RMB-1');
  const bank = banks.find(({ codigo }) => codigo === dadosBancarios?.instituicao);
  if (!valor || motivo === undefined || !motivoDescricao || !bank || !dadosBancarios?.conta) {
    throw refusal('RMB-2', 'Informe o valor, o motivo e a conta para o reembolso.');
  }
  const number = nextNumber(world);
  const id = `R-${number}`;
  const protocolo = `312900${number}`;
  const { instituicao, ...account } = dadosBancarios;
  own(reimbursementsOf).unshift({
    id,
    protocolo,
    dataSolicitacao: instant(world.now()),
    valor,
    motivo,
    motivoDescricao,
    situacao: 0,
    situacaoDesc: 'Aguardando anexos',
    beneficiario: card.numero,
    dadosBancarios: account,
    anexos: [],
  });
  return { id, protocolo };
}

function addFile({ own, params, body, world }: MemberCall<'id'>) {
  const request = own(reimbursementsOf).find(({ id }) => id === params.id);
  if (!request) throw refusal('RMB-3', 'Solicitação não encontrada.', 404);
  const form = body instanceof FormData ? body : undefined;
  request.anexos.push(keepFile(world, form?.get('anexo')));
  if (form?.get('envioConcluido') !== 'true') return { ok: true };

  Object.assign(request, { situacao: 1, situacaoDesc: 'Em análise' });
  return {
    textoAcompanhamentoSolicitacao: 'Recebemos o seu pedido de reembolso!',
    mensagemProtocolo: `Acompanhe pelo protocolo ${request.protocolo}.`,
  };
}

/** Only one that still waits for files tells where to send them. */
const asListed = ({ id, ...request }: Reimbursement) =>
  request.situacao === 0 ? { id, ...request } : request;

const PARTNER = 'parceiros/reembolso';
const WHATSAPP = 'https://api.whatsapp.com/send?phone=5527999990000';

export const reimbursements: Resource[] = [
  asMember(`GET ${R}/{cartao}`, (call) => {
    const card = cardOf(call, call.params.cartao, 'RMB-1');
    const asked = call
      .own(reimbursementsOf)
      .filter(({ beneficiario }) => beneficiario === card.numero);
    return [...asked, ...paidBack(call.member, card, call.world.now())].map(asListed);
  }),

  asMember(`GET ${R}/parametros-solicitacao`, () => ({ motivos: reasons, instituicoes: banks })),

  asMember(`POST ${R}`, create),

  asMember(`POST ${R}/{id}`, addFile),

  // A token in the address counts alone, also beside a good header.
  asMember(`GET ${R}/anexo`, ({ world, query: { file = '', access_token: token } }) => {
    if (token !== undefined && !world.session(token)?.valid) {
      return json({ error: 'unauthorized' }, 401);
    }
    if (file.startsWith('carta-')) {
      return pdf('Carta de indeferimento', [
        'O recibo não diz quem fez o atendimento.',
        'Se não concordar, fale com a ouvidoria.',
      ]);
    }
    const sent = keptPhoto(world, file);
    if (sent) return sent;
    return file.endsWith('.pdf') ? pdf('Recibo', ['Consulta médica']) : picture(file);
  }),

  asMember('GET /beneficiario/app/v1/reembolso-truv/{cartao}/consultar-paciente', (call) => {
    const { titular, numero } = cardOf(call, call.params.cartao, 'RMB-1');
    return titular
      ? { link: `${call.origin}/api/${PARTNER}?paciente=${numero}` }
      : {
          textoExplicativo: 'O reembolso por este canal é pedido pelo titular do plano.',
          message: 'Saiba mais em https://reembolso.example/dependentes ou fale com o titular.',
        };
  }),

  asAnyone(`GET /${PARTNER}`, () =>
    webPage(
      'Reembolso',
      `<main><h1>Peça o seu reembolso</h1><p>Envie a nota fiscal e acompanhe o pagamento.</p>
      <a href="${WHATSAPP}">Falar pelo WhatsApp</a></main>`,
    ),
  ),
];
