import { createRef } from 'react';
import { BASE_URL } from '@/core/config';
import { images } from '@/platform/images';
import {
  act,
  advance,
  back,
  fireEvent,
  open,
  phone,
  press,
  renderApp,
  screen,
  toasts,
  waitFor,
} from '@/testing';
import { Picture } from '@/ui/Picture';
import { FotosAnexo, type FotosAnexoHandle, type FotosAnexoProps } from './FotosAnexo';
import { takePhoto } from './takePhoto';

// As in a real build: the local one has no host of its own.
jest.mock('@/core/config', () => ({
  ...jest.requireActual('@/core/config'),
  BASE_URL: 'https://corvia.example/api',
}));

async function openStrip(props: FotosAnexoProps = {}) {
  const strip = createRef<FotosAnexoHandle>();
  const onChange = jest.fn();
  await renderApp(<FotosAnexo onChange={onChange} ref={strip} {...props} />, {
    as: 'marina',
    routes: ['Perfil'],
  });
  return { strip, onChange, names: () => strip.current?.listUploadFile.map(({ name }) => name) };
}

const picture = (name: string) => new File(['x'], name, { type: 'image/png' });

it('collects photos and documents up to the limit, and lets them go after a question', async () => {
  const sent = { uri: 'file:///guia.jpg', name: 'guia.jpg', type: 'image/jpeg', uploaded: true };
  const { strip, onChange, names } = await openStrip({ max: 3, initialListUpload: [sent] });
  expect(onChange.mock.calls).toEqual([[[sent.uri]]]);

  phone.answer('pickers.choosePhoto', picture('IMG_1.png'));
  await press('ADICIONAR FOTO');
  await press('Escolher foto da galeria');
  await waitFor(() => expect(names()).toEqual(['guia.jpg', 'IMG_1.jpg']));

  const scan = {
    uri: 'content://downloads/9',
    name: 'exame 12.03',
    type: 'application/pdf',
    size: 1,
  };
  phone.answer('pickers.chooseFile', scan);
  await press('ADICIONAR FOTO');
  await press('Anexar arquivo');
  await waitFor(() => expect(names()).toEqual(['guia.jpg', 'IMG_1.jpg', 'exame 12.03.pdf']));

  await press('ADICIONAR FOTO');
  expect(await screen.findByText('Limite máximo de 3 imagens.')).toBeOnTheScreen();
  expect(screen.queryByText('Selecione uma opção')).not.toBeOnTheScreen();

  expect(screen.getAllByLabelText(/^Remover foto/)).toHaveLength(2);
  await press(/^Remover foto/);
  await press('Sim, remover');
  await waitFor(() => expect(names()).toEqual(['guia.jpg', 'IMG_1.jpg']));
  expect(onChange).toHaveBeenLastCalledWith(strip.current?.listUpload);
});

it('asks only once where a photo is to come from, however quickly the button is pressed', async () => {
  await openStrip();
  const button = await screen.findByRole('button', { name: 'ADICIONAR FOTO' });
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await press('Cancelar');
  expect(screen.queryByText('Selecione uma opção')).not.toBeOnTheScreen();
});

it('explains how to take a photo until the member has seen enough of it', async () => {
  const { strip, names } = await openStrip({ type: 'photo', showOrientacoes: true });
  act(() => expect(strip.current?.validate()).toBe(false));
  expect(await screen.findByText('Adicione ao menos uma foto para enviar')).toBeOnTheScreen();

  phone.os = 'ios';
  phone.answer('pickers.takePhoto', picture('a.png'));
  await press('ADICIONAR FOTO');
  expect(screen.queryByText('Anexar arquivo')).not.toBeOnTheScreen();
  expect(screen.queryByText(/^Adicione ao menos/)).not.toBeOnTheScreen();
  await press('Tirar foto');
  expect(await screen.findByText(/Fotografe o documento/)).toBeOnTheScreen();
  expect(phone.calls('pickers.takePhoto')).toEqual([]);
  await press('Não quero mais ver essa mensagem');
  await press('Ok, entendi');
  await waitFor(() => expect(names()).toEqual(['a.jpg']));

  phone.answer('pickers.takePhoto', picture('b.png'));
  await press('ADICIONAR FOTO');
  await press('Tirar foto');
  await waitFor(() => expect(names()).toEqual(['a.jpg', 'b.jpg']));
  expect(strip.current?.validate()).toBe(true);
});

it.each([
  ['an Android phone', 'android', {}],
  ['any phone where the strip asks for it', 'ios', { modalInApp: true }],
] as const)(
  'takes photos inside the app on %s, and hands over only the approved one',
  async (_, os, props) => {
    phone.os = os;
    const { names } = await openStrip(props);
    const resize = jest.spyOn(images, 'resize').mockClear();
    await press('ADICIONAR FOTO');
    await press('Tirar foto');
    await advance(1000);
    await press('Tirar foto');
    await press('CANCELAR');
    await press('Tirar foto');
    await press('CONFIRMAR');
    await waitFor(() => expect(names()).toEqual(['foto.jpg']));
    expect(resize.mock.calls).toEqual([
      [expect.anything(), { size: 1000, quality: 0.9, rotation: 0 }],
    ]);

    await press('ADICIONAR FOTO');
    await press('Tirar foto');
    await press('Tirar foto');
    await back();
    await waitFor(() => expect(screen.queryByText('CONFIRMAR')).not.toBeOnTheScreen());

    phone.answer('camera.open', false);
    await press('ADICIONAR FOTO');
    await press('Tirar foto');
    await waitFor(() => expect(toasts()).toEqual(['Não encontramos a câmera deste aparelho.']));
    expect(names()).toHaveLength(1);
  },
);

it('turns the camera to who holds it, and back where the phone has no such one', async () => {
  const { names } = await openStrip();
  await press('ADICIONAR FOTO');
  await press('Tirar foto');
  await advance(1000);
  await press('Virar câmera');
  await press('Tirar foto');
  expect(screen.queryByLabelText('Virar câmera')).not.toBeOnTheScreen();
  await press('CONFIRMAR');
  await waitFor(() => expect(names()).toEqual(['foto.jpg']));

  phone.answer('camera.open', (facing: string) => facing === 'back');
  await press('ADICIONAR FOTO');
  await press('Tirar foto');
  await press('Virar câmera');
  expect(toasts()).toEqual(['Este aparelho tem uma câmera só.']);
  expect(phone.calls('camera.open').map(({ args }) => args[0])).toEqual([
    ...['back', 'front'],
    ...['back', 'front', 'back'],
  ]);
  await back();
});

it('leads an iPhone to its settings once the camera is refused', async () => {
  phone.os = 'ios';
  phone.set({ permissions: { camera: 'blocked' } });
  const { names } = await openStrip();
  await press('ADICIONAR FOTO');
  await press('Tirar foto');
  await press('Permitir acesso à câmera');
  expect(phone.calls('links.openSettings')).toHaveLength(1);
  await press('Fechar');
  await waitFor(() => expect(screen.queryByText(/^Sua permissão/)).not.toBeOnTheScreen());
  expect(names()).toEqual([]);
});

it('keeps a camera to the form that asked for it, and a late photo out of the next one', async () => {
  const { names } = await openStrip();
  const openCamera = async () => {
    await press('ADICIONAR FOTO');
    await press('Tirar foto');
    await advance(1000);
  };
  await openCamera();
  phone.hang('camera.take');
  await press('Tirar foto');
  await back();
  await waitFor(() => expect(screen.queryByLabelText('Tirar foto')).not.toBeOnTheScreen());
  await act(async () => phone.release('camera.take', { uri: 'blob:1#antiga.jpg' }));

  await openCamera();
  expect(screen.getByLabelText('Tirar foto')).toBeOnTheScreen();

  // Such as the page of a tapped notification.
  await open('Perfil');
  await waitFor(() => expect(screen.queryByLabelText('Tirar foto')).not.toBeOnTheScreen());
  await back();
  await press('Tirar foto');
  await press('CONFIRMAR');
  await waitFor(() => expect(names()).toEqual(['foto.jpg']));

  // A photo that nobody has approved isn't offered to the form on that page.
  await openCamera();
  await press('Tirar foto');
  await screen.findByText('CONFIRMAR');
  await open('Perfil');
  await act(async () => void takePhoto());
  expect(await screen.findByLabelText('Tirar foto')).toBeOnTheScreen();
  await back();
});

it('stops waiting for a picture that does not come', async () => {
  await openStrip({ initial: [`${BASE_URL}/x/arquivo?file=guia.jpg`] });
  const hidden = { includeHiddenElements: true };
  expect(screen.getByLabelText('Carregando', hidden)).toBeTruthy();

  fireEvent(screen.UNSAFE_getByType(Picture), 'error');
  expect(screen.queryByLabelText('Carregando', hidden)).toBeNull();
  expect(screen.getByLabelText('Foto indisponível')).toBeTruthy();
});

it('opens the documents of the back end with the token, those of others without', async () => {
  const own = `${BASE_URL}/x/arquivo?file=exames/laudo final.pdf&v=2`;
  const foreign = 'https://outro.example/x?file=..%2Fsegredo.pdf';
  await openStrip({ initial: [own, foreign, `${BASE_URL}/sem-nome.pdf`] });
  const download = jest.fn().mockResolvedValueOnce({ status: 200, uri: 'blob:1#laudo.pdf' });
  download.mockResolvedValueOnce({ status: 404 });
  phone.answer('files.download', download);

  await press('Documento laudo final.pdf');
  await waitFor(() => expect(phone.calls('files.open')).toHaveLength(1));
  await press('Documento segredo.pdf');
  expect(await screen.findByText(/Não foi possível abrir o documento/)).toBeOnTheScreen();
  await press('Documento anexado');

  const Authorization = expect.stringMatching(/^Bearer /);
  expect(download.mock.calls).toEqual([
    [own, 'temporary', 'laudo final.pdf', { Authorization }],
    [foreign, 'temporary', 'segredo.pdf', {}],
  ]);
  expect(phone.calls('files.open')).toHaveLength(1);
});
