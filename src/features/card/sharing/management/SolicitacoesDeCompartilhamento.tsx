import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { say } from '@/core/say';
import type { TermoPermissao } from '@/features/profile';
import { Button } from '@/ui/kit/Button';
import { ModalConsentimento } from '@/ui/kit/ModalConsentimento';
import { ModalEncerrarCompartilhamento } from '@/ui/kit/ModalEncerrarCompartilhamento';
import { space } from '@/ui/theme';
import { grant, useTermoIndividual } from '../acessoFamiliar';
import { Cpf, Row, Rows } from '../components/Row';
import { Warning } from '../components/Warning';
import {
  responderSolicitacaoCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../services';
import { useDeleteSolicitacao } from './useDeleteSolicitacao';

/** The grant comes first: a refused one must not use up the request. */
async function grantAndAnswer(request: SolicitacaoCompartilhamento, termo: Maybe<TermoPermissao>) {
  const { idSolicitacao, numeroCartao } = request;
  if (idSolicitacao == null) return failure();
  const granted = await grant(numeroCartao, termo);
  if (!granted.ok) return granted;
  const answered = await responderSolicitacaoCompartilhamento(idSolicitacao, true);
  // The request may have been withdrawn meanwhile, and the grant stands all the same.
  if (!answered.ok && !answered.dropped)
    say('info', `Mesmo assim, ${nameOf(request)} já pode ver o seu cartão virtual.`);
  return answered;
}

/** Those of the family who ask to see the member's card. */
export function SolicitacoesDeCompartilhamento({
  items,
}: {
  items: SolicitacaoCompartilhamento[];
}) {
  const { termo, open, close, isLoading, isOpen } = useTermoIndividual();
  const [asked, setAsked] = useState<SolicitacaoCompartilhamento>();
  const [askToDelete, deletion] = useDeleteSolicitacao();

  const [accept, isAccepting] = usePress(grantAndAnswer, {
    taken() {
      close();
      say('success', 'Compartilhamento realizado com sucesso!');
    },
    undo: close,
  });

  return (
    <>
      {items.length > 0 && (
        <View>
          <Warning text="Solicitações de compartilhamento" />
          <Rows style={styles.requests}>
            {items.map((item, index) => {
              const nome = nameOf(item);
              return (
                <Row
                  button={
                    <Button
                      accessibilityLabel={`Aceitar a solicitação de ${nome}`}
                      label="Aceitar"
                      loading={isLoading && item.idSolicitacao === asked?.idSolicitacao}
                      onPress={() => {
                        setAsked(item);
                        void open();
                      }}
                      type="greenSmall"
                    />
                  }
                  end={{ label: 'Excluir solicitação', onPress: () => askToDelete(item) }}
                  key={item.idSolicitacao ?? index}
                  title={nome}
                >
                  <Cpf cpf={item.cpf} />
                </Row>
              );
            })}
          </Rows>
        </View>
      )}
      <ModalConsentimento
        isBusy={isAccepting}
        nome={nameOf(asked)}
        onAccept={() => asked && accept(asked, termo)}
        onRefuse={close}
        termo={termo}
        visible={isOpen}
      />
      <ModalEncerrarCompartilhamento
        {...deletion}
        nome={nameOf}
        label="Excluir"
        text="Tem certeza que você quer excluir a solicitação de compartilhamento?"
        title="Excluir solicitação"
      />
    </>
  );
}

const styles = StyleSheet.create({
  requests: { marginTop: space.s },
});
