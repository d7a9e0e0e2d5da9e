import { useWindowDimensions } from 'react-native';
import { space } from '@/ui/theme';

/** From one margin of the page to the other. */
export const useChartWidth = () => useWindowDimensions().width - 2 * space.m;
