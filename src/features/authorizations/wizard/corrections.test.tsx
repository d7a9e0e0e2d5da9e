import { back, currentRoute, isAt, phone, press, screen, type, waitFor } from '@/testing';
import { guideUnits } from '../../../../backend/seeds/guideUnits';
import { draft, openStep } from './testWizard';

const [, unit] = guideUnits;
const BLOOD = { codigo: '40304361', descricao: 'HEMOGRAMA', qtdeSolicitada: 1 };
const INDICATION = /^CID ou Indicação/;
const CORRECTED = {
  solicitante: { conselho: 'CRO', conselhoNumero: '77777', conselhoUf: 'SC', nome: 'Bia Nunes' },
  indicacaoClinica: 'G44',
  fotos: [{ name: 'a.jpg' }, { name: 'b.jpg' }],
};

const textIn = (label: string | RegExp) => screen.getByLabelText(label).props.value;
const photos = () => screen.queryAllByLabelText(/^Foto anexada/);

async function addPhoto(name: string) {
  phone.answer('pickers.choosePhoto', new File(['x'], name, { type: 'image/jpeg' }));
  const before = photos().length;
  await press('Anexar foto');
  await press('Escolher foto da galeria');
  await waitFor(() => expect(photos()).toHaveLength(before + 1));
}

async function nameDentist(button: string) {
  await press(button);
  await press('Confirmar');
}

it('has what was corrected from the summary on every step beneath, and changes none of it', async () => {
  await openStep('FormDadosProfissional', {
    cartao: { numero: '01000000000123458', nome: 'MARINA' },
    singular: unit,
    automatizado: true,
    solicitante: { conselho: 'CRO', conselhoNumero: '12345', conselhoUf: 'SC', nome: 'Ivo' },
    procedimentos: [BLOOD],
  });
  await nameDentist('Próximo');
  await type(INDICATION, 'G43');
  await press('Próximo');
  await addPhoto('a.jpg');
  await press('Próximo');
  await isAt('FormConfirmacao');

  await press('Dados do profissional solicitante');
  await type('Número no conselho', '77777');
  await press('Salvar');
  // The former name belongs to the former number.
  expect((await screen.findByLabelText('Nome do solicitante')).props.value).toBe('');
  await type('Nome do solicitante', 'Bia Nunes');
  await press('Confirmar');
  await press('Dados do procedimento');
  await type(INDICATION, 'G44');
  await press('Salvar');
  await press('1 fotos anexadas');
  await addPhoto('b.jpg');
  await press('Salvar');
  await screen.findByText('2 fotos anexadas');
  expect(draft()).toMatchObject(CORRECTED);

  await back();
  expect([currentRoute().name, photos().length]).toEqual(['FormAnexos', 2]);
  await back();
  expect([currentRoute().name, textIn(INDICATION)]).toEqual(['FormProcedimentos', 'G44']);
  await back();
  expect(textIn('Número no conselho')).toBe('77777');

  await nameDentist('Próximo');
  for (const step of ['FormProcedimentos', 'FormAnexos']) {
    await isAt(step);
    await press('Próximo');
  }
  await isAt('FormConfirmacao');
  expect(draft()).toMatchObject(CORRECTED);
});

it('forgets what a reopened step has changed when that is left unsaved', async () => {
  await openStep('FormProcedimentos', {
    singular: unit,
    automatizado: true,
    procedimentos: [BLOOD],
    indicacaoClinica: 'G43',
    fotos: [{ uri: 'file:///a.jpg', name: 'a.jpg', type: 'image/jpeg' }],
  });
  await press('Próximo');
  await press('Próximo');
  await press('Dados do procedimento');
  await type(INDICATION, 'G44');
  await back();
  await isAt('FormConfirmacao');
  expect(draft().indicacaoClinica).toBe('G43');
  await press('Dados do procedimento');
  expect(textIn(INDICATION)).toBe('G43');
});
