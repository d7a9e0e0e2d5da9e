import { back, open, phone, press, renderApp, screen, waitFor } from '@/testing';
import { CameraDocumento } from './CameraDocumento';

const photo = { uri: 'file:///foto.jpg', name: 'foto.jpg', type: 'image/jpeg' };
const argumentsOf = (call: string) => phone.calls(call).at(-1)?.args;
const shutter = () => screen.getByLabelText('Tirar foto');

it.each([
  ['upright', { width: 3000, height: 4000 }, { x: 0, y: 875, width: 3000, height: 2250 }],
  ['lying', { width: 1280, height: 720 }, { x: 160, y: 0, width: 960, height: 720 }],
])('cuts out of an %s photo what the window showed', async (_, size, expected) => {
  const onPicture = jest.fn();
  phone.answer('camera.take', { ...photo, ...size });
  phone.answer('images.crop', { ...photo, uri: 'file:///corte.jpg' });
  phone.answer('images.resize', { ...photo, uri: 'file:///pronta.jpg' });
  await renderApp(<CameraDocumento onPicture={onPicture} />);
  await waitFor(() => expect(shutter()).toBeEnabled());

  await press('Tirar foto');
  await waitFor(() => expect(onPicture).toHaveBeenCalledWith('file:///pronta.jpg'));
  expect(argumentsOf('images.crop')).toEqual([photo.uri, expected, 1]);
  expect(shutter()).toBeDisabled();
});

it('is there for another shot when the photo could not be cut', async () => {
  const onPicture = jest.fn();
  phone.answer('camera.take', { ...photo, width: 900, height: 1200 });
  phone.fail('images.crop', 'failed');
  await renderApp(<CameraDocumento onPicture={onPicture} />);
  await waitFor(() => expect(shutter()).toBeEnabled());

  await press('Tirar foto');
  await waitFor(() => expect(phone.calls('images.crop')).toHaveLength(1));
  await waitFor(() => expect(shutter()).toBeEnabled());
  expect(onPicture).not.toHaveBeenCalled();
});

it('opens its camera anew after another screen, which may have had one', async () => {
  const opened = () => phone.calls('camera.open').length;
  await renderApp(<CameraDocumento onPicture={() => {}} />, { routes: ['Perfil'] });
  await waitFor(() => expect(shutter()).toBeEnabled());
  expect(opened()).toBe(1);
  await open('Perfil');
  await back();
  await waitFor(() => expect(opened()).toBe(2));
});
