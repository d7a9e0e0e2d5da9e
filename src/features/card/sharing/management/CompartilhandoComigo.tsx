import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { failure } from '@/core/http';
import { usePermission } from '@/core/permissions';
import { reloadRecord } from '@/core/session';
import { BoxTitle } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { space } from '@/ui/theme';
import { useFamiliaSemCartao } from '../acessoFamiliar';
import { recarregar } from '../changes';
import { Linha, Linhas } from '../components/Linha';
import {
  ModalEncerrarCompartilhamento,
  useEncerrar,
} from '../components/ModalEncerrarCompartilhamento';
import { ModalSolicitarCompartilhamento } from '../ModalSolicitarCompartilhamento';
import {
  type CompartilhadoComigo,
  excluirCompartilhandoComigo,
  type SolicitacaoCompartilhamento,
} from '../services';
import { useOutrosCartoes } from '../useOutrosCartoes';
import { BotaoVerCartao, LinhaCompartilhado, LinhaSolicitacaoFeita } from './linhas';
import { useExcluirSolicitacao } from './useExcluirSolicitacao';

async function encerrar({ numeroCartao }: CompartilhadoComigo) {
  if (!numeroCartao) return failure();
  const ended = await excluirCompartilhandoComigo(numeroCartao);
  if (ended.ok) await reloadRecord();
  return ended;
}

interface Props {
  items: CompartilhadoComigo[];
  solicitacoesFeitas: SolicitacaoCompartilhamento[];
}

/** The cards of others: those that the member sees, has asked for, or may ask for. */
export function CompartilhandoComigo({ items, solicitacoesFeitas }: Props) {
  const others = useOutrosCartoes();
  const unseen = useFamiliaSemCartao();
  const mayAsk = usePermission(F.FUNC_CARTAO_SOLICITACAO_COMPARTILHAMENTO) && unseen.length > 0;
  const [isAsking, setAsking] = useState(false);
  const [askToEnd, ending] = useEncerrar(encerrar, { onEnded: recarregar });
  const [askToDelete, deletion] = useExcluirSolicitacao();

  const hasRows = solicitacoesFeitas.length + others.length + items.length > 0;
  if (!mayAsk && !hasRows) return null;

  return (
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
        <Linhas>
          {solicitacoesFeitas.map((item, index) => (
            <LinhaSolicitacaoFeita
              item={item}
              key={item.idSolicitacao ?? index}
              onPressExcluir={() => askToDelete(item)}
            />
          ))}
          {others.map(({ nome, numero }) => (
            <Linha
              button={<BotaoVerCartao nome={nome} numero={numero} />}
              key={numero}
              titulo={capitalizeFirstLetterOfWords(nome)}
            />
          ))}
          {items.map((item) => (
            <LinhaCompartilhado
              item={item}
              key={`${item.numeroCartao} ${item.codSituacao}`}
              onPressExcluir={() => askToEnd(item)}
            />
          ))}
        </Linhas>
      )}
      <ModalEncerrarCompartilhamento {...ending} />
      <ModalEncerrarCompartilhamento {...deletion} label="Excluir" title="Excluir solicitação?" />
    </View>
  );
}

const styles = StyleSheet.create({
  ask: { marginBottom: space.m },
});
