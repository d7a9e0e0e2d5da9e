import { Link, type LinkProps } from '@/ui/kit/Link';
import { colors, fonts } from '@/ui/theme';

/** A link that stands by itself under a form. */
export const TextLink = (props: Omit<LinkProps, 'config'>) => <Link config={config} {...props} />;

const config = { color: colors.green, fontFamily: fonts.corviaSansSemiBold, size: 15 };
