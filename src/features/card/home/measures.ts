import { Dimensions } from 'react-native';
import { isTablet } from '@/ui/styleGuide';

const { width } = Dimensions.get('window');

/** Read once: a card keeps its height when the phone turns. */
export const CAROUSEL_HEIGHT = isTablet ? 200 : width / 2.5;

/** How much of a card beside the one in front is seen. */
export const ASIDE = 0.3;
