import { StyleSheet, View } from 'react-native';
import { abbreviateWordWithFirstLetterFromSpacing } from '@/core/format';
import { FUNCIONALIDADES } from '@/core/funcionalidades';
import { useToday } from '@/core/hooks';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { hasDeviceModules } from '@/features/devices/device-layer';
import { type AtributoDispositivo, NamesFromAttribute } from '@/features/devices/devices';
import {
  formataValorPorAtributo,
  type medicaoHomeAtributes,
  type ResumoMedicoes,
  timelineAtributesTitles,
  timelineUnits,
} from '@/features/timeline';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { DispositivoBanner } from '../DispositivoBanner';
import { ImcStatus } from '../ImcStatus';
import type { MedicaoRoutes } from '../routes';
import { useMedicaoForm } from '../useMedicaoForm';
import { DispositivoStrip } from './DispositivoStrip';
import { quando } from './quando';
import { type AtributoRelogio, Relogio } from './Relogio';
import type { Dispositivos } from './useDispositivos';

type AtributoHome = (typeof medicaoHomeAtributes)[number];
type AtributoCard = Exclude<AtributoHome, 'passos_freq_sono'>;

const isForDispositivo = (atribute: AtributoHome): atribute is AtributoDispositivo =>
  atribute in NamesFromAttribute;

const PICTURES = {
  glicemia: svgIcons.GlicemiaSvg,
  pressao_arterial: svgIcons.PressaoSvg,
  peso: svgIcons.WeightmeterSvg,
  altura: svgIcons.AlturaSvg,
  circunferencia_abdominal: svgIcons.AbdomenSvg,
  circunferencia_quadril: svgIcons.QuadrilSvg,
};

interface MedicaoOptionProps {
  atribute: AtributoHome;
  resume: ResumoMedicoes;
  /** What it lacks may be there all the same. */
  isIncomplete: boolean;
  dispositivos: Dispositivos;
}

/** The latest measurement of a kind, which leads to a new one, and the device that takes it. */
export function MedicaoOption({
  atribute,
  resume,
  isIncomplete,
  dispositivos,
}: MedicaoOptionProps) {
  const navigation = useNavigation<MedicaoRoutes>();
  const form = useMedicaoForm();
  const isAllowed = usePermission(FUNCIONALIDADES.ZL_PAGE_DISPOSITIVOS_IOT);
  const hasDispositivos = isAllowed && hasDeviceModules();

  const log = (pressed: AtributoCard | AtributoRelogio) =>
    logEvent(`zl_mdc_card_${abbreviateWordWithFirstLetterFromSpacing(pressed)}`);

  function measure(kind: AtributoCard) {
    log(kind);
    form.add(kind, resume[kind]);
  }

  function review(kind: AtributoRelogio) {
    log(kind);
    navigation.navigate('MedicoesDashboard', { atribute: kind });
  }

  return (
    <View style={styles.card}>
      {atribute === 'passos_freq_sono' ? (
        <Relogio handlePress={review} resume={resume} />
      ) : (
        <UltimaMedicao
          atribute={atribute}
          isIncomplete={isIncomplete}
          onPress={() => measure(atribute)}
          record={resume[atribute]}
        />
      )}
      {hasDispositivos && isForDispositivo(atribute) && (
        <DispositivoStrip atribute={atribute} dispositivos={dispositivos} />
      )}
    </View>
  );
}

interface UltimaMedicaoProps {
  atribute: AtributoCard;
  record: ResumoMedicoes[AtributoCard];
  isIncomplete: boolean;
  onPress: () => void;
}

function UltimaMedicao({ atribute, record, isIncomplete, onPress }: UltimaMedicaoProps) {
  const Picture = PICTURES[atribute];
  const today = useToday();
  return (
    <Touchable onPress={onPress} style={styles.measurement}>
      <View style={styles.line}>
        <Picture height={22} width={22} />
        <Text look="strong" style={flex} weight="bold">
          {timelineAtributesTitles[atribute]}
        </Text>
        <Icon color={colors.green} name="thin-arrow-right" size={14} />
      </View>
      {record ? (
        <>
          <Text look="caption">{quando(record, today)}</Text>
          <View style={styles.values}>
            <Text size={20} weight="bold">
              {formataValorPorAtributo(record, false) || '-'}
              <Text look="caption">{` ${timelineUnits[atribute] ?? ''}`}</Text>
            </Text>
            {atribute === 'peso' && <ImcStatus registro={record} />}
            <DispositivoBanner record={record} />
          </View>
        </>
      ) : (
        <Text look="detail">{isIncomplete ? '-' : 'Você ainda não tem nenhum registro.'}</Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: {
    ...careCard,
    paddingHorizontal: space.m,
    paddingTop: space.m,
  },
  measurement: { gap: space.xs, paddingBottom: space.m },
  line: { ...row, gap: space.s },
  values: { ...row, columnGap: space.m, flexWrap: 'wrap', rowGap: space.xs },
});
