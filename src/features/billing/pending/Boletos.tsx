import { useState } from 'react';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useCartaoUsuario, useSingular, useUsuario } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { colors } from '@/ui/theme';
import { ModalEnviarPorEmail } from '../components/ModalEnviarPorEmail';
import { useBoletoActions } from '../components/useBoletoActions';
import { BoletosHeaderFormaPagamento } from '../debit-account/BoletosHeaderFormaPagamento';
import type { BoletosRoutes } from '../routes';
import { type Boleto, type ContratoBoleto, FormaPagamento, getBoletosPendentes } from '../services';
import { boletos } from '../topics';
import { BoletoCard } from './BoletoCard';
import { ContratoSelect } from './ContratoSelect';
import { billsOf, byDueDate, contractsOf } from './contracts';

const USUAL_NOTICE =
  'Pagamentos por boleto podem levar até 3 dias para serem compensados. Portanto, uma pendência financeira pode continuar aparecendo no aplicativo durante este período.';

/** The bills still to be paid: of one contract at a time, where the cooperative wants that. */
export function Boletos() {
  const { notification } = useParams<BoletosRoutes, 'Boletos'>();
  const navigation = useNavigation<BoletosRoutes>();
  const title = usePermission(F.FUNC_BOLETO_COMO_FATURA) ? 'Faturas' : 'Boletos';
  const hasHistory = usePermission(F.PAGE_BOLETOS_PAGOS);
  const isByContract = usePermission(F.FUNC_BOLETOS_EXIBIR_CONTRATOS_2VIA);
  const mayChangeAccount = usePermission(F.FUNC_BOLETO_ALTERAR_CONTA_DEBITO);
  const notice = useSingular()?.mensagemInterfaceBoleto || USUAL_NOTICE;
  const card = useCartaoUsuario();
  const cartao = useUsuario()?.cartao;
  const pending = useLoad(getBoletosPendentes, cartao && [cartao], { of: boletos });
  const [chosen, setChosen] = useState<ContratoBoleto>();

  const bills = pending.data ?? [];
  const own = { nomeTitular: card?.nome, produto: card?.plano, numero: card?.contrato };
  const contratos = isByContract ? contractsOf(bills, own) : [];
  const contrato =
    (chosen && contratos.find(({ numero }) => numero === chosen.numero)) ?? contratos[0] ?? own;
  const shown = byDueDate(isByContract ? billsOf(bills, contrato, own) : bills);
  // Without a card nothing is asked, and nothing is due.
  const isLoaded = Boolean(pending.data) || !(pending.isLoading || pending.error);

  return (
    <ListContent
      above={
        isLoaded && (
          <>
            <ContratoSelect contrato={contrato} contratos={contratos} onChange={setChosen} />
            {mayChangeAccount && card?.formaPagamento === FormaPagamento.DEBITO_CONTA && (
              <BoletosHeaderFormaPagamento
                contrato={contrato.numero === own.numero ? undefined : own.numero}
                notification={notification}
              />
            )}
            {shown.length > 0 && <HelperMessage color={colors.darkYellow} text={notice} />}
          </>
        )
      }
      below={
        isLoaded &&
        hasHistory && (
          <Button
            label="Histórico de pagamentos"
            onPress={() =>
              navigation.navigate('BoletosPagos', {
                contrato: isByContract ? contrato.numero : undefined,
              })
            }
            type="lightGreen"
          />
        )
      }
      empty={
        <EmptyState
          text="Não encontramos nenhum boleto pendente para ser exibido"
          title="Nenhum boleto pendente"
        />
      }
      list={{ ...pending, data: isLoaded ? shown : undefined }}
      renderRow={(boleto) => <PendingBill boleto={boleto} />}
      rowKey={({ doc, vencimento }, index) => (doc ? `${doc} ${vencimento}` : `#${index}`)}
      skeleton={<BoletosLoading />}
      title={title}
    />
  );
}

const BoletosLoading = () => <Skeleton blocks={Array(4).fill({ height: 80 })} />;

/** Each has its own sheet: a slow sending of one bill neither closes nor confirms another's. */
function PendingBill({ boleto }: { boleto: Boleto }) {
  const navigation = useNavigation<BoletosRoutes>();
  const { actions, sheet } = useBoletoActions(boleto, F.FUNC_BOLETOS_EMAIL);

  function pay() {
    logEvent('boletos_botao_pagar');
    navigation.navigate('PagarFatura', { boleto });
  }

  return (
    <>
      <BoletoCard item={boleto} onPressPagar={pay} {...actions} />
      <ModalEnviarPorEmail {...sheet} />
    </>
  );
}
