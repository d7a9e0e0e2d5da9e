import { type ReactNode, useEffect, useState, useSyncExternalStore } from 'react';
import { StyleSheet, View } from 'react-native';
import { onTimePassed } from '@/core/age';
import { abbreviateWordWithFirstLetterFromSpacing, type Dia } from '@/core/format';
import { logEvent } from '@/core/reports';
import { type AtributoMedicao, TIMEZONE } from '@/features/timeline';
import type { InputDateTimeProps } from '@/forms/inputs/InputDateTime';
import { space } from '@/ui/theme';
import { inicioDe, periodoDe, type Tab } from '../periodo';
import { AlturaPeriodo } from './AlturaPeriodo';
import { GraficoPeriodo } from './GraficoPeriodo';
import { MedicaoFilter } from './MedicaoFilter';
import type { PeriodoProps } from './MedicoesPeriodo';
import { PassosPeriodo } from './PassosPeriodo';
import { SonoPeriodo } from './SonoPeriodo';

/** What a watch counts: it has an event of its own. */
const WATCHED: Partial<Record<AtributoMedicao, string>> = {
  frequencia_cardiaca: 'fc',
  passos: 'passos',
  sono: 'sono',
};

const BODIES: Partial<Record<AtributoMedicao, (props: PeriodoProps) => ReactNode>> = {
  altura: AlturaPeriodo,
  passos: PassosPeriodo,
  sono: SonoPeriodo,
};

interface MedicaoTabProps {
  atribute: AtributoMedicao;
  tab: Tab;
}

/** The measurements of a period that the member chooses. */
export function MedicaoTab({ atribute, tab }: MedicaoTabProps) {
  const [chosen, setDia] = useState<Dia>();
  const first = useSyncExternalStore(onTimePassed, () => inicioDe(tab));
  const dia = chosen ?? first;
  const [situation, setSituation] = useState('todos');
  const periodo = periodoDe(tab, dia);

  useEffect(() => {
    logEvent(`zl_mdc_hist_${abbreviateWordWithFirstLetterFromSpacing(atribute)}_tab_${tab}`);
    const watched = WATCHED[atribute];
    if (watched) logEvent(`zl_mdc_hist_iot_${watched}_tab_${tab}`);
  }, [atribute, tab]);

  const Body = BODIES[atribute] ?? GraficoPeriodo;
  return (
    <View style={styles.tab}>
      <Body
        consulta={{
          atributo: atribute,
          situacao: situation === 'todos' ? undefined : situation,
          timezone: TIMEZONE,
          pageSize: 100,
          ...periodo,
        }}
        filter={
          <MedicaoFilter
            atribute={atribute}
            onChangeSituation={setSituation}
            situation={situation}
            {...fieldsOf(tab, dia, periodo.dataFim, setDia)}
          />
        }
        tab={tab}
      />
    </View>
  );
}

type Fields = Record<'start', InputDateTimeProps> & { end?: InputDateTimeProps };

/** Of a month and its year each field changes its own part of the day. */
function fieldsOf(tab: Tab, value: Dia, last: Dia, onChange: (dia: Dia) => void): Fields {
  const field = { value, onChange, captalizeText: true };
  if (tab === 'day') return { start: { ...field, label: 'Dia' } };
  if (tab === 'week')
    return {
      start: { ...field, label: 'Semana início' },
      end: { label: 'Semana fim', value: last, disabled: true },
    };
  return {
    start: { ...field, label: 'Mês', format: 'MMMM', day: false, year: false },
    end: { ...field, label: 'Ano', format: 'YYYY', day: false, month: false },
  };
}

const styles = StyleSheet.create({ tab: { gap: space.m } });
