import { useWindowDimensions } from 'react-native';
import { FONT_SIZE_MULTIPLIER } from './theme';

/** By how much the app's texts are enlarged now. What has to grow with them is multiplied by it. */
export const useTextScale = (most = FONT_SIZE_MULTIPLIER) =>
  Math.min(useWindowDimensions().fontScale, most);
