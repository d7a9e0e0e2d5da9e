import { Image, StyleSheet } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useBackPress } from '@/core/hooks';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { colors, space } from '@/ui/theme';

interface PreviewFotoDocumentoProps {
  uri: string;
  loading: boolean;
  onConfirm: () => void;
  onCancel: () => void;
}

/** Lies over the camera until the member has judged the photo. */
export function PreviewFotoDocumento({
  uri,
  loading,
  onConfirm,
  onCancel,
}: PreviewFotoDocumentoProps) {
  useBackPress(onCancel);

  return (
    <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.whole}>
      <Content onBackPress={onCancel} title="A foto ficou legível?">
        <Image
          accessible
          accessibilityLabel="Foto do documento"
          resizeMode="contain"
          source={{ uri }}
          style={styles.photo}
        />
        <Button label="Sim, continuar" loading={loading} onPress={onConfirm} type="green" />
        <Button
          disabled={loading}
          label="Não, tirar outra"
          onPress={onCancel}
          style={styles.again}
          type="lightGreen"
        />
      </Content>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  whole: { ...StyleSheet.absoluteFill, backgroundColor: colors.white },
  photo: { flexGrow: 1, marginBottom: space.xl, minHeight: 200 },
  again: { marginTop: space.m },
});
