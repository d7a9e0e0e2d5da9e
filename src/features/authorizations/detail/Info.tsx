import { InfoItem, type InfoItemProps } from '@/ui/kit/InfoItem';

/** A row of the detail; nothing without a value. */
export const Info = (item: Pick<InfoItemProps, 'label' | 'value' | 'bold'>) =>
  item.value || item.value === 0 ? <InfoItem {...item} showBorderBottom={false} small /> : null;
