import { StyleSheet } from 'react-native';
import { Link, type LinkProps } from '@/ui/kit/Link';
import { colors, fonts } from '@/ui/theme';

interface TextLinkProps extends Omit<LinkProps, 'config'> {
  align?: 'left' | 'center' | 'right';
}

/** A link that stands by itself under a form. */
export const TextLink = ({ align = 'center', style, ...link }: TextLinkProps) => (
  <Link config={{ ...look, textAlign: align }} style={[styles[align], style]} {...link} />
);

const look = { color: colors.green, fontFamily: fonts.corviaSansSemiBold, size: 15 };

const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  center: { alignSelf: 'center' },
  right: { alignSelf: 'flex-end' },
});
