import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Cartao, nameOf } from '@/core/member';
import { nomePrestador } from '@/features/directory';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { ModalSelecionarBeneficiario } from '../ModalSelecionarBeneficiario';
import type { DadosNovaLiberacao, Procedimento } from '../record';
import { type Editable, SummaryBlock } from './SummaryBlock';

type Showing<Field extends keyof DadosNovaLiberacao> = Editable & Pick<DadosNovaLiberacao, Field>;

interface DetalheBeneficiarioProps extends Editable {
  cartao: Cartao;
  handleChangeBeneficiario: (cartao: Cartao) => void;
}

export function DetalheBeneficiario({
  cartao,
  confirm,
  handleChangeBeneficiario,
}: DetalheBeneficiarioProps) {
  const [isChoosing, setChoosing] = useState(false);
  return (
    <>
      <SummaryBlock
        confirm={confirm}
        onEdit={() => setChoosing(true)}
        title="Dados do beneficiário"
      >
        <Text>{nameOf(cartao)}</Text>
      </SummaryBlock>
      <ModalSelecionarBeneficiario
        alterarCartao={handleChangeBeneficiario}
        cartao={cartao}
        listarCartoesMesmaRede
        onHide={() => setChoosing(false)}
        visible={isChoosing}
      />
    </>
  );
}

const Cidade = ({ cidade }: Pick<DadosNovaLiberacao, 'cidade'>) =>
  cidade && <Text>{`${cidade.nome} / ${cidade.uf}`}</Text>;

export function DetalheLocalRealizacao({
  localRealizacao: local,
  cidade,
  ...editable
}: Showing<'localRealizacao' | 'cidade'>) {
  const nome = local && nomePrestador(local);
  return (
    <SummaryBlock {...editable} title="Local de realização">
      {nome ? <Text>{nome}</Text> : null}
      <Cidade cidade={cidade} />
    </SummaryBlock>
  );
}

export const DetalheCidade = ({ cidade, confirm }: Showing<'cidade'>) => (
  <SummaryBlock confirm={confirm} title="Cidade de realização">
    <Cidade cidade={cidade} />
  </SummaryBlock>
);

export const DetalheSolicitante = ({ solicitante: quem, ...editable }: Showing<'solicitante'>) => (
  <SummaryBlock {...editable} title="Dados do profissional solicitante">
    <Text>
      {quem?.conselho} {quem?.conselhoNumero}-{quem?.conselhoUf}; {quem?.nome}
    </Text>
  </SummaryBlock>
);

export const DetalheProcedimentos = ({
  indicacaoClinica,
  procedimentos = [],
  ...editable
}: Showing<'indicacaoClinica' | 'procedimentos'>) => (
  <SummaryBlock {...editable} title="Dados do procedimento">
    {indicacaoClinica ? (
      <View>
        <Text look="caption">Indicação clínica</Text>
        <Text>{indicacaoClinica}</Text>
      </View>
    ) : null}
    {procedimentos.map((procedimento, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a corrected line may repeat the code of another
      <ItemProcedimento {...procedimento} key={index} />
    ))}
  </SummaryBlock>
);

const ItemProcedimento = ({ descricao, erro, codigo, qtdeSolicitada }: Procedimento) => (
  <View style={styles.procedure}>
    <Text look="caption">Descrição do procedimento:</Text>
    <Text look="label">{descricao || erro}</Text>
    <Text look="detail">Cód. do procedimento: {codigo}</Text>
    <Text look="detail">Quantidade solicitada: {qtdeSolicitada}</Text>
  </View>
);

export const DetalheAnexos = ({ fotos = [], ...editable }: Showing<'fotos'>) => (
  <SummaryBlock {...editable} isLast title="Anexos">
    <Text>{fotos.length} fotos anexadas</Text>
  </SummaryBlock>
);

const styles = StyleSheet.create({
  procedure: {
    borderLeftColor: colors.lightGray2,
    borderLeftWidth: 3,
    gap: space.xxs,
    marginTop: space.s,
    paddingLeft: space.s,
  },
});
