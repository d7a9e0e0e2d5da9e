import { Text as KitText, type TextProps } from '@/ui/Text';

/** Text on a card, which has its place: the phone's text size does not enlarge it. */
export const Text = (props: TextProps) => <KitText {...props} maxFontSizeMultiplier={1} />;
