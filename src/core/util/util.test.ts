import { existsSync } from 'node:fs';
import { start } from '@/app/start';
import { beneficiario } from '@/core/slices';
import { dispatch } from '@/core/store';
import { phone } from '@/platform/phone';
import { abrirEnderecoNoMapa, callPhone, sendEmail } from './contact';
import { generateAssetsFontCss } from './device';
import { urlServicoExterno } from './externalService';
import {
  defineIconePorArquivo,
  getExtensaoArquivo,
  nomeSemExtensao,
  validarArquivo,
} from './files';
import { genericSearch, groupBy, groupsOf } from './lists';

const opened = () => phone.calls('links.open').map(({ args }) => args[0]);

beforeEach(async () => {
  phone.reset();
  await start().restored;
});

it('fills the address of an external service with encoded values, and signs what is sent', async () => {
  const usuario = { id: 1, nome: 'Ana & Rui', email: 'ana@x.com', cpf: '' };
  dispatch(beneficiario({ usuario, singular: { codigo: '0100', nome: '' } }));
  phone.clock.set('2026-01-05T23:30:00-03:00');
  phone.set({ position: { latitude: -20.5, longitude: -40 } });

  const cases = {
    '?n=[NOME]&n=[NOME]&t=[TELEFONE]&s=[CORVIA]': '?n=Ana%20%26%20Rui&n=Ana%20%26%20Rui&t=&s=0100',
    '[DATA] [HORA] [nome]': '20260106 0230 [nome]',
    // The digest of "ana%40x.com".
    '[md5][EMAIL][/Md5][MD5][/MD5]': '0fdb05eae74f35f104329e14bb81ed3d',
    '[GEOLOCALIZACAO]': '-20.5,-40',
  };
  for (const [template, address] of Object.entries(cases))
    expect(await urlServicoExterno(`https://a.example/${template}`)).toBe(
      `https://a.example/${address}`,
    );

  phone.fail('position.current', 'denied');
  expect(await urlServicoExterno('https://a.example?p=[GEOLOCALIZACAO]')).toBe(
    'https://a.example?p=',
  );

  // As on paper.
  for (const [template, address] of Object.entries({
    ' www.a.example/x?s=[CORVIA]': 'https://www.a.example/x?s=0100',
    'a.example:8443/x': 'https://a.example:8443/x',
    'tel:0800': 'tel:0800',
    'whatsapp://send?text=[CORVIA]': 'whatsapp://send?text=0100',
  }))
    expect(await urlServicoExterno(template)).toBe(address);
});

it('dials, writes and shows the way through the apps of the phone', async () => {
  for (const number of ['(27) 3333-4444', '0800 123 4567', '192', '4004-1234'])
    await callPhone(number);
  await callPhone('27 99999-8888', 'whatsapp://send?phone=55');
  await sendEmail('sac@corvia.com', 'Olá & bem-vindo');
  await abrirEnderecoNoMapa({
    logradouro: 'Rua A',
    numero: 7,
    municipio: { nome: 'Vitória', uf: 'ES' },
    latitude: '',
  });
  expect(opened()).toEqual([
    'tel:02733334444',
    'tel:08001234567',
    'tel:192',
    'tel:40041234',
    'whatsapp://send?phone=5527999998888',
    'mailto:sac@corvia.com?subject=Ol%C3%A1%20%26%20bem-vindo',
    'geo:0,0?q=Rua%20A%207%20Vit%C3%B3ria%2FES',
  ]);
  phone.fail('links.open', 'unavailable');
  expect(await callPhone('192')).toBe(false);
});

it('searches without regard to accents, and sorts short answers only', () => {
  expect(genericSearch(['Zé João', 'joana', 'Ana'], ' JOA')).toEqual(['joana', 'Zé João']);
  expect(genericSearch(['a'], '')).toBeUndefined();
  expect(genericSearch(['a'], '  ')).toEqual([]);
  expect(genericSearch([{ n: 12 }, { n: null }], '2', 'n')).toEqual([{ n: 12 }]);
  const many = Array.from({ length: 16 }, (_, index) => `x${16 - index}`);
  expect(genericSearch(many, 'x')).toEqual(many);
});

it.each([
  ['pediatra', ['Pediatria']],
  ['Ortopedista', ['Ortopedia e Traumatologia']],
  ['Dra. Ana Lima', ['ANA PAULA LIMA']],
  ['pedi', ['Ortopedia e Traumatologia', 'Pediatria']],
  ['Dr.', ['ANA PAULA LIMA', 'Mariana Lima', 'Ortopedia e Traumatologia', 'Pediatria']],
  ['?', []],
  ['ana pediatra', []],
  ['Mariano Lima', []],
])('finds what "%s" means, but only where nothing has the text itself', (text, found) => {
  const names = ['Pediatria', 'Ortopedia e Traumatologia', 'ANA PAULA LIMA', 'Mariana Lima'];
  expect(genericSearch(names, text)).toEqual(found);
});

it('groups in the order of the list, also by keys that are numbers', () => {
  const list = [{ a: 2 }, {}, { a: 1 }, { a: null }, { a: 2 }];
  expect(groupsOf(list, ({ a }) => a)).toEqual([
    [{ a: 2 }, { a: 2 }],
    [{}, { a: null }],
    [{ a: 1 }],
  ]);
  expect(groupBy([{ a: 1 }, {}, { a: 1 }], 'a')).toEqual({
    1: [{ a: 1 }, { a: 1 }],
    undefined: [{}],
  });
});

it('gives web pages a font file that the app has', () => {
  const [, file] =
    /([\w.-]+)"\) format/.exec(generateAssetsFontCss('CorviaSans-2020-Regular')) ?? [];
  expect(existsSync(`fonts/${file}`)).toBe(true);
});

it('knows files by their names', () => {
  const names = ['a.b.pdf', 'a', '.gif'];
  expect(names.map(getExtensaoArquivo)).toEqual(['pdf', '', 'gif']);
  expect(names.map(nomeSemExtensao)).toEqual(['a.b', 'a', '.gif']);
  expect(defineIconePorArquivo('a.PDF')).toBe('doc');
  expect(defineIconePorArquivo('a.PDF', 'text/csv')).toBe('xls');
  const file = { uri: 'x', name: 'a.png' };
  const sizes = [undefined, 2_000_000, 2_000_001];
  expect(sizes.map((size) => validarArquivo({ ...file, size }))).toEqual([true, true, false]);
  expect(validarArquivo({ ...file, name: 'a.JPG' })).toBe(false);
});
