import { type AtributoTimeline, type NovoRegistro, numberOf } from '@/features/timeline';
import type { AtributoMedicaoForm, MedicaoRoutes } from '../routes';

type Registro = MedicaoRoutes['Medicao']['record'];

/** Typed in, and kept as text. */
const isCounted = (atributo: AtributoTimeline) =>
  atributo === 'passos' || atributo === 'frequencia_cardiaca';

/** What the fields begin with. Of an earlier measurement a new one has neither notes nor pressure. */
export function answersOf(atribute: AtributoMedicaoForm, record: Registro, isNew: boolean) {
  if (!record) return undefined;
  const { valor, camposAtributo } = record;
  if (isCounted(atribute)) return { valor: String(numberOf(valor) || '') };

  const { situacao, bioimpedancia, descricao, observacoes, ...rest } = camposAtributo ?? {};
  const [valorMax, valorMin] = isNew ? [120, 80] : [valor].flat();
  return {
    ...rest,
    ...(!isNew && { descricao, observacoes }),
    ...(atribute === 'pressao_arterial' && {
      valorMax: String(valorMax ?? ''),
      valorMin: String(valorMin ?? ''),
    }),
  };
}

interface Beside {
  momento: Date;
  /** Of the ruler. */
  valor: number | undefined;
  situacao: string | undefined;
  dispositivo: NonNullable<NovoRegistro['metadata']>['dispositivo'];
}

/** The fields' record with what the page has kept beside them. */
export function toMedicao(registro: NovoRegistro, beside: Beside): NovoRegistro {
  const { atributo, valor, camposAtributo } = registro;
  const { momento, situacao, dispositivo } = beside;
  const data = momento.toISOString();
  if (isCounted(atributo)) return { atributo, data, valor: String(valor ?? '') || undefined };

  const { descricao, ...rest } = camposAtributo ?? {};
  return {
    atributo,
    data,
    valor: beside.valor ?? valor,
    camposAtributo: {
      ...rest,
      // Told of another situation, it is not true of this one.
      ...((!situacao || situacao === 'outro') && { descricao }),
      ...(situacao && { situacao }),
    },
    ...(dispositivo && { metadata: { dispositivo } }),
  };
}
