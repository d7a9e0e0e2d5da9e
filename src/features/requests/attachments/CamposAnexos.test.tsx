import { act, advance, back, phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { CamposAnexos } from './CamposAnexos';
import type { DocumentoComFotos } from './documentos';

const RG = { id: 1, descricao: 'Identidade' };
const CNH = { id: 2, descricao: 'Habilitação' };
const ANEXOS = [
  { descricao: 'Nome', documentos: [RG, CNH] },
  { descricao: 'Nascimento', documentos: [RG] },
];

async function openFields(showDocumentoList: boolean) {
  let held: DocumentoComFotos[] = [];
  const hold = (documentos: DocumentoComFotos[]) => {
    held = documentos;
  };
  phone.answer('alerts.choose', 1);
  await renderApp(
    <CamposAnexos
      anexos={ANEXOS}
      onChangeDocumentos={hold}
      showDocumentoList={showDocumentoList}
    />,
  );
  return (counts: number[][]) =>
    waitFor(() => expect(held.map(({ id, fotos }) => [id, fotos.length])).toEqual(counts));
}

it('shares a document among its fields, and drops its photos for another kind', async () => {
  const holds = await openFields(true);
  await press(/^IDENTIDADE ou HABILITAÇÃO/);
  await press('Identidade');
  await holds([[1, 1]]);
  expect(screen.getAllByLabelText(/, foto anexada$/)).toHaveLength(2);

  await press(/^IDENTIDADE ou HABILITAÇÃO/);
  await press('Adicionar outra foto');
  await holds([[1, 2]]);
  await press('Enviar outro tipo de documento');
  await press('Ok');
  await holds([]);
  await advance(500);
  await press('Habilitação');
  await holds([[2, 1]]);
});

it('goes straight to the gallery without the list, and forgets a document with its last photo', async () => {
  const holds = await openFields(false);
  phone.fail('pickers.choosePhoto', 'denied', undefined, 1);
  await press(/^IDENTIDADE,/);
  await holds([]);
  await press(/^IDENTIDADE,/);
  await holds([[1, 1]]);

  await press(/^IDENTIDADE,/);
  await press(/^Remover foto/);
  await press('Sim, remover');
  await holds([]);
  await waitFor(() => expect(screen.queryByText('Adicionar outra foto')).toBeNull());
});

it('steps aside on an iPhone for the camera of the app, which opens where the phone’s is refused', async () => {
  phone.os = 'ios';
  phone.set({ permissions: { camera: 'blocked' } });
  const holds = await openFields(true);
  phone.answer('alerts.choose', 0);
  await press(/^IDENTIDADE ou HABILITAÇÃO/);
  await press('Identidade');
  await screen.findByText('Permitir acesso à câmera');
  expect(screen.queryByText('Habilitação')).toBeNull();

  await press('Fechar');
  phone.answer('alerts.choose', 1);
  await press('Habilitação');
  await holds([[2, 1]]);
  expect(screen.queryByText('Identidade')).toBeNull();

  await press(/^IDENTIDADE ou HABILITAÇÃO/);
  await press('Adicionar outra foto');
  await holds([[2, 2]]);
  await screen.findByText('Adicionar outra foto');
});

it('opens no sheet on an iPhone for a photo that comes once it was given up', async () => {
  phone.os = 'ios';
  const holds = await openFields(true);
  phone.hang('pickers.choosePhoto');
  await press(/^IDENTIDADE ou HABILITAÇÃO/);
  await press('Identidade');
  await waitFor(() => expect(phone.calls('pickers.choosePhoto')).toHaveLength(1));
  await back();
  await advance(15_000);
  expect(toasts()).toContain('O arquivo não chegou. Tente anexá-lo novamente.');
  await act(async () => phone.release('pickers.choosePhoto'));
  await advance(1000);
  expect(screen.queryByText('Habilitação')).toBeNull();
  await holds([]);
});
