import type { ViewStyle } from 'react-native';

/** What is merely hidden, a browser scrolls into view when the keyboard reaches it. */
export const clipped = { overflow: 'clip' } as unknown as ViewStyle;
