import { StyleSheet, View } from 'react-native';
import { GUIA_NACIONAL_URL, SUBSTITUICOES_URL } from '@/core/config';
import { useSingular } from '@/core/slices';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { visit } from '../address/reach';

/** What the app's directory doesn't hold. */
export function OutsideLinks() {
  const singular = useSingular();

  return (
    <View>
      <Sentence
        link="Guia Nacional Corvia"
        site={singular?.guiaMedicoNacional || GUIA_NACIONAL_URL}
        text="Para pesquisas em áreas não atendidas pelo app, acesse o"
      />
      <View style={styles.rule} />
      <Sentence
        link="Portal a internet"
        site={singular?.urlSubstituicoes || SUBSTITUICOES_URL}
        text="Para consultar as substituições de prestadores utilize o"
      />
    </View>
  );
}

const Sentence = ({ text, link, site }: Record<'text' | 'link' | 'site', string>) => (
  <Touchable
    accessibilityLabel={`${text} ${link}`}
    accessibilityRole="link"
    onPress={() => visit(site)}
    style={styles.sentence}
  >
    <Text look="detail">
      {text}{' '}
      <Text color={colors.darkGreen} look="label">
        {link}
        {'\u00a0'}
        <Icon name="external-link" size={12} />
      </Text>
    </Text>
  </Touchable>
);

const styles = StyleSheet.create({
  sentence: { paddingVertical: space.m },
  rule: { height: StyleSheet.hairlineWidth, backgroundColor: colors.menuBorderGray },
});
