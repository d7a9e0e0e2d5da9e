import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { CODE } from '@/core/config';
import { digitsOf } from '@/core/format';
import { useLoad } from '@/core/hooks';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { useCartaoAtual, useUsuario } from '@/core/slices';
import { partOf } from '@/forms/draft';
import { among, Form, type Renewable } from '@/forms/Form';
import { AlertText } from '@/ui/kit/AlertText';
import { Content } from '@/ui/kit/Content';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { colors, space } from '@/ui/theme';
import { usePedido } from './draft';
import { OUTROS, type ParametrosSolicitacao, type TipoConta } from './records';
import type { ReembolsoRoutes } from './routes';
import { getParametroSolicitacao } from './services';
import { toSolicitacao } from './solicitacao';

const TIPOS_CONTA: { label: string; value: TipoConta }[] = [
  { label: 'Conta corrente', value: 'CONTA_CORRENTE' },
  { label: 'Conta poupança', value: 'CONTA_POUPANCA' },
];

/** Amount, reason, account and contact of a request. */
export function SolicitacaoReembolso() {
  const { data, put } = usePedido();
  const parametros = useLoad(getParametroSolicitacao, data.cartao?.numero && []);
  const { motivos, instituicoes } = parametros.data ?? {};

  function choose(cartao: Cartao) {
    // The selector names the first card too, which nobody has chosen.
    if (cartao.numero !== data.cartao?.numero) put({ cartao });
  }
  const selector = <UserCardSelect initialValue={data.cartao} onChange={choose} />;

  return (
    <Content fixedBar title="solicitação reembolso">
      {motivos?.length && instituicoes?.length ? (
        <Dados header={selector} load={parametros} parametros={{ motivos, instituicoes }} />
      ) : (
        <>
          {selector}
          {parametros.isLoading ? (
            <Loading size="large" />
          ) : (
            <Unavailable retry={parametros.error && parametros.reload} />
          )}
        </>
      )}
    </Content>
  );
}

const Unavailable = ({ retry }: { retry?: () => void }) => (
  <View style={styles.unavailable}>
    <AlertText
      look="instruction"
      style={styles.centred}
      text="Esta funcionalidade não esta disponível no momento, tente novamente mais tarde."
    />
    {retry && <Link config={{ color: colors.green }} label="Tentar novamente" onPress={retry} />}
  </View>
);

interface DadosProps {
  header: ReactNode;
  load: Renewable;
  parametros: ParametrosSolicitacao;
}

function Dados({ header, load, parametros }: DadosProps) {
  const navigation = useNavigation<ReembolsoRoutes>();
  const pedido = usePedido();
  const cartao = useCartaoAtual(pedido.data.cartao);
  const usuario = useUsuario();
  const motivos = [...(parametros.motivos ?? []), { id: OUTROS, descricao: 'Outros' }].map(
    ({ id, descricao }) => ({ label: descricao ?? '', value: id }),
  );
  const instituicoes = (parametros.instituicoes ?? []).map(({ codigo, descricao }) => ({
    label: [codigo, descricao].filter(Boolean).join(' - '),
    value: codigo,
  }));

  return (
    <Form
      campos={[
        { type: 'real', field: { name: 'valor', required: true }, props: { label: 'Valor' } },
        {
          type: 'select',
          field: { name: 'motivo', required: true, validation: among(motivos) },
          props: { label: 'Motivo', options: motivos },
        },
        {
          type: 'text',
          field: { name: 'motivoDescricao', required: 'whenShown' },
          conditionToRender: ({ motivo }) => motivo === OUTROS,
          props: { label: 'Especifique o motivo' },
        },
        {
          type: 'select',
          field: { name: 'instituicao', required: true, validation: among(instituicoes) },
          props: { label: 'Instituição', options: instituicoes },
        },
        {
          type: 'select',
          field: { name: 'tipoConta', required: true },
          props: { label: 'Tipo de conta', options: TIPOS_CONTA },
        },
        {
          type: 'number',
          field: { name: 'agencia', required: true },
          props: { label: 'Agência', mask: CODE, maxLength: 5 },
        },
        {
          type: 'number',
          field: { name: 'conta', required: true },
          props: { label: 'Conta', mask: CODE, maxLength: 10 },
        },
        {
          type: 'text',
          field: { name: 'nomeTitular', required: true },
          props: { label: 'Nome do titular da conta' },
        },
        { type: 'cpf', field: { name: 'cpf', required: true }, props: { label: 'CPF ou CNPJ' } },
        {
          type: 'component',
          field: 'contato',
          props: <SectionTitle label="Dados para contato" noPadding />,
        },
        { type: 'email', field: { name: 'email', required: true }, props: { label: 'Email' } },
        {
          type: 'any-phone',
          field: { name: 'celular', required: true },
          props: { label: 'Telefone' },
        },
      ]}
      draft={partOf(pedido, 'campos')}
      header={header}
      load={load}
      initialState={{
        cpf: digitsOf(usuario?.cpf),
        nomeTitular: usuario?.nome ?? '',
        celular: usuario?.celular ?? '',
        email: usuario?.email ?? '',
      }}
      onSubmit={(campos) => {
        if (!cartao) return;
        pedido.put({ solicitacao: toSolicitacao(cartao, parametros, campos) });
        navigation.navigate('SolicitacaoReembolsoAnexo');
      }}
      submitButton={{ label: 'CONTINUAR' }}
    />
  );
}

const styles = StyleSheet.create({
  unavailable: { alignItems: 'center', gap: space.m, paddingVertical: space.m },
  centred: { textAlign: 'center' },
});
