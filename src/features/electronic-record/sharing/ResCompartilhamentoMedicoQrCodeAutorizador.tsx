import { StyleSheet, View } from 'react-native';
import { useParams } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import type { ResRoutes } from '../routes';
import { Autorizador } from './Autorizador';
import { compartilharPorQrCode } from './services';

/** Opens the record to the doctor whose QR code was read. */
export function ResCompartilhamentoMedicoQrCodeAutorizador() {
  const medico = useParams<ResRoutes, 'ResCompartilhamentoMedicoQrCodeAutorizador'>();
  return (
    <Autorizador
      failure="Erro ao compartilhar QrCode"
      share={(hours) => compartilharPorQrCode(medico, hours)}
    >
      <View style={styles.medico}>
        <View style={flex}>
          <Text look="caption">Médico</Text>
          <Text look="heading">{medico.nomeMedico}</Text>
        </View>
        <svgIcons.CheckOutline />
      </View>
    </Autorizador>
  );
}

const styles = StyleSheet.create({ medico: { ...row, gap: space.m } });
