import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { failure } from '@/core/http';
import { nameOf } from '@/core/member';
import { usePermission } from '@/core/permissions';
import { BoxTitle } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { ModalEncerrarCompartilhamento, useEnding } from '@/ui/kit/ModalEncerrarCompartilhamento';
import { space } from '@/ui/theme';
import { useFamiliaToAsk } from '../acessoFamiliar';
import { Row, Rows } from '../components/Row';
import { ModalSolicitarCompartilhamento } from '../ModalSolicitarCompartilhamento';
import type { CompartilhadoComigo, SolicitacaoCompartilhamento } from '../services';
import { closeShare } from '../temporaryCards';
import { useOtherCards } from '../useOtherCards';
import { CompartilhadoRow, ShowCartaoButton, SolicitacaoFeitaRow } from './rows';
import { useDeleteSolicitacao } from './useDeleteSolicitacao';

const end = async ({ numeroCartao }: CompartilhadoComigo) =>
  numeroCartao ? closeShare(numeroCartao) : failure();

interface Props {
  items: CompartilhadoComigo[];
  solicitacoesFeitas: SolicitacaoCompartilhamento[];
}

/** The cards of others: those that the member sees, has asked for, or may ask for. */
export function CompartilhandoComigo({ items, solicitacoesFeitas }: Props) {
  const others = useOtherCards();
  const unseen = useFamiliaToAsk();
  const mayAsk = usePermission(F.FUNC_CARTAO_SOLICITACAO_COMPARTILHAMENTO) && unseen.length > 0;
  const [isAsking, setAsking] = useState(false);
  const [askToEnd, ending] = useEnding(end);
  const [askToDelete, deletion] = useDeleteSolicitacao();

  const hasRows = solicitacoesFeitas.length + others.length + items.length > 0;

  return (
    <>
      {(mayAsk || hasRows) && (
        <View>
          <BoxTitle titulo="Compartilhando comigo" />
          {mayAsk && (
            <>
              <Button
                label="Ver cartão virtual familiar"
                onPress={() => setAsking(true)}
                style={styles.ask}
                type="lightGreen"
              />
              <ModalSolicitarCompartilhamento
                dependentes={unseen}
                onClose={() => setAsking(false)}
                solicitacoesEnviadas={solicitacoesFeitas}
                visible={isAsking}
              />
            </>
          )}
          {hasRows && (
            <Rows>
              {solicitacoesFeitas.map((item, index) => (
                <SolicitacaoFeitaRow
                  item={item}
                  key={item.idSolicitacao ?? index}
                  onPressExcluir={() => askToDelete(item)}
                />
              ))}
              {others.map((card) => (
                <Row
                  button={<ShowCartaoButton nome={nameOf(card)} numero={card.numero} />}
                  key={card.numero}
                  title={nameOf(card)}
                />
              ))}
              {items.map((item) => (
                <CompartilhadoRow
                  item={item}
                  key={`${item.numeroCartao} ${item.codSituacao}`}
                  onPressExcluir={() => askToEnd(item)}
                />
              ))}
            </Rows>
          )}
        </View>
      )}
      <ModalEncerrarCompartilhamento {...ending} nome={nameOf} />
      <ModalEncerrarCompartilhamento
        {...deletion}
        nome={nameOf}
        label="Excluir"
        title="Excluir solicitação?"
      />
    </>
  );
}

const styles = StyleSheet.create({
  ask: { marginBottom: space.m },
});
