import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { say } from '@/core/say';
import { fetchCartaoObject } from '@/core/util/cards';
import { Button } from '@/ui/kit/Button';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { Cpf, Row, SmallCapitals } from '../components/Row';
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

export function SolicitacaoFeitaRow({
  item,
  onPressExcluir,
}: RowProps<SolicitacaoCompartilhamento>) {
  const { INDIVIDUAL, TODOS } = TipoSolicitacaoCompartilhamento;
  return item.tipo === TODOS ? (
    <Row title="Visualização dos cartões de todos os dependentes">
      <SmallCapitals text="Aguardando compartilhamento DO TITULAR" />
    </Row>
  ) : (
    <Row
      end={
        item.tipo === INDIVIDUAL && {
          label: 'Excluir solicitação enviada',
          onPress: onPressExcluir,
        }
      }
      title={nameOf(item)}
    >
      <SmallCapitals text="Aguardando compartilhamento" />
    </Row>
  );
}

export function CompartilhadoRow({ item, onPressExcluir }: RowProps<CompartilhadoComigo>) {
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const nome = nameOf(item);
  const isWaiting = item.codSituacao === SituacaoCompartilhamentoCartao.AGUARDANDO_ATIVACAO;
  const isActive = item.codSituacao === SituacaoCompartilhamentoCartao.EM_ANDAMENTO;
  const isOver = item.codSituacao === SituacaoCompartilhamentoCartao.EXPIRADO;

  return (
    <Row
      button={
        isWaiting ? (
          <Button
            accessibilityLabel={`Validar o compartilhamento de ${nome}`}
            label="Validar"
            onPress={() => navigation.navigate('ValidarAcesso', { item })}
            type="lightGreenExtraSmall"
          />
        ) : (
          isActive && <ShowCartaoButton nome={nome} numero={item.numeroCartao} />
        )
      }
      end={isActive && { label: 'Deixar de ver o cartão', onPress: onPressExcluir }}
      tag={isWaiting && <CapsuleTag label="Novo compartilhamento" type="red" />}
      title={nome}
    >
      <Cpf cpf={item.cpf} />
      {isOver && <SmallCapitals text="Expirado" />}
    </Row>
  );
}

export function ShowCartaoButton({ nome, numero }: { nome: string; numero: Maybe<string> }) {
  const navigation = useNavigation();

  function open() {
    const cartao = fetchCartaoObject(numero);
    if (!cartao) say('error', NOT_HELD);
    else
      navigation.navigate('CartaoVirtual', { screen: 'DetalhesCartaoVirtual', params: { cartao } });
  }

  return (
    <Button
      accessibilityLabel={`Ver cartão virtual de ${nome}`}
      label="Ver cartão virtual"
      onPress={open}
      type="greenSmall"
    />
  );
}
