import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { links } from '@/platform/links';
import { TextStyleGuide } from '../styleGuide';
import { Text } from '../Text';
import { colors, space } from '../theme';
import { Button } from './Button';
import { CircleButton } from './CircleButton';
import { Loading } from './Loading';
import { useRefused } from './useAccess';

export interface CameraPermissionProps {
  children?: ReactNode;
  /** Leaves a page whose only way back lies in what is shown with the permission. */
  onBack?: () => void;
  style?: StyleProp<ViewStyle>;
}

const CAMERA = ['camera'] as const;

/** Asks for the camera before it shows what needs it. */
export function CameraPermission({ children, onBack, style }: CameraPermissionProps) {
  const refused = useRefused(CAMERA);

  if (!refused) return null;
  return (
    <View style={[styles.container, style]}>
      {refused.length > 0 ? <NotAuthorized onBack={onBack} /> : children}
    </View>
  );
}

export function NotAuthorized({ onBack }: Pick<CameraPermissionProps, 'onBack'>) {
  const { top } = useSafeAreaInsets();

  return (
    <View style={styles.refusal}>
      {onBack && (
        <CircleButton
          icon="line-arrow-left"
          onPress={onBack}
          style={[styles.back, { top: top + space.m }]}
        />
      )}
      <Text style={styles.text}>Sua permissão para utilizar a câmera é necessária.</Text>
      <Button
        type="green"
        label="Permitir acesso à câmera"
        onPress={() => links.openSettings().catch(() => {})}
      />
    </View>
  );
}

/** Used by no screen: it stands here because the app's design has it. */
export function PendingView() {
  return (
    <View style={styles.pending}>
      <Loading color={colors.white} />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, backgroundColor: colors.black },
  refusal: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: space.m,
    backgroundColor: colors.black,
  },
  back: { left: space.m, position: 'absolute' },
  text: {
    ...TextStyleGuide,
    color: colors.white,
    opacity: 0.5,
    marginBottom: space.m,
    textAlign: 'center',
  },
  pending: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
