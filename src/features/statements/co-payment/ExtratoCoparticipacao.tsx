import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { formatarReais, formatDate } from '@/core/format';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useLoadByKey } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { useCartoes, useSingular, useUsuario } from '@/core/slices';
import { clock } from '@/platform/clock';
import { ListContent } from '@/ui/kit/ListContent';
import { Periodo } from '@/ui/kit/Periodo';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { SemCartao } from '../components/SemCartao';
import { ButtonDownloadPDF } from '../pdf/ButtonDownloadPDF';
import { LinhaCoparticipacao, linhasOf } from './LinhaCoparticipacao';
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
  const cooperative = useSingular()?.codigo;
  const cartoes = useCartoes();
  const [today] = useState(clock.date);
  const [mes, setMes] = useState(today);

  const periodo = formatDate(mes, 'YYYYMM');
  const { data, error, isLoading, reload } = useLoadByKey(
    cartao ? `${cartao} ${cooperative} ${periodo}` : undefined,
    () => getExtratoCoparticipacao(cartao ?? '', periodo),
    { refresh: mes },
  );
  const extrato = error ? undefined : data;
  const linhas = extrato && linhasOf(extrato.lancamentos, cartoes);

  const openDetalhe = (lancamento: LancamentoCoparticipacao) =>
    navigation.navigate('DetalhesExtratoCoparticipacao', { extrato: lancamento });

  return (
    <ListContent
      above={
        <>
          <Periodo
            maxDate={new Date(today.getFullYear(), today.getMonth() + MONTHS_AHEAD)}
            minDate={FIRST_MONTH}
            onChange={setMes}
            readOnly={isLoading}
            value={mes}
          />
          {extrato?.lancamentos.length ? (
            <View style={styles.total}>
              <View>
                <Text color={colors.grayLight} look="detail">
                  {wording.total}
                </Text>
                <Text look="headline">{formatarReais(extrato.total)}</Text>
              </View>
              {mayDownload && (
                <ButtonDownloadPDF
                  link={extrato.linkDownload}
                  periodo={mes}
                  prefix="extrato-copart"
                />
              )}
            </View>
          ) : null}
        </>
      }
      empty={cartao ? wording.empty : <SemCartao />}
      list={{ data: cartao ? linhas : [], error, isLoading, reload }}
      renderRow={(linha) => (
        <LinhaCoparticipacao linha={linha} onPress={openDetalhe} valueLabel={wording.value} />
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
