import { useNavigation } from '@/core/navigation';
import type { AtributoMedicao } from '@/features/timeline';
import { Button } from '@/ui/kit/Button';
import type { MedicaoRoutes } from '../routes';

interface AcompanharMedicoesProps {
  atribute: AtributoMedicao;
  onPress?: () => void;
}

/** Leads from a form to what was measured so far. The form doesn't wait beneath it. */
export function AcompanharMedicoes({ atribute, onPress }: AcompanharMedicoesProps) {
  const navigation = useNavigation<MedicaoRoutes>();
  return (
    <Button
      bold={false}
      label="Acompanhar minhas medições"
      labelSize={13}
      onPress={() => {
        onPress?.();
        navigation.popTo('MedicoesDashboard', { atribute }, { merge: true });
      }}
      type="transparentTextGreen"
      uppercase={false}
    />
  );
}
