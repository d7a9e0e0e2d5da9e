import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import type { AtributoMedicao, RegistroTimeline } from '@/features/timeline';
import type { MedicaoRoutes } from './routes';

/** Opens the form of a kind: sleep has one of its own. */
export function useMedicaoForm() {
  const navigation = useNavigation<MedicaoRoutes>();
  // Each says all that the form may be open with: pressed just after one another, they would mix.
  return {
    /** The new measurement begins with the `latest` one of its kind. */
    add(atribute: AtributoMedicao, latest?: Maybe<RegistroTimeline>) {
      if (atribute === 'sono') navigation.navigate('MedicaoFormSono', { record: undefined });
      else navigation.navigate('Medicao', { atribute, isNew: true, record: latest });
    },
    edit(record: RegistroTimeline) {
      const atribute = record.atributo as AtributoMedicao;
      if (atribute === 'sono') navigation.navigate('MedicaoFormSono', { record });
      else navigation.navigate('Medicao', { atribute, isNew: false, record });
    },
  };
}
