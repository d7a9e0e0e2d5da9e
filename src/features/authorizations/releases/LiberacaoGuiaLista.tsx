import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useParams } from '@/core/navigation';
import { useCartaoUsuario, useCartoes } from '@/core/slices';
import { AvaliarModal } from '@/features/review';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { useSolicitacoesComPendencia } from '../home/useSolicitacoesComPendencia';
import type { LiberacaoGuiaRoutes } from '../routes';
import { ModalSelecionarBeneficiario } from '../wizard/ModalSelecionarBeneficiario';
import { BotaoPrazosLiberacao } from './BotaoPrazosLiberacao';
import { FiltroLiberacoes } from './FiltroLiberacoes';
import { ListaItem } from './ListaItem';
import { useLiberacoes } from './useLiberacoes';
import { useNotifiedCard } from './useNotifiedCard';

const ELSEWHERE = 'Há solicitações com pendência em outro cartão. Escolha-o acima.';

export function LiberacaoGuiaLista() {
  const params = useParams<LiberacaoGuiaRoutes, 'LiberacaoGuiaLista'>();
  const [cartao, setCartao] = useState(useCartaoUsuario());
  const [asksForWhom, setAsksForWhom] = useState(false);
  const { filtro, ...liberacoes } = useLiberacoes(cartao?.numero, params);
  const { list, notified, letGo } = useNotifiedCard(params, liberacoes, setCartao);
  const { sentFor } = params;
  const hasCards = (useCartoes()?.length ?? 0) > 1;
  const pendencias = useSolicitacoesComPendencia();
  const isElsewhere = pendencias.hasSome && hasCards && !liberacoes.isNarrowed;

  function reload() {
    void pendencias.reload();
    return list.reload();
  }

  function askForWhom() {
    letGo();
    setAsksForWhom(true);
  }

  return (
    <>
      <ListContent
        above={
          <View style={styles.above}>
            <View>
              {/* A request made for another card would be missing from the list, as if lost. */}
              <UserCardSelect
                initialValue={sentFor?.cartao ?? notified}
                key={sentFor?.id ?? notified?.numero}
                onChange={setCartao}
                onOpen={letGo}
              />
              {cartao && (
                <Button label="Solicitar nova liberação" onPress={askForWhom} type="green" />
              )}
            </View>
            <BotaoPrazosLiberacao />
            {cartao && (list.data || !list.error) && (
              <FiltroLiberacoes {...filtro} onOpen={letGo} />
            )}
          </View>
        }
        empty={
          cartao ? (
            <EmptyState
              text={isElsewhere ? ELSEWHERE : ''}
              title="No momento não existem solicitações para acompanhar"
            />
          ) : (
            'Nenhum cartão encontrado'
          )
        }
        list={{ ...list, reload, ...(!cartao && { data: [] }) }}
        renderRow={(item, index) => <ListaItem first={index === 0} item={item} />}
        rowKey={({ id }) => id}
        skeleton={<ListaLoading />}
        title="Liberação de Guias"
      />
      {cartao && (
        <ModalSelecionarBeneficiario
          cartao={cartao}
          onHide={() => setAsksForWhom(false)}
          visible={asksForWhom}
        />
      )}
      <AvaliarModal funcionalidade={F.PAGE_SOLICITACOES} />
    </>
  );
}

const ROW = { height: 80 };

const ListaLoading = () => (
  <View style={styles.skeleton}>
    <Skeleton blocks={[ROW, ROW, ROW]} />
  </View>
);

const styles = StyleSheet.create({
  above: { gap: space.m },
  skeleton: { marginTop: space.l },
});
