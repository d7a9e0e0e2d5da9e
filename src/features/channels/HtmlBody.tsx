import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Maybe } from '@/core/maybe';
import { HTMLWrapper } from '@/features/publications/content';
import { colors, flex } from '@/ui/theme';

interface HtmlBodyProps {
  html: Maybe<string>;
  /** Stands above it, as a data URL. */
  picture?: string;
}

/** What the cooperative wrote, as the rest of a screen. */
export function HtmlBody({ html, picture }: HtmlBodyProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <View style={[flex, { paddingBottom: bottom }]}>
      <HTMLWrapper base64HeaderImg={picture} html={html} textColor={colors.darkGray} />
    </View>
  );
}
