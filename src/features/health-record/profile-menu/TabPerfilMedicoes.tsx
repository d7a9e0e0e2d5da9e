import { StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import { dispatch, useAppSelector } from '@/core/store';
import { timeline, timelineAtributesTitles } from '@/features/timeline';
import { Collapse } from '@/ui/kit/Collapse';
import { Load } from '@/ui/kit/Load';
import { Skeleton } from '@/ui/kit/Skeleton';
import { Text } from '@/ui/Text';
import { careCard, colors, flex, row, space } from '@/ui/theme';
import { setComposicaoCorporal } from '../profile/slice';
import { carregarComposicaoCorporal, MEDIDAS } from './services';

/** The member's latest measures, and their body-mass index. */
export function TabPerfilMedicoes() {
  const kept = useAppSelector(({ perfilSaude }) => perfilSaude.composicaoCorporal);
  const seen = kept.altura === undefined ? undefined : kept;
  const load = useLoad(carregarComposicaoCorporal, [], {
    of: timeline,
    seen,
    save: (composicao) => dispatch(setComposicaoCorporal(composicao)),
  });

  return (
    <Load block="a composição corporal" load={load} skeleton={SKELETON}>
      {({ imc, ...medidas }) => (
        <Collapse
          header={<TabPerfilMedicoesHeader imc={imc} />}
          minHeight={48}
          onPress={() => logEvent('zl_mdc_imc_press')}
          style={styles.panel}
        >
          <View style={styles.rows}>
            {MEDIDAS.map((medida, place) => (
              <TabPerfilMedicoesAtributo
                isLast={place === MEDIDAS.length - 1}
                key={medida}
                title={timelineAtributesTitles[medida]}
                value={medidas[medida]}
              />
            ))}
          </View>
        </Collapse>
      )}
    </Load>
  );
}

const TabPerfilMedicoesHeader = ({ imc }: { imc: number | undefined }) => (
  <View style={styles.header}>
    <Text look="heading" weight="bold">
      Composição corporal
    </Text>
    {imc ? (
      <Text look="detail">
        Seu IMC é{' '}
        <Text look="detail" weight="bold">
          {imc.toFixed(2)}
        </Text>
      </Text>
    ) : (
      <Text look="detail">Sem IMC definido</Text>
    )}
  </View>
);

interface TabPerfilMedicoesAtributoProps {
  title: string;
  value: string | undefined;
  isLast: boolean;
}

const TabPerfilMedicoesAtributo = ({ title, value, isLast }: TabPerfilMedicoesAtributoProps) => (
  <View style={[styles.row, !isLast && styles.divided]}>
    <Text look="detail" style={flex}>
      {title}
    </Text>
    <Text look="label" style={[styles.value, !value && styles.none]}>
      {value || '-'}
    </Text>
  </View>
);

const SKELETON = <Skeleton blocks={[{ height: 64 }]} />;

const styles = StyleSheet.create({
  panel: careCard,
  header: { paddingHorizontal: space.m, paddingVertical: space.s },
  rows: { paddingBottom: space.s, paddingHorizontal: space.m },
  row: { ...row, gap: space.m, minHeight: 44, paddingVertical: space.s },
  divided: { borderBottomColor: colors.menuBorderGray, borderBottomWidth: 1 },
  value: { textAlign: 'right', width: 90 },
  none: { textAlign: 'center' },
});
