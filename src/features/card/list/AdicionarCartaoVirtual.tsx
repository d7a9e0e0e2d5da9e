import { useState } from 'react';
import { useBeneficiarioPermissoes } from '@/core/access';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useInView, usePress } from '@/core/hooks';
import { askedBy } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { atualizarCartoes } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { Content } from '@/ui/kit/Content';
import { useClose } from '@/ui/kit/useGoBack';
import type { CartaoVirtualRoutes } from '../routes';
import {
  adicionarCartao,
  type CartaoAdicional,
  PRECISA_COMPARTILHAR,
  solicitarCartaoVirtual,
} from '../services';
import { useFamiliaToAsk } from '../sharing/acessoFamiliar';
import { ModalSolicitarCompartilhamento } from '../sharing/ModalSolicitarCompartilhamento';
import {
  getSolicitacoesCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../sharing/services';
import { keepForGood } from '../sharing/temporaryCards';
import { FormCartaoAdicional } from './FormCartaoAdicional';

const NOT_YET =
  'Pedido recebido. O cartão ainda não está na lista: volte mais tarde ou fale com a sua Corvia.';

/** Puts another person's card on the login. One of the same contract has to be asked for. */
export function AdicionarCartaoVirtual() {
  const { solicitar } = useParams<CartaoVirtualRoutes, 'AdicionarCartaoVirtual'>();
  const navigation = useNavigation<CartaoVirtualRoutes>();
  const dispatch = useAppDispatch();
  const mayAsk = usePermission(F.FUNC_CARTAO_SOLICITACAO_COMPARTILHAMENTO);
  const mayManage = usePermission(F.FUNC_CARTAO_GERENCIAMENTO_COMPARTILHAMENTO);
  const canShare = mayAsk && mayManage;
  const [sheet, offerSharing] = useSharingOffer();
  /** What was taken, or has to be asked for in another way: leaving loses nothing of it. */
  const [settled, setSettled] = useState<CartaoAdicional>();

  const close = useClose();
  const [add, isAdding] = usePress(solicitar ? solicitarCartaoVirtual : adicionarCartao, {
    taken({ cartoes }, card) {
      setSettled(card);
      if (!cartoes) return say('warning', NOT_YET);
      dispatch(atualizarCartoes(cartoes));
      keepForGood(card.cartao);
      say('success', 'Cartão adicionado com sucesso');
      close();
    },
    failed({ code }, card) {
      if (code !== PRECISA_COMPARTILHAR || !canShare) return false;
      setSettled(card);
      return offerSharing();
    },
  });

  return (
    <Content fixedBar title={solicitar ? 'Solicitar cartão virtual' : 'Adicionar cartão virtual'}>
      <FormCartaoAdicional
        isSafe={isAdding}
        onSubmit={(values) => add(values, canShare)}
        saved={settled}
      />
      {canShare && (
        <ModalSolicitarCompartilhamento
          {...sheet}
          onConfirm={() => navigation.navigate('CartaoVirtual')}
        />
      )}
    </Content>
  );
}

/** The sheet's props, and what opens it. That answers false when nobody could be found to ask. */
function useSharingOffer() {
  const { load } = useBeneficiarioPermissoes();
  const isInView = useInView();
  const dependentes = useFamiliaToAsk();
  const [visible, setVisible] = useState(false);
  const [solicitacoesEnviadas, setEnviadas] = useState<SolicitacaoCompartilhamento[]>([]);

  async function offer() {
    // Quietly: what the member then needs to read is why the card was refused. Who has left by then
    // may have changed who sees what.
    const [family, requests] = await askedBy({ isQuiet: true, isWanted: isInView }, () =>
      Promise.all([load(), getSolicitacoesCompartilhamento()]),
    );
    if (!isInView() || !family.ok || !family.data.permissoes) return false;
    if (requests.ok) setEnviadas(requests.data.solicitacoesFeitas ?? []);
    setVisible(true);
    return true;
  }

  const onClose = () => setVisible(false);
  return [{ visible, onClose, dependentes, solicitacoesEnviadas }, offer] as const;
}
