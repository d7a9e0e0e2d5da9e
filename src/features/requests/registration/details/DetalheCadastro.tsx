import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  dateUsToDate,
  digitsOf,
  formataCep,
  formataCpfCnpj,
  formataTelefone,
  formatDate,
  joined,
} from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { isStale, useInView, usePress } from '@/core/hooks';
import { failure, keepAsker, success } from '@/core/http';
import type { Maybe } from '@/core/maybe';
import { nameOf } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { say } from '@/core/say';
import { Button } from '@/ui/kit/Button';
import { Fact } from '@/ui/kit/Fact';
import { Link } from '@/ui/kit/Link';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Message } from '@/ui/kit/Message';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { orTell } from '../orTell';
import {
  CARTAO_DESBLOQUEADO,
  type DadosCadastro,
  type EnderecoCadastro,
  type RespostaAlteracaoCadastral,
} from '../records';
import type { AlteracaoCadastralRoutes } from '../routes';
import { CONFIRMATION_FAILED, validarCadastro } from '../services';
import { getCadastro, useCadastro } from '../useCadastro';
import { useReturnToList } from '../useReturnToList';
import { createInitialState } from '../values';

const CHANGED = 'Estes dados mudaram. Confira-os novamente.';

/** Somebody's registered data, which they may be asked to confirm. */
export function DetalheCadastro() {
  const opened = useParams<AlteracaoCadastralRoutes, 'DetalheCadastro'>();
  const load = useCadastro(opened.item, opened.desbloqueioCartao);
  return (
    <LoadContent contentContainerStyle={styles.content} load={load} title="Detalhes">
      {(item) => <Cadastro item={item} load={load} />}
    </LoadContent>
  );
}

interface CadastroProps {
  item: DadosCadastro;
  load: ReturnType<typeof useCadastro>;
}

function Cadastro({ item, load }: CadastroProps) {
  const showsDependants = usePermission(F.FUNC_ATUALIZACAO_CADASTRAL_MOSTRAR_END_DEPENDENTES);
  const enderecos = item.titular || showsDependants ? item.enderecos : undefined;

  return (
    <>
      <Fact label="Nome" value={nameOf(item)} />
      <Fact
        label="Data de nascimento"
        value={formatDate(dateUsToDate(item.nascimento), 'DD/MM/YYYY')}
      />
      <Fact label="Nome da mãe" value={item.nomeMae} />
      <Fact label="CPF" value={formataCpfCnpj(item.cpf)} />
      <Fact label="RG" value={item.rg} />
      <Fact label="Email" value={item.email} />
      <Fact label="PIS" value={item.pis} />
      <Fact label="Celular" value={formataTelefone(item.celular)} />
      {enderecos?.map((endereco, index) => (
        <Endereco endereco={endereco} key={endereco.id ?? index} />
      ))}
      <Confirmation item={item} key={item.numero} load={load} />
    </>
  );
}

const Endereco = ({ endereco }: { endereco: EnderecoCadastro }) => (
  <View style={styles.address}>
    <Text accessibilityRole="header" look="heading">
      Endereço {endereco.tipoEnderecoDesc}
    </Text>
    {endereco.faturamento && <Text look="label">Endereço de faturamento</Text>}
    <Fact label="Endereço" value={joined(', ', endereco.endereco, endereco.numero)} />
    <Fact label="Complemento" value={endereco.complemento} />
    <Fact label="Bairro" value={endereco.bairro} />
    <Fact label="CEP" value={formataCep(digitsOf(endereco.cep))} />
    <Fact label="Cidade" value={joined(' / ', endereco.municipio, endereco.estado)} />
    <Fact label="Telefone fixo" value={formataTelefone(endereco.telefone)} />
    <Fact label="Celular" value={formataTelefone(endereco.celular)} />
  </View>
);

function titleOf(resposta: Maybe<RespostaAlteracaoCadastral>) {
  if (resposta?.situacaoDesc) return resposta.situacaoDesc;
  const isUnblocked = resposta?.situacao === CARTAO_DESBLOQUEADO;
  return isUnblocked ? 'Cartão desbloqueado com sucesso.' : 'Dados confirmados';
}

/** Asks whether the data still hold. For some, a card is unblocked by the answer. */
function Confirmation({ item, load }: CadastroProps) {
  const { desbloqueioCartao } = useParams<AlteracaoCadastralRoutes, 'DetalheCadastro'>();
  const navigation = useNavigation<AlteracaoCadastralRoutes>();
  const returnToList = useReturnToList();
  const isInView = useInView();
  // Null once it has been read.
  const [resposta, setResposta] = useState<RespostaAlteracaoCadastral | null>();

  /** The member says yes to what they have read, which may not be on file any more. */
  async function confirmRead() {
    const ask = keepAsker();
    const today = isStale(load)
      ? await orTell(getCadastro(item), CONFIRMATION_FAILED)
      : success(item);
    if (!today.ok) return today;
    if (!isEqual(createInitialState(today.data), createInitialState(item))) {
      await load.reload();
      return failure(CHANGED);
    }
    return ask(() =>
      orTell(validarCadastro(item.numero ?? '', desbloqueioCartao), CONFIRMATION_FAILED),
    );
  }
  const [confirm, isSending] = usePress(confirmRead, {
    taken(answer) {
      const isSeen = isInView();
      setResposta(isSeen ? answer : null);
      if (!isSeen) say('success', titleOf(answer));
    },
  });

  // The answer outlives the question, which nobody asks any more.
  if (!item.validarCadastro && resposta === undefined) return null;

  function leave() {
    if (resposta?.situacao !== CARTAO_DESBLOQUEADO) return returnToList();
    navigation.navigate('DesbloqueioCartao');
    say('success', titleOf(resposta));
  }

  return (
    <View style={styles.question}>
      <Text look="strong">Os dados cadastrais estão atualizados?</Text>
      <Button label="Sim, confirmar dados" loading={isSending} onPress={confirm} type="green" />
      {item.editavel && (
        <Link
          config={{ color: colors.red }}
          label="Não, desejo solicitar alteração"
          onPress={() =>
            navigation.navigate('SolicitarAlteracao', {
              item,
              desbloqueioCartao,
              positivacao: undefined,
            })
          }
          style={styles.link}
        />
      )}
      <Message
        isVisible={resposta != null}
        message={resposta?.mensagemProtocolo}
        next={leave}
        onClose={() => setResposta(null)}
        title={titleOf(resposta)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  content: { gap: space.s },
  address: { gap: space.s, marginTop: space.m },
  question: { gap: space.m, marginTop: space.l },
  link: { alignSelf: 'center' },
});
