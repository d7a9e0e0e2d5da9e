import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useTextScale } from '@/ui/useTextScale';

/** What stands around the text of a field that is chosen in: its frame and its icon. */
const FRAME = 70;

interface RoomForProps {
  /** The width of the field's longest text, in texts of the usual size. */
  text: number;
  children: ReactNode;
}

/** Holds a field in a row that wraps: beside another one only where both can be read whole. */
export function RoomFor({ text, children }: RoomForProps) {
  const flexBasis = FRAME + text * useTextScale();
  return <View style={{ flexBasis, flexGrow: 1 }}>{children}</View>;
}
