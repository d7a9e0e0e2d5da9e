import type { Maybe } from '@/core/maybe';
import type { Campo, Rule } from '@/forms/Form';
import { DateFormat } from '@/forms/inputs/InputDateTime';
import { yearsAhead } from '@/forms/yearsAhead';
import { isOutroChoice, OUTRO, takesOutro, type ValoresPergunta } from './answers';
import type { Pergunta } from './records';

const INVALID = 'Resposta inválida';

/** Of a number in the free text of a choice. */
const HIGHEST = 100_000;

const PLACES = { decimalPlaces: 2, integerPlaces: 7 };

const numberIn = (text: unknown) => Number(String(text).replace(',', '.'));

/** The form that asks a question. */
export function fieldsOf(pergunta: Pergunta): Campo[] {
  const { tipoResposta, listAlternativas } = pergunta;
  const named = nameFor(pergunta, pergunta.label);
  const field = { name: 'resposta', required: true };
  const text = {
    field: { ...field, validation: lengthRule(pergunta) },
    props: { ...named, maxLength: pergunta.tamanho || undefined },
  };

  switch (tipoResposta) {
    case 'ESCOLHA':
    case 'SELECT': {
      if (!listAlternativas) return [];
      const alternatives = listAlternativas.map(({ id, texto }) => ({
        key: id,
        label: texto ?? '',
        value: id,
      }));
      const outro = { key: OUTRO, label: pergunta.opcaoOutroLegenda ?? '', value: OUTRO };
      const options = isOutroChoice(pergunta) ? [...alternatives, outro] : alternatives;
      const choice: Campo =
        tipoResposta === 'SELECT'
          ? { type: 'select', field, props: { ...named, options } }
          : { type: 'radio', field, props: { ...named, itemType: 'borderButton', options } };
      return [choice, ...outroFields(pergunta)];
    }
    case 'MULTIPLA_ESCOLHA':
      return [
        ...(listAlternativas ?? []).map(({ id, texto }) => checkbox(String(id), texto)),
        ...(isOutroChoice(pergunta) ? [checkbox('outroCheck', pergunta.opcaoOutroLegenda)] : []),
        ...outroFields(pergunta),
      ];
    case 'TEXTO':
      return [{ type: 'text', ...text }];
    case 'TEXTAREA': {
      const numberOfLines = pergunta.quantidadeLinhas ?? undefined;
      return [{ type: 'textarea', ...text, props: { ...text.props, numberOfLines } }];
    }
    case 'NUMERO':
      return [
        {
          type: 'decimal-number',
          field: { ...field, validation: rangeRule(pergunta) },
          props: { ...named, ...PLACES },
        },
      ];
    case 'DATA': {
      const format = pergunta.formatoData ? DateFormat[pergunta.formatoData] : {};
      // Such as the day when a child is due.
      return [{ type: 'date', field, props: { ...named, maxDate: yearsAhead(1), ...format } }];
    }
    default:
      return [];
  }
}

/** Without a label, a screen reader would find a field without a name. */
const nameFor = ({ enunciado }: Pergunta, label: Maybe<string>) => ({
  accessibilityLabel: label || enunciado || undefined,
  label: label || undefined,
});

const checkbox = (name: string, label: string | null | undefined): Campo => ({
  type: 'checkbox',
  field: name,
  props: { itemType: 'borderButton', label: label ?? '' },
});

function outroFields(pergunta: Pergunta): Campo[] {
  if (!pergunta.possuiOpcaoOutro) return [];
  const isNumber = pergunta.opcaoOutroTipoValidacao === 0;
  const validation: Rule = (value, valores) =>
    isNumber && takesOutro(pergunta, valores) && numberIn(value) > HIGHEST ? INVALID : undefined;
  const common = {
    field: { name: 'outro', validation },
    conditionToRender: (valores: ValoresPergunta) => takesOutro(pergunta, valores),
  };
  const named = nameFor(pergunta, pergunta.opcaoOutroLegenda);
  return [
    isNumber
      ? { type: 'decimal-number', ...common, props: { ...named, ...PLACES } }
      : { type: 'text', ...common, props: named },
  ];
}

const lengthRule =
  ({ tamanho }: Pergunta): Rule =>
  (value) =>
    !value || (tamanho && value.length > tamanho) ? INVALID : undefined;

const rangeRule =
  ({ limiteMinimo, limiteMaximo }: Pergunta): Rule =>
  (value) => {
    if (!value) return INVALID;
    const number = numberIn(value);
    const isInside =
      number >= (limiteMinimo || Number.NEGATIVE_INFINITY) &&
      number <= (limiteMaximo || Number.POSITIVE_INFINITY);
    return isInside ? undefined : INVALID;
  };
