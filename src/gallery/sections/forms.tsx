/*
 * Puts a broad range of field types into one form and sends its attachments on submit. The field
 * tables are built at module level and joined in EveryField with a photo strip and a choice of
 * upload line. Submitting validates the strip, opens the chosen line and only then hands the files
 * to the upload modal. The modal's callbacks write the outcome into state, which is shown inside
 * the form.
 */
import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FotosAnexo, type FotosAnexoHandle } from '@/forms/attachments/FotosAnexo';
import { ModalUpload, type ModalUploadHandle } from '@/forms/attachments/ModalUpload';
import type { Values } from '@/forms/engine/values';
import { type Campo, Form } from '@/forms/Form';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { LINES, openLine, sendOverLine } from '../uploads';

/**
 * The value is the position in the list, so 'Pequeno' is 0: a real answer that a plain truthiness
 * test would take for none.
 */
const sizes = ['Pequeno', 'Médio', 'Grande'].map((label, value) => ({ label, value }));
/**
 * Values are booleans, so 'Não' answers false, which differs from leaving the question unanswered.
 */
const answers = ['Sim', 'Não'].map((label) => ({ label, value: label === 'Sim' }));

/**
 * Codes are strings because a number would lose the leading zeros of '0034'. The last unit has no
 * `uf`, so code that reads the list must cope without it.
 */
const units = [
  { codigo: '0034', nome: 'Corvia Curitiba', uf: 'PR' },
  { codigo: '0112', nome: 'Corvia Florianópolis', uf: 'SC' },
  { codigo: '0208', nome: 'Corvia Vitória' },
];

/**
 * `satisfies` checks the entries against Campo while `as const` keeps their literal types. A field
 * is given either as a bare name or, when it needs a rule such as `required`, as an object. The
 * row and group entries nest further fields, which have names of their own.
 */
const texts = [
  { type: 'text', field: { name: 'nome', required: true }, props: { label: 'Nome' } },
  {
    type: 'email',
    field: { name: 'email', required: true },
    props: { label: 'E-mail' },
  },
  { type: 'password', field: { name: 'senha', required: true }, props: { label: 'Senha' } },
  { type: 'strong-password', field: 'nova', props: { label: 'Nova senha' } },
  { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF' } },
  { type: 'card', field: 'cartao', props: { label: 'Carteirinha' } },
  { type: 'cnpj', field: 'cnpj', props: { label: 'CNPJ' } },
  { type: 'pis', field: 'pis', props: { label: 'PIS' } },
  { type: 'any-phone', field: 'telefone', props: { label: 'Telefone' } },
  { type: 'mobile-phone', field: 'celular', props: { label: 'Celular' } },
  { type: 'phone', field: 'fixo', props: { label: 'Telefone fixo' } },
  { type: 'protocolo', field: 'protocolo', props: { label: 'Protocolo' } },
  {
    type: 'row',
    field: 'ladoALado',
    columns: [
      { campo: { type: 'cep', field: 'cep', props: { label: 'CEP' } } },
      { campo: { type: 'hour', field: 'hora', props: { label: 'Horário' } } },
    ],
  },
  {
    type: 'group',
    field: 'valores',
    group: {
      campos: [
        { type: 'real', field: 'valor', props: { label: 'Valor' } },
        { type: 'decimal-number', field: 'peso', props: { label: 'Peso' } },
        { type: 'decimal', field: 'altura', props: { label: 'Altura' } },
        { type: 'number', field: 'filhos', props: { label: 'Filhos' } },
      ],
    },
  },
  { type: 'text', field: 'plano', props: { label: 'Plano', disabled: true } },
  { type: 'textarea', field: 'obs', props: { label: 'Observações', maxLength: 500 } },
] as const satisfies Campo[];

/**
 * Several questions share the `sizes` and `answers` options, so changing either list changes all
 * of those fields at once.
 */
const choices = [
  {
    type: 'date',
    field: { name: 'nascimento', required: true },
    props: { label: 'Data de nascimento', futureDate: false },
  },
  {
    type: 'select',
    field: { name: 'tamanho', required: true },
    props: { label: 'Tamanho', options: sizes },
  },
  {
    type: 'search',
    field: 'singular',
    props: {
      label: 'Selecione sua Corvia',
      list: units,
      placeholder: 'Pesquise por nome',
      search: 'nome',
      // Turns a unit into one line of text, for example '0034 - Corvia Curitiba', although the
      // `search` key names only `nome`.
      valueFormat: ({ codigo, nome }) => `${codigo} - ${nome}`,
    },
  },
  { type: 'search-city', field: 'cidade', props: { label: 'Cidade de atendimento' } },
  {
    type: 'radio',
    field: { name: 'fuma', required: true },
    props: { label: 'Você fuma?', options: answers, position: 'horizontal' },
  },
  {
    type: 'radio',
    field: 'porte',
    props: { label: 'Porte', options: sizes, itemType: 'borderButton' },
  },
  {
    type: 'radio-capsule',
    field: { name: 'capsula', required: true },
    props: { label: 'Como foi?', options: sizes },
  },
  {
    type: 'radio-capsule-custom',
    field: { name: 'caixa', required: true },
    props: { label: 'Qual deles?', options: sizes },
  },
  {
    type: 'rating',
    field: { name: 'estrelas', required: true },
    props: { label: 'Avalie o atendimento' },
  },
  { type: 'slider-dor', field: 'dor', props: { label: 'Intensidade da dor' } },
  { type: 'input-array', field: 'alergias', props: { label: 'Alergias' } },
  {
    type: 'checkbox',
    field: { name: 'aceite', required: true },
    props: { label: 'Li e aceito os termos de uso do aplicativo' },
  },
] as const satisfies Campo[];

/**
 * The form starts with `plano` filled in, a field that is disabled and so gets its value from
 * here, and with `linha` set to 'good', so a submit has a line even if nobody picks one.
 */
export function EveryField() {
  // The strip is read through its handle: `send` asks it to validate and takes the files from
  // `listUploadFile`, not from the submitted values.
  const strip = useRef<FotosAnexoHandle>(null);
  const uploader = useRef<ModalUploadHandle<number, object>>(null);
  // An empty string means no outcome yet and renders nothing. An earlier outcome stays visible
  // until a callback replaces it.
  const [result, setResult] = useState('');

  async function send(values: Values) {
    // Stops before a line is opened if the strip rejects its photos or isn't mounted.
    if (!strip.current?.validate()) return;
    // Awaited so that the line is open before the first file goes out through `sendOverLine`.
    await openLine(values.linha);
    // The first callback prints the submitted values as JSON and the second reports that not all
    // attachments were sent. JSON.stringify leaves out keys whose value is undefined, so such
    // fields are absent from the printout.
    await uploader.current?.upload(
      strip.current.listUploadFile,
      () => setResult(JSON.stringify(values, null, 1)),
      () => setResult('Os anexos não foram todos enviados'),
      1,
    );
  }

  return (
    <View style={flex}>
      <Form
        campos={[
          ...texts,
          ...choices,
          {
            type: 'component',
            field: 'anexos',
            props: <FotosAnexo modalInApp ref={strip} showImageButton />,
          },
          {
            type: 'radio',
            field: 'linha',
            props: { label: 'Linha para os anexos', options: LINES, position: 'horizontal' },
          },
        ]}
        fullSize
        initialState={{ plano: 'Corvia Essencial', linha: 'good' }}
        onSubmit={send}
        submitButton={{ label: 'Enviar' }}
      >
        {result ? <Text style={styles.result}>{result}</Text> : null}
      </Form>
      <ModalUpload ref={uploader} uploadFunction={sendOverLine} />
    </View>
  );
}

const styles = StyleSheet.create({
  result: { backgroundColor: colors.lightGray, padding: space.m },
});
