import { lazy, type ReactNode, Suspense } from 'react';
import { View } from 'react-native';
import type { MapProps } from '@/platform/mapProps';

const PhoneMap = lazy(async () => ({
  default: (await import('@/platform/phoneMap.native')).PhoneMap,
}));

/** The map's native part is large and loads with the first map on screen. */
export function MapView({ style, ...props }: MapProps): ReactNode {
  return (
    <View style={[{ flexGrow: 1 }, style]}>
      <Suspense fallback={null}>
        <PhoneMap {...props} />
      </Suspense>
    </View>
  );
}
