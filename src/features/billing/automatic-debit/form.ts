/*
 * Supplies the account form with its fields and starting values, and turns what was filled in into
 * the request. `valuesOfMember` starts from the member's own name and CPF, `valuesOnFile` from the
 * account already registered; both take the document kind from `emptyValues`. The names of the
 * fields in `camposDebito` are the keys of these values, and `pedidoOf` reads the same keys, so a
 * rename has to reach them all. The record is needed again at the end, for the bank's description
 * and to tell an update from a new request.
 */
import { digitsOf, formataCpfCnpj, removerAcentos, validateCpf } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import type { Usuario } from '@/core/member';
import { among, type Campo } from '@/forms/Form';
import { camposConta, given } from '../debit-account/camposConta';
import { bankOf, documentKindOf, isInForce } from './record';
import {
  type PedidoDebito,
  type RegistroDebito,
  type TipoDocumento,
  TipoSolicitacao,
} from './services';

type ValoresDebito = Omit<
  PedidoDebito,
  'instituicaoDesc' | 'habilitado' | 'documento' | 'tipoSolicitacao'
>;

/**
 * The length is taken after trimming, so blanks around a short name don't help it past five. The
 * pattern sees the name untrimmed and knows neither accents nor apostrophes, which is why
 * `lettersOf` takes both out of a prefilled name.
 */
const holderRule = given((name) => {
  if (name.trim().length < 5) return 'Seu nome deve conter no mínimo 5 caracteres.';
  return /^[A-Za-z ]+$/.test(name) ? undefined : 'Seu nome deve conter apenas letras.';
});

const KINDS = (['CPF', 'CNPJ'] as const).map((kind) => ({ label: kind, value: kind }));

const campoDocumento = <Name extends 'cpf' | 'cnpj'>(name: Name, kind: TipoDocumento) =>
  ({
    type: name,
    field: { name, required: 'whenShown' },
    props: { accessibilityLabel: `Número do ${kind}`, placeholder: `Número do ${kind}` },
    conditionToRender: ({ tipoDocumento }: Partial<ValoresDebito>) => tipoDocumento === kind,
  }) as const;

export function camposDebito({ configuracoes }: RegistroDebito) {
  // Without `configuracoes` the options stay undefined instead of becoming an empty list, and both
  // `among` and the select receive that undefined.
  const dias = configuracoes?.dias?.map((dia) => ({ label: String(dia), value: dia }));
  const instituicoes = configuracoes?.instituicoes?.map(({ codigo, descricao }) => ({
    label: descricao || codigo,
    value: codigo,
  }));

  return [
    {
      type: 'select',
      field: { name: 'instituicao', required: true, validation: among(instituicoes) },
      props: { label: 'Instituição', options: instituicoes },
    },
    {
      type: 'select',
      field: { name: 'dia', required: true, validation: among(dias) },
      props: { label: 'Dia de Débito', options: dias },
    },
    camposConta('Conta corrente'),
    {
      type: 'text',
      field: { name: 'nomeTitular', required: true, validation: holderRule },
      props: { label: 'Nome do titular da conta', maxLength: 127, autoCapitalize: 'words' },
    },
    {
      type: 'radio',
      field: { name: 'tipoDocumento', required: true },
      props: { options: KINDS, position: 'horizontal' },
    },
    campoDocumento('cpf', 'CPF'),
    campoDocumento('cnpj', 'CNPJ'),
  ] as const satisfies Campo[];
}

export const emptyValues = (record: RegistroDebito) => ({ tipoDocumento: documentKindOf(record) });

/** What is said of an account is true of that one alone. The day is a choice of its own. */
export const CONTA = [
  'instituicao',
  'agencia',
  'conta',
  'nomeTitular',
  'tipoDocumento',
  'cpf',
  'cnpj',
] as const;

/** A name that the member has not typed goes without the signs that the form would refuse. */
const lettersOf = (name: Maybe<string>) =>
  removerAcentos(name)
    .replace(/['’]/g, '')
    .replace(/[\s.,&/-]+/g, ' ')
    .trim();

/** The digits stand alone in the form, whatever the register writes between them. */
const numberOf = (onFile: Maybe<string>) => String(onFile ?? '').replace(/[\s./-]+/g, '');

/**
 * The CPF is filled in even when the kind comes out as CNPJ. Its field is then hidden, and `cnpj`
 * starts unset.
 */
export const valuesOfMember = (record: RegistroDebito, usuario: Maybe<Usuario>) => ({
  ...emptyValues(record),
  nomeTitular: lettersOf(usuario?.nome),
  cpf: digitsOf(usuario?.cpf),
});

/** A bank or day that is no longer on offer stays unset, and has to be chosen anew. */
export function valuesOnFile(record: RegistroDebito) {
  const { dados, configuracoes } = record;
  const { tipoDocumento } = emptyValues(record);
  // The computed key puts the one number on file under the field of its kind: 'CNPJ' becomes
  // `cnpj`, and `cpf` is left out.
  return {
    instituicao: bankOf(record)?.codigo,
    dia: configuracoes?.dias?.find((dia) => dia === dados?.dia),
    agencia: numberOf(dados?.agencia),
    conta: numberOf(dados?.conta),
    nomeTitular: lettersOf(dados?.nomeTitular),
    tipoDocumento,
    [tipoDocumento.toLowerCase()]: digitsOf(dados?.documento),
  };
}

export function pedidoOf(values: ValoresDebito, record: RegistroDebito): PedidoDebito {
  const { instituicao, dia, agencia, conta, nomeTitular, tipoDocumento, cpf, cnpj } = values;
  const bank = record.configuracoes?.instituicoes?.find(({ codigo }) => codigo === instituicao);
  // The field of the other kind may hold a number that was begun and given up.
  const hasCnpj = tipoDocumento === 'CNPJ' || cnpj?.length === 14;
  // `documento` follows the chosen kind, while `cpf` and `cnpj` are judged one by one. With CPF
  // chosen, a `cnpj` of 14 characters still goes along, but one abandoned after 6 is dropped.
  return {
    instituicao,
    instituicaoDesc: bank?.descricao ?? '',
    dia,
    agencia,
    conta,
    nomeTitular,
    cpf: validateCpf(cpf) ? cpf : undefined,
    cnpj: (hasCnpj && cnpj) || undefined,
    habilitado: true,
    tipoDocumento,
    documento: formataCpfCnpj(tipoDocumento === 'CPF' ? cpf : cnpj),
    tipoSolicitacao: isInForce(record) ? TipoSolicitacao.ATUALIZACAO : TipoSolicitacao.NOVA,
  };
}
