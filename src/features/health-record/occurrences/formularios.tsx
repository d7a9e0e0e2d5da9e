import type { AtributoOcorrencia, RegistroTimeline } from '@/features/timeline';
import { type FormularioTimeline, timelineFieldBuilders } from '@/features/timeline/components';
import { type Campo, REQUIRED, type Rule } from '@/forms/Form';
import { yearsAhead } from '@/forms/yearsAhead';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import {
  categoriasAlergia,
  criseDeDorOptions,
  getAlergiasPorTipo,
  getNomeAlergia,
  malEstarOptions,
  type Opcao,
  OUTRO,
} from '../profile/options';
import {
  perguntasQueda,
  tiposAcaoTomada,
  tiposEventoQueda,
  tiposLesao,
  tiposLocalLesaoFerimento,
  tiposLocalLesaoFratura,
  tiposLocalQueda,
} from './quedas';

export interface FormularioOcorrencia extends FormularioTimeline {
  /** The answers that a new one begins with. */
  start?: Record<string, unknown>;
}

const { data, dataHora, texto, descricao } = timelineFieldBuilders;

const YEARS = 3;

/** What has happened: nobody can tell of tomorrow. */
const past = () => ({ minDate: yearsAhead(-YEARS), futureDate: false });

/** What may be planned. */
const planned = () => ({ minDate: yearsAhead(-YEARS), maxDate: yearsAhead(YEARS) });

const ARROW = InputIconCustomElement(
  { name: 'arrow-down', size: 10 },
  { backgroundColor: 'transparent' },
);

/** Says in words of its own what is missing. */
const needed =
  (message: string): Rule =>
  (value) =>
    String(value ?? '').trim() ? undefined : message;

/** The scale begins at 0, which is no pain. */
const felt: Rule = (level) => (level >= 1 ? undefined : REQUIRED);

const choice = (name: string, label: string, options: Opcao[], missing?: string) =>
  ({
    type: 'select',
    field: { name, required: true, ...(missing && { validation: needed(missing) }) },
    props: { label, options, right: ARROW },
  }) as const satisfies Campo;

/** One list of allergies for each category, under the same name. */
function alergias(stored?: RegistroTimeline) {
  const camposAtributo = stored?.camposAtributo;
  const valor = String(stored?.valor ?? '');
  return categoriasAlergia.map(({ value: categoria }): Campo => {
    const options = getAlergiasPorTipo(categoria);
    // An older record may hold an allergy of another category.
    const label = getNomeAlergia(valor);
    const isStray =
      camposAtributo?.categoriaAlergia === categoria &&
      label !== '' &&
      options.every(({ value }) => value !== valor);
    return {
      ...choice('valor', 'Alergia', isStray ? [{ label, value: valor }, ...options] : options),
      field: {
        name: 'valor',
        required: 'whenShown',
        validation: needed('Selecione uma alergia'),
      },
      conditionToRender: ({ categoriaAlergia }) => categoriaAlergia === categoria,
    };
  });
}

const localLesao = (tipo: string, pergunta: string, options: Opcao[]): Campo => ({
  ...choice('localLesao', pergunta, options),
  field: { name: 'localLesao', required: 'whenShown' },
  conditionToRender: ({ tipoLesao }) => tipoLesao === tipo,
});

/** The form of each kind of occurrence, for a new one or for the one given. */
export const ocorrenciaForms: Record<
  AtributoOcorrencia,
  (ocorrencia?: RegistroTimeline) => FormularioOcorrencia
> = {
  crise_alergica: (ocorrencia) => ({
    title: 'Cadastre quando você teve uma crise alérgica.',
    fields: [
      dataHora(past()),
      {
        ...choice('categoriaAlergia', 'Categoria', categoriasAlergia),
        clears: ['valor', 'descricaoAlergia'],
      },
      ...alergias(ocorrencia),
      {
        ...descricao({ name: 'descricaoAlergia' }),
        conditionToRender: ({ valor }) => valor === OUTRO,
      },
    ],
  }),

  consulta_eletiva: () => ({
    title: 'Cadastre quando você teve/terá uma consulta eletiva.',
    fields: [dataHora(planned()), texto(), descricao()],
  }),

  mal_estar: () => ({
    title: 'Cadastre quando você teve um mal-estar.',
    fields: [
      dataHora(past()),
      choice('valor', 'Tipo', malEstarOptions, 'Selecione um tipo'),
      {
        ...texto(
          {
            name: 'descricaoOutro',
            required: 'whenShown',
            validation: needed('Descreva o motivo'),
          },
          { label: 'Motivo' },
        ),
        conditionToRender: ({ valor }) => valor === 'OUTRO',
      },
      descricao({ name: 'acoesTomadas' }, { label: 'Ações tomadas' }),
    ],
  }),

  consulta_pronto_socorro: () => ({
    title: 'Cadastre quando você deu entrada em uma consulta de pronto socorro.',
    fields: [dataHora(past()), texto({}, { label: 'Local' }), descricao({}, { label: 'Motivo' })],
  }),

  queda: () => ({
    title: 'Cadastre quando você teve uma queda.',
    fields: [
      dataHora(past()),
      choice('valor', perguntasQueda.valor, tiposEventoQueda),
      choice('localQueda', perguntasQueda.localQueda, tiposLocalQueda),
      choice('acaoTomada', perguntasQueda.acaoTomada, tiposAcaoTomada),
      {
        ...choice('tipoLesao', perguntasQueda.tipoLesao, tiposLesao),
        clears: ['localLesao', 'descricaoLocalLesao'],
      },
      localLesao('ferimento', perguntasQueda.localFerimento, tiposLocalLesaoFerimento),
      localLesao('fratura', perguntasQueda.localFratura, tiposLocalLesaoFratura),
      {
        ...texto({ name: 'descricaoLocalLesao', required: false }, { label: 'Descrição' }),
        conditionToRender: (values) => values.localLesao === OUTRO,
      },
    ],
  }),

  internamento: () => ({
    title: 'Cadastre quando você teve um internamento.',
    fields: [
      data(past()),
      texto({}, { label: 'Local' }),
      texto({ name: 'motivo' }, { label: 'Motivo' }),
      {
        type: 'switch',
        field: 'realizado',
        props: { label: 'Realizado', valueText: { enabled: 'Sim', disabled: 'Não' } },
      },
    ],
    start: { realizado: true },
  }),

  crise_dor: () => ({
    title: 'Cadastre quando você teve uma crise de dor.',
    fields: [
      dataHora(past()),
      choice('valor', 'Local da dor', criseDeDorOptions, 'Selecione o local da dor'),
      {
        ...descricao({
          name: 'descricaoOutro',
          required: 'whenShown',
          validation: needed('Descrição é necessária'),
        }),
        conditionToRender: ({ valor }) => valor === 'OUTRO',
      },
      {
        type: 'slider-dor',
        field: { name: 'nivelDor', required: true, validation: felt },
      },
    ],
    start: { nivelDor: 1 },
  }),

  exame: () => ({
    title: 'Cadastre quando você realizou ou vai realizar um exame.',
    fields: [dataHora(planned()), texto(), descricao()],
  }),

  anotacoes: () => ({
    title: 'Cadastre uma observação.',
    fields: [dataHora(past()), texto(), descricao()],
  }),
};
