import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatDate, formatReais, instantOf } from '@/core/format';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoad, useToday } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCartoes, useUsuario } from '@/core/slices';
import { ListContent } from '@/ui/kit/ListContent';
import { Periodo } from '@/ui/kit/Periodo';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { NoCartao } from '../components/NoCartao';
import { ButtonDownloadPDF, useDownloadPdf } from '../pdf/ButtonDownloadPDF';
import { asRows, CoparticipacaoRow } from './CoparticipacaoRow';
import type { ExtratoCoparticipacaoRoutes } from './routes';
import { getExtratoCoparticipacao, type LancamentoCoparticipacao } from './services';
import { useWording } from './useWording';

const FIRST_MONTH = new Date(2018, 0);
const MONTHS_AHEAD = 3;

export function ExtratoCoparticipacao() {
  const navigation = useNavigation<ExtratoCoparticipacaoRoutes>();
  const wording = useWording();
  const mayDownload = usePermission(FUNCIONALIDADES.FUNC_EXTRATO_COPARTICIPACAO_DOWNLOAD_PDF);
  const cartao = useUsuario()?.cartao;
  const cartoes = useCartoes();
  const today = instantOf(useToday());
  const [chosen, setMes] = useState<Date>();
  const mes = chosen ?? today;

  const periodo = formatDate(mes, 'YYYYMM');
  const { data, ...load } = useLoad(getExtratoCoparticipacao, cartao && [cartao, periodo]);
  const { error, isLoading, isOutdated, reload } = load;
  const pdf = useDownloadPdf();
  // What merely grew old stays in view. What the member has asked for and not got is no statement.
  const extrato = error && !isOutdated ? undefined : data;
  const rows = extrato && asRows(extrato.lancamentos, cartoes);

  // A month that is confirmed is asked for, also when it is the one that is shown.
  function choose(next: Date) {
    if (formatDate(next, 'YYYYMM') === periodo) void reload();
    setMes(next);
  }

  const openDetalhe = (lancamento: LancamentoCoparticipacao) =>
    navigation.navigate('DetalhesExtratoCoparticipacao', { extrato: lancamento });

  return (
    <ListContent
      above={
        <>
          <Periodo
            maxDate={new Date(today.getFullYear(), today.getMonth() + MONTHS_AHEAD)}
            minDate={FIRST_MONTH}
            onChange={choose}
            readOnly={isLoading || pdf.isDownloading}
            value={mes}
          />
          {extrato?.lancamentos.length ? (
            <View style={styles.total}>
              <View>
                <Text color={colors.grayLight} look="detail">
                  {wording.total}
                </Text>
                <Text look="headline">{formatReais(extrato.total)}</Text>
              </View>
              {mayDownload && (
                <ButtonDownloadPDF
                  {...pdf}
                  link={extrato.linkDownload}
                  periodo={mes}
                  prefix="extrato-copart"
                />
              )}
            </View>
          ) : null}
        </>
      }
      empty={cartao ? wording.empty : <NoCartao />}
      list={{ ...load, data: cartao ? rows : [] }}
      renderRow={(item) => (
        <CoparticipacaoRow item={item} onPress={openDetalhe} valueLabel={wording.value} />
      )}
      rowKey={(_, index) => index}
      skeleton={<Skeleton blocks={BLOCKS} />}
      title={wording.title}
    />
  );
}

const ENTRY = { height: 100 };
const BLOCKS = [
  { height: 20, width: '50%' as const },
  { height: 20, width: '33%' as const },
  ...[ENTRY, ENTRY, ENTRY],
];

const styles = StyleSheet.create({
  total: { ...row, flexWrap: 'wrap', gap: space.s, justifyContent: 'space-between' },
});
