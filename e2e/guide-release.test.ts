import assert from 'node:assert/strict';
import { authorize } from '../backend/areas/guideSending';
import { guidesOf } from '../backend/guides';
import {
  addPhoto,
  complement,
  confirmAndSend,
  holdGuide,
  openRequests,
  photographGuide,
  reachConfirmationByPhoto,
  reachGuideReading,
} from './guideSteps';
import { journey } from './journey';
import type { Journey } from './member';

const MARINA = { as: 'marina' };
const CARD = '01000000000123458';
const BLOOD = { codigo: '40304361', descricao: 'HEMOGRAMA', tabela: '22', qtdeSolicitada: 1 };

/** What the cooperative has of Marina's guides, the newest first. */
function guides({ backend: { world } }: Journey) {
  const member = world.member(501);
  assert(member);
  return guidesOf({ world, member }, CARD);
}

const withProtocol = (member: Journey, protocol: string) =>
  guides(member).find(({ solicitacao }) => solicitacao?.protocolo === protocol);

/** Cuts the line at those of the calls to the address: before they arrive, or before their answer. */
function drop({ page }: Journey, address: RegExp, when: Record<number, 'call' | 'answer'>) {
  let calls = 0;
  return page.route(address, async (route) => {
    const lost = when[++calls];
    if (!lost) return route.continue();
    if (lost === 'answer') await route.fetch();
    await route.abort();
  });
}

async function doubleTap({ page }: Journey, name: string) {
  await page.getByRole('button', { name }).dblclick({ delay: 40 });
}

async function leaveFailure({ press, sees }: Journey) {
  await sees('Oops');
  await press('Voltar');
}

journey(
  'a guide is read from its photo and authorized at once',
  async (member) => {
    const { backend, press, sees } = member;
    const before = guides(member).length;
    holdGuide(member);
    await reachGuideReading(member);
    await photographGuide(member);
    await press('Próximo');
    await sees(/HEMOGRAMA/i);
    // One step, and not two.
    await doubleTap(member, 'Próximo');
    await sees('Pedido médico');
    await press('Próximo');
    await confirmAndSend(member);

    await sees('autorizado');
    const { autorizacao, solicitacao } = guides(member)[0] ?? {};
    await sees(autorizacao?.autorizacao ?? 'its number');
    assert.equal(guides(member).length, before + 1);
    assert.equal(solicitacao?.fotos.length, 1);
    // The photo travelled to be read, and never again.
    assert.equal(backend.log.filter(({ body }) => Array.isArray(body)).length, 1);

    await press('Ver detalhes');
    await sees(/HEMOGRAMA/i);
    await press('Voltar');
    await sees(`Protocolo: ${solicitacao?.protocolo}`);
  },
  MARINA,
);

journey(
  'a guide sent by photo over a line that drops twice becomes one request, and is authorized',
  async (member) => {
    const { backend, press, sees } = member;
    const before = guides(member).length;
    holdGuide(member);
    await reachConfirmationByPhoto(member);

    await drop(member, /v2\/solicitacoes$/, { 1: 'answer' });
    await drop(member, /v1\/solicitacoes\/\d+$/, { 1: 'call' });
    await confirmAndSend(member);
    await leaveFailure(member);
    await sees(/^O envio não foi concluído/);
    await press('Enviar');
    await sees('Recebemos sua solicitação que será tratada em breve!');
    await press('Fechar');

    const [guide] = guides(member);
    assert.equal(guides(member).length, before + 1);
    assert.equal(guide?.solicitacao?.fotos.length, 1);
    await sees(`Protocolo: ${guide.solicitacao.protocolo}`);

    authorize(guide, { cartaoBeneficiario: CARD, procedimentos: [BLOOD] }, backend.world);
    await press('Voltar');
    await openRequests(member);
    await sees(`Autorização: ${guide.autorizacao?.autorizacao}`);
  },
  MARINA,
);

journey(
  'the photos that a request waits for arrive once each over a line that drops twice',
  async (member) => {
    const { press, sees } = member;
    holdGuide(member);
    await complement(member, '5074');
    for (const _ of [1, 2, 3]) await addPhoto(member);

    await drop(member, /v1\/solicitacoes\/74$/, { 2: 'call', 4: 'call' });
    for (const soFar of [/Já recebemos 1 anexo\./, /Já recebemos 2 anexos\./]) {
      await press('Enviar');
      await press('Confirmar');
      await leaveFailure(member);
      await sees(soFar);
      assert.equal(withProtocol(member, '5074')?.solicitacao?.situacao, 'PENDENTE_ENVIO_FOTO');
    }
    await press('Enviar');
    await press('Confirmar');
    await sees('Sua complementação foi enviada com sucesso!');
    await press('Ok');
    await sees('Solicitar nova liberação');

    const { fotos = [], situacao } = withProtocol(member, '5074')?.solicitacao ?? {};
    const names = fotos.map((path) => /\w+(?=\.\w+$)/.exec(path)?.[0]);
    assert.deepEqual(names, ['guia', 'foto_0', 'foto_1', 'foto_2']);
    assert.equal(situacao, 'PENDENTE');
  },
  MARINA,
);

journey(
  'a question is answered with one message and its photo over a line that drops twice',
  async (member) => {
    const { press, sees, type } = member;
    holdGuide(member);
    await complement(member, '5071');
    await press('Responder');
    await type('Sua mensagem de resposta ao solicitante', 'Segue o laudo.');
    await addPhoto(member);

    await drop(member, /solicitacoes\/mensagem$/, { 1: 'answer' });
    await drop(member, /mensagem\/\d+\/foto$/, { 1: 'call' });
    for (const isDropped of [true, false]) {
      await press('Enviar resposta');
      await press('Sim, enviar');
      await (isDropped ? leaveFailure(member) : sees('Mensagem enviada'));
    }
    await press('Fechar');
    await sees('Solicitar nova liberação');

    const { mensagens = [], solicitacao } = withProtocol(member, '5071') ?? {};
    const answers = mensagens.slice(3).map(({ mensagem, anexos }) => [mensagem, anexos.length]);
    assert.deepEqual(answers, [['Segue o laudo.', 1]]);
    assert.equal(solicitacao?.situacao, 'EM_ANDAMENTO');
  },
  MARINA,
);
