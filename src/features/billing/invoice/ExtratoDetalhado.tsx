import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { useParams } from '@/core/navigation';
import { useUsuario } from '@/core/slices';
import { openLink } from '@/core/util/open';
import { svgIcons } from '@/ui/icons/svgIcons';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { IconLink } from '../components/IconLink';
import { ResumoBoleto } from '../components/ResumoBoleto';
import type { BoletosRoutes } from '../routes';
import { type FaturaDetalhada, getFaturaDetalhada } from '../services';
import { ExtratoDetalhadoBeneficiario } from './ExtratoDetalhadoBeneficiario';

/** What a bill charges for each of the members that it covers. */
export function ExtratoDetalhado() {
  const { boleto } = useParams<BoletosRoutes, 'ExtratoDetalhadoBoletos'>();
  const { doc } = boleto;
  const cartao = useUsuario()?.cartao;
  const fatura = useLoad(getFaturaDetalhada, !!cartao && !!doc && [cartao, doc], {
    // A bill without a number has nothing more to tell.
    given: cartao && doc ? undefined : {},
  });
  const summary = <ResumoBoleto boleto={boleto} />;

  return (
    <LoadContent
      load={fatura}
      skeleton={
        <>
          {summary}
          <ExtratoDetalhadoLoading />
        </>
      }
      title="Fatura detalhada"
    >
      {(data) => (
        <>
          {summary}
          <Shares {...data} />
        </>
      )}
    </LoadContent>
  );
}

const ExtratoDetalhadoLoading = () => <Skeleton blocks={Array(3).fill({ height: 60 })} />;

const Shares = ({ beneficiarios, link }: FaturaDetalhada) => (
  <View>
    {beneficiarios?.map((item, index) => (
      <ExtratoDetalhadoBeneficiario item={item} key={item.cartao ?? index} />
    ))}
    <Text look="caption" style={styles.note}>
      Gastos referentes ao valor original da fatura
    </Text>
    {link ? (
      <IconLink
        icon={svgIcons.IconDownload}
        label="Baixar fatura detalhada em pdf"
        onPress={() => openLink(link, 'Não foi possível abrir a fatura detalhada.')}
      />
    ) : null}
  </View>
);

const styles = StyleSheet.create({
  note: { marginVertical: space.m },
});
