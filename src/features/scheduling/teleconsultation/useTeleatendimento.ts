import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { hasPermission } from '@/core/permissions';
import { say } from '@/core/say';
import { useSingular } from '@/core/slices';
import { isPositivado, useCadastroDocumento, useFaceCheck } from '@/features/identity';
import { openOutside } from '@/platform/openOutside';
import { isWeb } from '@/platform/schemes';
import type { Agendamento } from '../appointments/agendamento';
import type { AgendaMedicaRoutes } from '../appointments/routes';

const NO_LINK =
  'Não foi encontrado uma URL para ser realizado o atendimento, tente novamente mais tarde';

/** The way into a consultation: past the face check where that is demanded, then into its room. */
export function useTeleatendimento() {
  const navigation = useNavigation<AgendaMedicaRoutes>();
  const own = useParams<AgendaMedicaRoutes, 'AgendaMedica' | 'AgendaDetails'>();
  const server = useSingular()?.urlJitsiAberturaApp;
  const { positivacao } = useCadastroDocumento();
  const [checkFace, isOpening] = useFaceCheck(
    (screen, params: { agendamento: Agendamento; cartao?: Cartao }) =>
      navigation.navigate('TeleatendimentoPositivacao', { ...params, screen }),
  );

  function abrirSalaTeleatendimento(agendamento: Agendamento, cartao?: Cartao) {
    const link = agendamento.linkTeleAtendimentoOnline;
    const params = { ...own, agendamento, ...(cartao && { cartao }) };

    if (!link || !isWeb(link)) {
      say('info', NO_LINK);
    } else if (
      hasPermission(F.FUNC_AGENDA_MEDICA_POSITIVACAO_FACIAL) &&
      !isPositivado(positivacao)
    ) {
      void checkFace(params);
    } else if (server && link.startsWith(server)) {
      navigation.navigate('AgendaTeleatendimento', params);
    } else {
      openOutside(link);
    }
  }

  return { abrirSalaTeleatendimento, isOpening };
}
