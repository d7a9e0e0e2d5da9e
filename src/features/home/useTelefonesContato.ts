import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useCanOpen } from '@/core/navigation';
import { hasPermission } from '@/core/permissions';
import { useSingular } from '@/core/slices';

/** The ways to reach the cooperative: the header's phone button and its screen agree on them. */
export function useTelefonesContato() {
  const telefonesSos = useSingular()?.telefonesSos ?? [];
  const hasPhones = useCanOpen('TelefonesContato');
  const hasForm = useCanOpen('EntreEmContato');
  return {
    telefonesSos,
    exibirSos: hasPermission(F.FUNC_BOTAO_SOS) && telefonesSos.length > 0,
    exibirTelefonesContato: hasPhones && hasPermission(F.PAGE_TELEFONES_CONTATO),
    exibirContato: hasForm && hasPermission(F.PAGE_CONTATO),
  };
}
