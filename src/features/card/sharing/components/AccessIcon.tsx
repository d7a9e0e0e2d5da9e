/*
 * Draws the green card when on, the gray one otherwise.
 */
import { svgIcons } from '@/ui/icons/svgIcons';

export const AccessIcon = ({ isOn }: { isOn: boolean }) =>
  isOn ? <svgIcons.IconPersonalCardGreen /> : <svgIcons.IconPersonalCardGray />;
