import { files } from '@/platform/files';
import {
  backend,
  loseAnswer,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  type,
  waitFor,
} from '@/testing';
import { openStep } from './wizard/testWizard';

async function addPhoto() {
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  await screen.findByLabelText(/^Remover foto/);
}

async function openDetail() {
  await renderApp('Autorizacao', { as: 'marina' });
  await press(/900001/);
}

async function sendRequest() {
  const uri = await files.write('temporary', 'guia.jpg', new Uint8Array([1]));
  await openStep('FormConfirmacao', {
    cartao: { numero: '01000000000123458', nome: 'MARINA SOUZA PRADO' },
    solicitante: { conselho: 'CRM', conselhoNumero: '12345', conselhoUf: 'PR', nome: 'ANA LIMA' },
    automatizado: true,
    procedimentos: [{ codigo: '40304361', qtdeSolicitada: 1 }],
    fotos: [{ uri, name: 'guia.jpg', type: 'image/jpeg' }],
  });
  return async () => {
    await press('Confirmo os dados');
    await press('Enviar');
    await press('Confirmar');
  };
}

async function complement(protocol: number) {
  await renderApp('LiberacaoGuia', { as: 'marina' });
  await press(`Protocolo: ${protocol}`);
  await press('Complementar');
}

async function answerQuestion() {
  await complement(5071);
  await press('Responder');
  await type(/^Sua mensagem/, 'Segue o laudo.');
  await addPhoto();
  return async () => {
    await press('Enviar resposta');
    await press('Sim, enviar');
  };
}

/** Each opens its screen, fills it in and gives the press that sends. */
const changes: [
  what: string,
  address: RegExp,
  begin: () => Promise<() => unknown>,
  told: RegExp,
][] = [
  ['a new request', /v2\/solicitacoes$/, sendRequest, /^autorizado$/],
  ['its photo', /v1\/solicitacoes\/\d+$/, sendRequest, /^autorizado$/],
  [
    'a photo that was asked for',
    /v1\/solicitacoes\/74$/,
    async () => {
      await complement(5074);
      await addPhoto();
      return async () => {
        await press('Enviar');
        await press('Confirmar');
      };
    },
    /^Protocolo: 5074$/,
  ],
  ['an answer', /mensagem$/, answerQuestion, /^Mensagem enviada$/],
  ["an answer's photo", /mensagem\/\d+\/foto$/, answerQuestion, /^Mensagem enviada$/],
  [
    'the photo of a pending item',
    /pendencias\/900002\/7$/,
    async () => {
      await renderApp('Autorizacao', { as: 'marina' });
      await press(/5002/);
      await press(/Laudo médico/);
      await addPhoto();
      return async () => {
        await press('ENVIAR');
        await press('Confirmar');
      };
    },
    /^Protocolo: 5002$/,
  ],
  [
    'the photo that makes a pending item',
    /pendencias\/900008$/,
    async () => {
      await renderApp('Autorizacao', { as: 'marina' });
      await press(/5008/);
      await press(/Resultado dos exames/);
      await addPhoto();
      return async () => {
        await press('ENVIAR');
        await press('Confirmar');
      };
    },
    /^As fotos foram enviadas/,
  ],
  [
    'more time',
    /revalidar$/,
    async () => {
      await openDetail();
      return () => press('Alterar validade');
    },
    /foi alterada para/,
  ],
  [
    'a cancellation',
    /cancelar$/,
    async () => {
      await openDetail();
      await press('Cancelar Guia');
      await type('Motivo do cancelamento', 'Desisti');
      return () => press('Sim, Cancelar');
    },
    /^Sua guia foi cancelada\.$/,
  ],
];

beforeEach(() => backend.change(501, { record: { singular: { instrucoesEnvioFoto: '' } } }));

it.each(changes)(
  '%s whose answer is lost was sent once, and is told as sent',
  async (...change) => {
    const [, address, begin, told] = change;
    phone.answer('pickers.choosePhoto', new File(['x'], 'foto.jpg', { type: 'image/jpeg' }));
    const send = await begin();
    loseAnswer(address);
    await send();
    await screen.findByText(told);
    await waitFor(() => expect(toasts()).toEqual([]));
    const sent = backend.log.filter(({ method, path }) => method === 'POST' && address.test(path));
    expect(sent).toHaveLength(1);
  },
);
