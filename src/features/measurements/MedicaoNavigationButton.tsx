/*
 * Draws a bordered row that logs a tap and then opens the list of records, narrowed to one kind of
 * measurement if it was given one. The same optional kind decides both the name of the event and
 * the parameter of the route.
 */
import { StyleSheet, View } from 'react-native';
import { abbreviateWordWithFirstLetterFromSpacing } from '@/core/format';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import type { AtributoMedicao } from '@/features/timeline';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import type { MedicaoRoutes } from './routes';

interface MedicaoNavigationButtonProps {
  title: string;
  /** Shows this kind first; without it all are shown. */
  atribute?: AtributoMedicao;
}

/** Leads to the list of what was measured. */
export function MedicaoNavigationButton({ title, atribute }: MedicaoNavigationButtonProps) {
  // Typed with the routes of this feature, so a wrong screen name or parameter fails to compile.
  const navigation = useNavigation<MedicaoRoutes>();

  function open() {
    // Without a kind the event is zl_mdc_registro_medidas_route; with one, its abbreviation takes
    // the middle place. Reports that count these events depend on the exact text.
    const place = atribute
      ? abbreviateWordWithFirstLetterFromSpacing(atribute)
      : 'registro_medidas';
    logEvent(`zl_mdc_${place}_route`);
    // Another list may be open further back, with another kind.
    navigation.push('RegistrosMedicoes', { atribute });
  }

  return (
    <Touchable onPress={open} style={styles.button}>
      <svgIcons.EditSvg height={22} width={22} />
      <View style={flex}>
        <Text look="strong">{title}</Text>
        <Text look="footnote">Consulta e edição das medidas registradas</Text>
      </View>
      <Icon color={colors.green} name="thin-arrow-right" size={14} />
    </Touchable>
  );
}

/**
 * The shared styles are spread first so that the border colour and radius set here win over
 * theirs.
 */
const styles = StyleSheet.create({
  button: {
    ...row,
    ...borderWithRadius,
    borderColor: colors.lightGray9,
    borderRadius: 8,
    gap: space.m,
    padding: space.m,
  },
});
