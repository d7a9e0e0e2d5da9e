// What the status and the form have in common.
import { StyleSheet } from 'react-native';
import { Link } from '@/ui/kit/Link';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { colors, space } from '@/ui/theme';

export const Banner = () => (
  <SectionTitle customStyle={styles.banner} label="Informações do débito automático" noPadding />
);

export const CancelLink = ({ label, onPress }: { label: string; onPress: () => void }) => (
  <Link config={{ color: colors.red }} label={label} onPress={onPress} style={styles.link} />
);

/**
 * `Banner` and `CancelLink` read `styles` when they render, by which time this constant is set.
 * Reading it while the module loads, above this line, would throw.
 */
const styles = StyleSheet.create({
  banner: { marginVertical: space.s, paddingBottom: space.m, paddingTop: space.m },
  link: { alignSelf: 'center', marginVertical: space.m },
});
