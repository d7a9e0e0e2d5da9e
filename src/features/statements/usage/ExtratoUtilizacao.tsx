import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate } from '@/core/format';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoadByKey } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Content } from '@/ui/kit/Content';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { SemCartao } from '../components/SemCartao';
import { ButtonDownloadPDF } from '../pdf/ButtonDownloadPDF';
import { EscolhaPeriodo } from './EscolhaPeriodo';
import { LinhaExtrato, linhasOf } from './LinhaExtrato';
import { NO_USES, ResumoExtrato } from './ResumoExtrato';
import type { ExtratoUtilizacaoRoutes } from './routes';
import { getExtratoUtilizacao, type LancamentoUtilizacao } from './services';
import { useCartao } from './useCartao';
import { useOpening } from './useOpening';
import { usePeriodo } from './usePeriodo';

const TITLE = 'Extrato de utilização';

export function ExtratoUtilizacao() {
  const { cartao, periodo, turn } = useOpening();
  const first = useCartao(typeof cartao === 'string' ? cartao : cartao?.numero);

  if (first) return <Extrato first={first} key={`${first.numero} ${turn}`} month={periodo} />;
  return (
    <Content title={TITLE}>
      <SemCartao />
    </Content>
  );
}

function Extrato({ first, month }: { first: Cartao; month: Maybe<string> }) {
  const navigation = useNavigation<ExtratoUtilizacaoRoutes>();
  const mayDownload = usePermission(FUNCIONALIDADES.FUNC_EXTRATO_UTILIZACAO_DOWNLOAD_PDF);
  const [cartao, setCartao] = useState(first);
  const periodo = usePeriodo(month);
  const { tipoExtrato, isSemestral, mes, semestre } = periodo;

  // A cooperative that has not closed a semester yet has no statement to ask for.
  const asked = isSemestral ? semestre?.competenciaInicial : formatDate(mes, 'YYYYMM');
  const { data, error, isLoading, reload } = useLoadByKey(
    asked ? `${cartao.numero} ${tipoExtrato} ${asked}` : undefined,
    () =>
      getExtratoUtilizacao({
        numeroBeneficiario: cartao.numero,
        periodo: mes,
        tipoExtrato,
        periodoSemestre: semestre,
      }),
    { refresh: periodo.choice },
  );
  const extrato = error ? undefined : data;
  const linhas = extrato && linhasOf(extrato.lancamentos, extrato.totais);

  const openDados = () => navigation.navigate('DadosBeneficiario', { cartao: cartao.numero });
  const openDetalhes = (lancamento: LancamentoUtilizacao) =>
    navigation.navigate('DetalhesExtratoUtilizacao', {
      extrato: { ...lancamento, usuario: cartao },
    });

  return (
    <ListContent
      above={
        <>
          <UserCardSelect initialValue={first} onChange={setCartao} readOnly={isLoading} />
          <EscolhaPeriodo periodo={periodo} readOnly={isLoading} />
          {extrato && <ResumoExtrato totais={extrato.totais} />}
        </>
      }
      below={
        mayDownload &&
        Boolean(linhas?.length) && (
          <ButtonDownloadPDF
            link={extrato?.linkDownload}
            periodo={mes}
            prefix="extrato-utilizacao"
            style={styles.pdf}
          />
        )
      }
      empty={NO_USES}
      list={{ data: asked ? linhas : [], error, isLoading, reload }}
      renderRow={(linha) => <LinhaExtrato linha={linha} onPress={openDetalhes} />}
      right={[{ icon: 'info', accessibilityLabel: 'Dados do beneficiário', onPress: openDados }]}
      rowKey={(_, index) => index}
      skeleton={<ListaLoading />}
      title={TITLE}
    />
  );
}

const ENTRY = { height: 100 };

const ListaLoading = () => (
  <Skeleton
    blocks={[
      { height: 20, width: '50%' },
      { height: 80 },
      { height: 20, width: '33%' },
      ...[ENTRY, ENTRY, ENTRY],
    ]}
  />
);

const styles = StyleSheet.create({
  pdf: { alignSelf: 'center', marginTop: space.s },
});
