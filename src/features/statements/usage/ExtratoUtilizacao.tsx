/*
 * Shows the statement of one card for one month or semester, with its totals, its entries and the
 * PDF. The outer component settles which card comes first; the inner one holds the chosen card and
 * period, and these form the arguments of the request. The answer feeds the summary above, the
 * rows of the list and the download link below. A press on a row or on the header icon leads on to
 * the details or the data sheet.
 */
import isEqual from 'fast-deep-equal';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { formatDate } from '@/core/format';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad } from '@/core/hooks';
import type { Maybe } from '@/core/maybe';
import type { Cartao } from '@/core/member';
import { useNavigation, useParams } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Content } from '@/ui/kit/Content';
import { ListContent } from '@/ui/kit/ListContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { UserCardSelect } from '@/ui/kit/UserCardSelect';
import { space } from '@/ui/theme';
import { NoCartao } from '../components/NoCartao';
import { ButtonDownloadPDF, useDownloadPdf } from '../pdf/ButtonDownloadPDF';
import { asRows, ExtratoRow } from './ExtratoRow';
import { PeriodPicker } from './PeriodPicker';
import { NO_USES, ResumoExtrato } from './ResumoExtrato';
import type { ExtratoUtilizacaoRoutes } from './routes';
import { getExtratoUtilizacao, type LancamentoUtilizacao } from './services';
import { useCartao } from './useCartao';
import { type Choice, usePeriodo } from './usePeriodo';

const TITLE = 'Extrato de utilização';

export function ExtratoUtilizacao() {
  const { cartao, periodo } = useParams<ExtratoUtilizacaoRoutes, 'ExtratoUtilizacao'>();
  // The param may be a whole card or just its number. Both are reduced to the number, so the card
  // in use comes from `useCartao` and not from the params.
  const first = useCartao(typeof cartao === 'string' ? cartao : cartao?.numero);

  // `Extrato` copies `first` into its state on mount only. The key gives it a new instance when
  // another card comes first, which would otherwise not reach that state.
  if (first) return <Extrato first={first} key={first.numero} month={periodo} />;
  return (
    <Content title={TITLE}>
      <NoCartao />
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
  // `asked` only decides whether there is something to request. The month and the semester both go
  // along, and the service picks from them by `tipoExtrato`.
  const { data, ...load } = useLoad(
    getExtratoUtilizacao,
    asked && [
      { numeroBeneficiario: cartao.numero, periodo: mes, tipoExtrato, periodoSemestre: semestre },
    ],
  );
  const { error, isOutdated, reload } = load;
  const pdf = useDownloadPdf();
  // Card and period are locked while a statement loads and also while its PDF downloads, so the
  // selection can't move away from the file under way.
  const readOnly = load.isLoading || pdf.isDownloading;
  // What merely grew old stays in view. What the member has asked for and not got is no statement.
  const extrato = error && !isOutdated ? undefined : data;
  // Undefined while there is no statement to show, which differs from the empty array of a
  // statement without entries.
  const rows = extrato && asRows(extrato.lancamentos, extrato.totais);

  // A period that is confirmed is asked for, also when it is the one that is shown.
  function choose(next: Partial<Choice>) {
    // Merging the choice into what is shown tells whether anything changes. The comparison is by
    // content, since a month picked again may be a new Date object of equal time. If nothing
    // changes, the arguments of the request stay equal too, so the reload has to be explicit;
    // otherwise the new period changes them.
    const shown = { mes, semestre };
    if (isEqual({ ...shown, ...next }, shown)) void reload();
    periodo.choose(next);
  }

  // Uses the card chosen at the moment, which may no longer be `first`.
  const openDados = () => navigation.navigate('DadosBeneficiario', { cartao: cartao.numero });
  // An entry doesn't say whose it is, so the chosen card is added for the details screen to name.
  const openDetalhes = (lancamento: LancamentoUtilizacao) =>
    navigation.navigate('DetalhesExtratoUtilizacao', {
      extrato: { ...lancamento, usuario: cartao },
    });

  // When no period can be asked for, the list gets an empty array, so it has a result to show and
  // not a missing one. The download needs both the permission and at least one row; `Boolean`
  // keeps a length of 0 from being rendered as a child. Rows are keyed by index because the
  // entries carry no identifier.
  return (
    <ListContent
      above={
        <>
          <UserCardSelect initialValue={first} onChange={setCartao} readOnly={readOnly} />
          <PeriodPicker periodo={{ ...periodo, choose }} readOnly={readOnly} />
          {extrato && <ResumoExtrato totais={extrato.totais} />}
        </>
      }
      below={
        mayDownload &&
        Boolean(rows?.length) && (
          <ButtonDownloadPDF
            {...pdf}
            link={extrato?.linkDownload}
            periodo={mes}
            prefix="extrato-utilizacao"
            style={styles.pdf}
          />
        )
      }
      empty={NO_USES}
      list={{ ...load, data: asked ? rows : [] }}
      renderRow={(item) => <ExtratoRow item={item} onPress={openDetalhes} />}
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
