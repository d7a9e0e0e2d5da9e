import { StyleSheet } from 'react-native';
import { useParams } from '@/core/navigation';
import { timelineAtributesTitles } from '@/features/timeline';
import { Content } from '@/ui/kit/Content';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { MedicaoNavigationButton } from '../MedicaoNavigationButton';
import type { MedicaoRoutes } from '../routes';
import { useMedicaoForm } from '../useMedicaoForm';
import { MedicaoTab } from './MedicaoTab';

const TABS = ['day', 'week', 'month'] as const;
const LABELS = ['Dia', 'Semana', 'Mês'];

/** What is measured so often that a week of it is too much to begin with. */
const BY_DAY = ['frequencia_cardiaca', 'sono'];

/** The measurements of one kind over a day, a week or a month. */
export function MedicoesDashboard() {
  const { atribute = 'glicemia' } = useParams<MedicaoRoutes, 'MedicoesDashboard'>();
  const form = useMedicaoForm();

  return (
    <Content
      right={{ label: 'Adicionar', onPress: () => form.add(atribute) }}
      title={timelineAtributesTitles[atribute]}
    >
      <TabSwitch
        contentStyle={styles.tab}
        initialValueIndex={BY_DAY.includes(atribute) ? 0 : 1}
        key={atribute}
        options={LABELS}
      >
        {TABS.map((tab) => (
          <MedicaoTab atribute={atribute} key={tab} tab={tab} />
        ))}
      </TabSwitch>
      <MedicaoNavigationButton atribute={atribute} title="Histórico de medidas" />
    </Content>
  );
}

// As high as what it holds: the page scrolls.
const styles = StyleSheet.create({ tab: { flexBasis: 'auto', flexGrow: 0, flexShrink: 0 } });
