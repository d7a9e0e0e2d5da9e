import { phone, press, renderApp, screen, toasts, waitFor } from '@/testing';
import { type Endereco, EnderecoView, formatTelefone } from '.';
import { shareMessage, streetLine } from './texts';

const endereco: Endereco = {
  logradouro: 'Rua A',
  numero: 100,
  complemento: 'Sala 2',
  bairro: 'Centro',
  municipio: { nome: 'Vila Nova', uf: 'PR' },
  ddd: '41',
  fone1: 33334444,
  fone2: '08007001234',
  dddWhats: '041',
  foneWhats: '999990001',
  email: 'ana@example.com',
  enderecoWeb: 'ana.example',
  latitude: '-25.44',
  longitude: '-49.27',
};

const opened = () => phone.calls('links.open').map(({ args }) => args[0]);

test.each([
  ['33334444', '41', '(41) 3333-4444'],
  [999990001, null, '99999-0001'],
  ['08007001234', '41', '08007001234'],
  [null, null, ''],
])('the phone %s of area %s reads "%s"', (number, ddd, text) => {
  expect(formatTelefone(number, ddd)).toBe(text);
});

test('an address with parts missing has no stray separators', () => {
  const place = { logradouro: 'Rua A', numero: null, complemento: ' ', municipio: { uf: 'PR' } };
  expect(streetLine(place)).toBe('Rua A - PR');
});

test.each([
  [
    true,
    endereco,
    'Rua A, 100 - Sala 2 - Centro\nVila Nova / PR\n\n(41) 3333-4444\n08007001234 - ana@example.com',
  ],
  [
    true,
    { logradouro: 'Rua A', ddd: '41', fone1: '0', fone2: '33335555' },
    'Rua A\n(41) 3333-5555',
  ],
  [
    false,
    { enderecoSimples: 'Rua B, 5', ddd: '41', fone1: '33334444', fone2: '33335555' },
    'Rua B, 5\n\nTelefones: \n33334444\n33335555',
  ],
])('what is shared (street form: %s)', (isStreetForm, place, text) => {
  expect(shareMessage(place, isStreetForm, 'Ana\n')).toBe(
    `Ana\n${text}\n\nEnviado pelo App Corvia`,
  );
});

test('blocks shown together ask the phone once, and tell the distance of places that have one', async () => {
  phone.set({ position: { latitude: -25.43, longitude: -49.27 } });
  await renderApp(
    <>
      <EnderecoView endereco={endereco} tipoEndereco="COMPLETO" />
      <EnderecoView endereco={{ enderecoSimples: 'Aqui', latitude: -25.43, longitude: -49.27 }} />
      <EnderecoView endereco={{ enderecoSimples: 'Sem posição', latitude: '0', longitude: '0' }} />
    </>,
  );
  await screen.findByText('Rua A, 100- Sala 2 - Centro, Vila Nova - PR - 1,11 km');
  expect(screen.getAllByText(/^- .*km$/)).toHaveLength(1);
  expect(phone.calls('position.current')).toHaveLength(1);
});

test('a contact that only a blank or a 0 stands for is none', async () => {
  const none = { fone1: '33334444', fone2: '0', foneWhats: ' ', email: '' };
  await renderApp(<EnderecoView endereco={{ ddd: 27, ...none }} />);
  expect(screen.getAllByRole('button', { name: /^(Ligar|Mensagem|Enviar)/ })).toHaveLength(1);
});

test('each contact opens its app, and says so when it cannot', async () => {
  await renderApp(<EnderecoView endereco={{ ...endereco, homepage: 'javascript:alert(1)' }} />);
  for (const name of [
    'Ligar: (41) 3333-4444',
    'Ligar: 08007001234',
    'Mensagem: (41) 99999-0001',
    'Enviar: E-mail',
    'Acessar: Site',
    'Acessar: Homepage',
  ])
    await press(name);
  expect(opened()).toEqual([
    'tel:04133334444',
    'tel:08007001234',
    'https://wa.me/5541999990001',
    'mailto:ana@example.com',
    'http://ana.example',
    'http://javascript:alert(1)',
  ]);

  phone.fail('links.open', 'unavailable');
  await press('Ligar: 08007001234');
  await press('Acessar: Site');
  await waitFor(() =>
    expect(toasts()).toEqual([
      'Não foi possível ligar para este número.',
      'Desculpe, não foi possível acessar o site.',
    ]),
  );
});
