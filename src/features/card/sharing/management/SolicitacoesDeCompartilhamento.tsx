import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { say } from '@/core/say';
import type { TermoPermissao } from '@/features/profile';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';
import { conceder, useFamilia } from '../acessoFamiliar';
import { recarregar } from '../changes';
import { Aviso } from '../components/Aviso';
import { Cpf, Linha, Linhas } from '../components/Linha';
import { ModalConsentimento } from '../components/ModalConsentimento';
import { ModalEncerrarCompartilhamento } from '../components/ModalEncerrarCompartilhamento';
import {
  responderSolicitacaoCompartilhamento,
  type SolicitacaoCompartilhamento,
} from '../services';
import { useExcluirSolicitacao } from './useExcluirSolicitacao';

/** The grant comes first: a refused one must not use up the request. */
async function aceitar(
  { idSolicitacao, numeroCartao }: SolicitacaoCompartilhamento,
  termo: Maybe<TermoPermissao>,
) {
  if (idSolicitacao == null) return failure();
  const granted = await conceder(numeroCartao, termo);
  return granted.ok ? responderSolicitacaoCompartilhamento(idSolicitacao, true) : granted;
}

/** Those of the family who ask to see the member's card. */
export function SolicitacoesDeCompartilhamento({
  items,
}: {
  items: SolicitacaoCompartilhamento[];
}) {
  const { termo } = useFamilia();
  const [atTerm, setAtTerm] = useState<SolicitacaoCompartilhamento>();
  const closeTerm = () => setAtTerm(undefined);
  const [askToDelete, deletion] = useExcluirSolicitacao();

  const [accept, isAccepting] = usePress(aceitar, {
    taken() {
      closeTerm();
      say('success', 'Compartilhamento realizado com sucesso!');
      recarregar();
    },
    undo: closeTerm,
  });
  if (items.length === 0) return null;

  return (
    <View>
      <Aviso text="Solicitações de compartilhamento" />
      <Linhas style={styles.requests}>
        {items.map((item, index) => {
          const nome = capitalizeFirstLetterOfWords(item.nome);
          return (
            <Linha
              button={
                <Button
                  accessibilityLabel={`Aceitar a solicitação de ${nome}`}
                  label="Aceitar"
                  onPress={() => setAtTerm(item)}
                  type="greenSmall"
                />
              }
              end={{ label: 'Excluir solicitação', onPress: () => askToDelete(item) }}
              key={item.idSolicitacao ?? index}
              titulo={nome}
            >
              <Cpf cpf={item.cpf} />
            </Linha>
          );
        })}
      </Linhas>
      <ModalConsentimento
        isBusy={isAccepting}
        onAccept={() => atTerm && accept(atTerm, termo)}
        onRefuse={closeTerm}
        termo={termo}
        visible={atTerm !== undefined}
      />
      <ModalEncerrarCompartilhamento
        {...deletion}
        label="Excluir"
        text="Tem certeza que você quer excluir a solicitação de compartilhamento?"
        title="Excluir solicitação"
      />
    </View>
  );
}

const styles = StyleSheet.create({
  requests: { marginTop: space.s },
});
