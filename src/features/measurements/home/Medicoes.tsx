import { StyleSheet, View } from 'react-native';
import { CardIot } from '@/features/devices/health-platform';
import { medicaoHomeAtributes } from '@/features/timeline';
import { LoadContent } from '@/ui/kit/LoadContent';
import { colors, space } from '@/ui/theme';
import { MedicaoNavigationButton } from '../MedicaoNavigationButton';
import { DispositivoModalConfirmation } from './DispositivoModalConfirmation';
import { MedicaoOption } from './MedicaoOption';
import { useDispositivos } from './useDispositivos';
import { useIntegracoes } from './useIntegracoes';
import { useResumo } from './useResumo';

/** The member's latest measurements, with what measures them. */
export function Medicoes() {
  const resumo = useResumo();
  const dispositivos = useDispositivos();
  const integracoes = useIntegracoes();

  /** What could not be brought in is missing here, and has its second try. */
  const load = {
    ...resumo,
    error: resumo.error ?? integracoes.error,
    isOutdated: resumo.isOutdated || integracoes.error !== undefined,
    reload: async () => void (await Promise.all([resumo.reload(), integracoes.reload()])),
  };

  return (
    <LoadContent load={load} title="Medições">
      {(resume) => (
        <View style={styles.page}>
          <CardIot />
          {medicaoHomeAtributes.map((atribute) => (
            <MedicaoOption
              atribute={atribute}
              dispositivos={dispositivos}
              isIncomplete={load.isIncomplete}
              key={atribute}
              resume={resume}
            />
          ))}
          <View style={styles.divider} />
          <MedicaoNavigationButton title="Registro de medidas" />
          <DispositivoModalConfirmation dispositivos={dispositivos} resumo={resume} />
        </View>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({
  page: { gap: space.m, paddingBottom: space.m },
  divider: { backgroundColor: colors.menuBorderGray, height: 1 },
});
