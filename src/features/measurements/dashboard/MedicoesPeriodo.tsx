import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { Load, type LoadProps } from '@/ui/kit/Load';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ConsultaPeriodo, Tab } from '../periodo';

export interface PeriodoProps {
  consulta: ConsultaPeriodo;
  tab: Tab;
  /** The fields of the period, which stand between the card and the measurements. */
  filter: ReactNode;
}

interface MedicoesPeriodoProps<T> extends Pick<LoadProps<T>, 'load'>, Pick<PeriodoProps, 'filter'> {
  /** Draws its own wait, and goes when the measurements can't be loaded. */
  card?: ReactNode;
  /** What was measured; null where nothing was. */
  children: (data: T) => ReactNode;
  /** Says that nothing was. */
  empty?: string;
}

/** What the tabs of all kinds have in common. */
export function MedicoesPeriodo<T>({
  load,
  card,
  filter,
  children,
  empty = 'O período selecionado não tem informação cadastrada.',
}: MedicoesPeriodoProps<T>) {
  return (
    <>
      {(load.data || load.isLoading) && card}
      {filter}
      <Load
        block="as medições"
        load={load}
        skeleton={<Loading size="large" style={styles.waiting} />}
      >
        {(data) =>
          children(data) ?? (
            <Text color={colors.grayLight} look="detail" style={styles.empty}>
              {empty}
            </Text>
          )
        }
      </Load>
    </>
  );
}

const styles = StyleSheet.create({
  // As high as a chart, so that nothing moves when it comes.
  waiting: { height: 280 },
  empty: { paddingVertical: space.l, textAlign: 'center' },
});
