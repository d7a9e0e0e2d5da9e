import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { backend, holdAnswers, press, renderApp, screen, toasts, type, waitFor } from '@/testing';
import { BASE_AUTHORITIES } from '../../../../backend/accounts';
import { FormAlteracaoCadastral } from './FormAlteracaoCadastral';
import type { DadosCadastro } from './records';

const CEP = '/beneficiario/app/v1/cep/correios/{cep}';

const home = {
  id: 7,
  cep: '29101-111',
  endereco: 'RUA DAS FLORES',
  numero: '10',
  municipio: 'VILA VELHA',
  estado: 'ES',
};
const celular = '+55 27 99999-1111';
const holder = { titular: true, enderecos: [home] };

async function show(item: DadosCadastro) {
  const onSubmit = jest.fn();
  await renderApp(<FormAlteracaoCadastral item={item} onSubmit={onSubmit} submitButton />, {
    as: 'marina',
  });
  return async () => {
    await press('Solicitar alteração');
    return onSubmit.mock.lastCall?.[0];
  };
}

const isEditable = (label: string) => screen.getByLabelText(label).props.editable;
const lookups = () => backend.log.filter(({ path }) => path.includes('/cep/')).length;

it("shows and hands over what the record has keys for, and no dependant's address", async () => {
  const submit = await show({
    numero: '1',
    titular: false,
    nome: 'JOÃO',
    nomeEditavel: false,
    nascimento: '19850201',
    email: null,
    celular: '(11) 98765-4321',
    enderecos: [{ id: 7, cep: '291' }],
    situacao: 1,
  });
  expect(await screen.findByText('01/02/1985')).toBeTruthy();
  expect(screen.queryByText(/^(CPF|CEP)$/)).toBeNull();
  expect(await submit()).toEqual({
    desbloqueioCartao: false,
    enderecos: [expect.objectContaining({ id: 7, cep: '291', bairro: '' })],
    numero: '1',
    titular: false,
    nome: 'JOÃO',
    nascimento: '1985-02-01',
    email: '',
    celular: '11987654321',
  });
});

it.each([
  ['Nome do beneficiário', 'JOÃO', 'Remova acentos.'],
  ['RG', '12-3', 'Informe apenas números e letras (sem hífen).'],
  ['Email', 'joão@example.com', 'Remova acentos.'],
  ['Email', 'joao@', 'Email inválido.'],
  ['Celular', '', 'Campo obrigatório'],
  ['Celular', '279999888', 'Número inválido!'],
  ['PIS', '11111111111', 'PIS inválido!'],
  ['CEP', '291', 'CEP inválido'],
])('refuses as %s what was entered: "%s"', async (field, text, message) => {
  const contact = { email: 'joao@example.com', celular: '27999991111' };
  const person = { nome: 'JOAO', rg: '123', pis: '', ...contact };
  const submit = await show({ ...holder, ...person });
  await type(field, text);
  expect(await submit()).toBeUndefined();
  expect(screen.getByText(message)).toBeTruthy();
});

it('lets what is on file stand beside a change of something else', async () => {
  const zeros = '00000000000';
  const names = { nome: "ANA SANT'ANA", nomeMae: 'INÊS', rg: '12-3', email: 'inês@example' };
  const onFile = { ...names, cpf: zeros, pis: zeros };
  const enderecos = [
    { celular, telefone: '() -' },
    // A register that writes numbers has dropped the first zero, and knows no house number.
    { id: 8, cep: '1310100', numero: 0, telefone: '3333-4444' },
    { id: 9, numero: '' },
  ].map((address) => ({ ...home, ...address, editavel: true }));
  const phone = { celular: '(27) 9999-8888' };
  const record = { ...holder, ...onFile, ...phone, nascimento: 19850201, enderecos };
  const submit = await show({ ...record, editavel: true });
  await type('Nome da mãe', 'INES');
  expect(screen.getByDisplayValue('(27) 9 9999-1111')).toBeVisible();
  expect(await submit()).toMatchObject({
    ...onFile,
    nomeMae: 'INES',
    nascimento: '1985-02-01',
    celular: '2799998888',
    enderecos: [
      { celular: '5527999991111', telefone: '' },
      { cep: '1310100', numero: 0, telefone: '33334444' },
      { numero: '' },
    ],
  });
});

it.each([
  [undefined, {}, [true, true, true]],
  [false, { editavel: true }, [false, false, false]],
  [true, {}, [false, false, false]],
  [true, { editavel: null }, [true, true, false]],
  [true, { editavel: true, cep: '29260-000' }, [true, true, true]],
])(
  'of a record editable %p and address %j, opens mobile, code and street: %j',
  async (editavel, own, open) => {
    await show({ titular: true, editavel, enderecos: [{ ...home, celular, ...own }] });
    expect(['Celular', 'CEP', 'Endereço'].map(isEditable)).toEqual(open);
  },
);

it('checks the addresses of a correction, and none that the member cannot mend', async () => {
  const correct = await show({ enderecos: [{ ...home, numero: '' }] });
  await type('Telefone Fixo', '1');
  expect(await correct()).toBeUndefined();
  expect(screen.getByText('Campo obrigatório')).toBeTruthy();
  expect(screen.getByText('Número inválido!')).toBeTruthy();
});

it('lets a change through beside an address that only the cooperative can mend', async () => {
  const submit = await show({ titular: true, editavel: false, enderecos: [{ id: 7, cep: '291' }] });
  expect(await submit()).toMatchObject({ enderecos: [{ id: 7, cep: '291' }] });
});

it('fills the address from a new postal code, at the second try if need be', async () => {
  backend.answer({ method: 'GET', path: CEP, drop: true });
  const submit = await show(holder);
  await type('CEP', '2910111');
  await type('CEP', '29101111');
  expect(lookups()).toBe(0);

  await type('CEP', '29055100');
  await waitFor(() => expect(toasts()).toEqual(['Não foi possível buscar endereço do CEP']));
  await type('CEP', '2905510');
  await type('CEP', '29055100');
  await screen.findByDisplayValue('Avenida Beira-Mar');
  expect(isEditable('Endereço')).toBe(false);
  expect(await submit()).toBeUndefined();
  await type('Nº', '12.345');
  expect(await submit()).toBeUndefined();
  await type('Nº', '5');
  expect((await submit()).enderecos).toMatchObject([
    { id: 7, cep: '29055100', numero: '5', municipio: 'Vitória', codigoIbge: '3205309' },
  ]);
});

it('never pairs a postal code with the street of another', async () => {
  const submit = await show(holder);
  const release = holdAnswers(/29055100/);
  await type('CEP', '29055100');
  expect(await submit()).toBeUndefined();
  await type('CEP', '29260000');
  await screen.findByDisplayValue('Domingos Martins');
  await release();
  expect(screen.queryByDisplayValue('Avenida Beira-Mar')).toBeNull();
  expect(isEditable('Endereço')).toBe(true);
});

it("offers the streets of a whole city's postal code, whose codes count for no other", async () => {
  backend.change(501, { authorities: [...BASE_AUTHORITIES, F.FUNC_CEP_GENERICO] });
  const submit = await show(holder);
  await type('CEP', '29260000');
  await press('Selecionar');
  await type('Nº', '5');
  expect((await submit()).enderecos).toMatchObject([
    { endereco: 'Rua das Hortênsias', codigoEndereco: '11', bairro: 'Centro' },
  ]);

  await type('CEP', '29055100');
  await screen.findByDisplayValue('Avenida Beira-Mar');
  await type('Nº', '5');
  expect((await submit()).enderecos).toMatchObject([{ cep: '29055100', codigoEndereco: '' }]);
});
