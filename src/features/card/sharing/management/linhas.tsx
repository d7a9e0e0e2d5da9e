import { capitalizeFirstLetterOfWords } from '@/core/format';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { fetchCartaoObject } from '@/core/util/cards';
import { Button } from '@/ui/kit/Button';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Cpf, Linha, Situacao } from '../components/Linha';
import type { CompartilhamentoRoutes } from '../routes';
import {
  type CompartilhadoComigo,
  SituacaoCompartilhamentoCartao,
  type SolicitacaoCompartilhamento,
  TipoSolicitacaoCompartilhamento,
} from '../services';

const NOT_HELD = 'Não é possível abrir o cartão virtual no momento, tente novamente mais tarde';

interface RowProps<Item> {
  item: Item;
  onPressExcluir: () => void;
}

export function LinhaSolicitacaoFeita({
  item,
  onPressExcluir,
}: RowProps<SolicitacaoCompartilhamento>) {
  const { INDIVIDUAL, TODOS } = TipoSolicitacaoCompartilhamento;
  return item.tipo === TODOS ? (
    <Linha titulo="Visualização dos cartões de todos os dependentes">
      <Situacao text="Aguardando compartilhamento DO TITULAR" />
    </Linha>
  ) : (
    <Linha
      end={
        item.tipo === INDIVIDUAL && {
          label: 'Excluir solicitação enviada',
          onPress: onPressExcluir,
        }
      }
      titulo={capitalizeFirstLetterOfWords(item.nome)}
    >
      <Situacao text="Aguardando compartilhamento" />
    </Linha>
  );
}

export function LinhaCompartilhado({ item, onPressExcluir }: RowProps<CompartilhadoComigo>) {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const nome = capitalizeFirstLetterOfWords(item.nome);
  const isWaiting = item.codSituacao === SituacaoCompartilhamentoCartao.AGUARDANDO_ATIVACAO;
  const isActive = item.codSituacao === SituacaoCompartilhamentoCartao.EM_ANDAMENTO;
  const isOver = item.codSituacao === SituacaoCompartilhamentoCartao.EXPIRADO;

  return (
    <Linha
      button={
        isWaiting ? (
          <Button
            accessibilityLabel={`Validar o compartilhamento de ${nome}`}
            label="Validar"
            onPress={() => navigation.navigate('ValidarAcesso', { item })}
            type="lightGreenExtraSmall"
          />
        ) : (
          isActive && <BotaoVerCartao nome={item.nome} numero={item.numeroCartao} />
        )
      }
      end={isActive && { label: 'Deixar de ver o cartão', onPress: onPressExcluir }}
      tag={isWaiting && <CapsuleTag label="Novo compartilhamento" type="red" />}
      titulo={nome}
    >
      <Cpf cpf={item.cpf} />
      {isOver && <Situacao text="Expirado" />}
    </Linha>
  );
}

export function BotaoVerCartao({ nome, numero }: { nome: Maybe<string>; numero: Maybe<string> }) {
  const navigation = useNavigation();

  function open() {
    const cartao = fetchCartaoObject(numero);
    if (!cartao) say('error', NOT_HELD);
    else
      navigation.navigate('CartaoVirtual', { screen: 'DetalhesCartaoVirtual', params: { cartao } });
  }

  return (
    <Button
      accessibilityLabel={`Ver cartão virtual de ${capitalizeFirstLetterOfWords(nome)}`}
      label="Ver cartão virtual"
      onPress={open}
      type="greenSmall"
    />
  );
}
