import { Dimensions } from 'react-native';

const { height, width } = Dimensions.get('window');

export const isTablet = Math.min(height, width) >= 600;

/** Read once: a card keeps its height when the phone turns. */
export const CAROUSEL_HEIGHT = isTablet ? 200 : width / 2.5;
