import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useCanOpen } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useSingular } from '@/core/slices';

/** The ways to reach the cooperative: the header's phone button and its screen agree on them. */
export function useTelefonesContato() {
  const telefonesSos = useSingular()?.telefonesSos ?? [];
  const hasPhones = useCanOpen('TelefonesContato');
  const hasForm = useCanOpen('EntreEmContato');
  const hasSos = usePermission(F.FUNC_BOTAO_SOS);
  const seesPhones = usePermission(F.PAGE_TELEFONES_CONTATO);
  const seesForm = usePermission(F.PAGE_CONTATO);
  return {
    telefonesSos,
    exibirSos: hasSos && telefonesSos.length > 0,
    exibirTelefonesContato: hasPhones && seesPhones,
    exibirContato: hasForm && seesForm,
  };
}
