import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { openLink } from '@/core/util/open';
import { reais } from '../boleto';
import type { BoletosRoutes } from '../routes';
import type { Boleto } from '../services';
import type { BoletoActionsProps } from './BoletoActions';

/** What the member may do with a bill, pending or paid, and the state of its e-mail sheet. */
export function useBoletoActions(boleto: Boleto, emailPermission: string) {
  const navigation = useNavigation<BoletosRoutes>();
  const mayDetail = usePermission(F.FUNC_BOLETOS_DETALHAMENTO_COBRANCA);
  const mayMail = usePermission(emailPermission);
  const maySee = usePermission(F.FUNC_BOLETOS_VER_BOLETO);
  const [isMailing, setMailing] = useState(false);

  const detail = () => navigation.navigate('ExtratoDetalhadoBoletos', { boleto });
  const see = () => openLink(boleto.link, 'Não foi possível abrir o boleto.');
  const actions: BoletoActionsProps = {
    valor: reais(boleto.valor),
    onPressFaturaDetalhada: mayDetail ? detail : undefined,
    onPressEnviarPorEmail: mayMail ? () => setMailing(true) : undefined,
    onPressVerBoleto: maySee && boleto.link ? see : undefined,
  };

  return { actions, sheet: { boleto, isVisible: isMailing, onClose: () => setMailing(false) } };
}
