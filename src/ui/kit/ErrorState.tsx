import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { openFromAnywhere } from '@/core/navigation';
import { images } from '../images';
import { colors, fonts, space } from '../theme';
import { Button } from './Button';
import { Link } from './Link';
import { StateMessage } from './StateMessage';

export interface ErrorStateProps {
  title?: string;
  text?: string;
  buttonLabel?: string;
  /** Loads the screen's data again. */
  onPressRefresh?: () => void;
  /** The failure, which goes with a request for support. */
  error?: unknown;
  showButtonSuporte?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** Fills a screen whose data failed to load. */
export function ErrorState({
  title,
  text = 'Ocorreu um problema para carregar as informações, aguarde alguns instantes e tente novamente',
  buttonLabel,
  onPressRefresh,
  error = {},
  showButtonSuporte = true,
  style,
}: ErrorStateProps) {
  const { bottom } = useSafeAreaInsets();

  return (
    <View style={[styles.container, { paddingBottom: bottom + 30 }, style]}>
      <View style={styles.content}>
        <StateMessage
          picture={images.stateError}
          text={text}
          title={title || 'Problemas ao carregar'}
        />
        <Button
          label={buttonLabel || 'Tentar novamente'}
          onPress={onPressRefresh}
          style={styles.button}
          type="lightGreen"
        />
      </View>
      {showButtonSuporte && (
        <Link
          config={linkConfig}
          label="Precisa de ajuda?"
          onPress={() =>
            openFromAnywhere('Suporte', { error: null, errorString: JSON.stringify(error) })
          }
          style={styles.link}
        />
      )}
    </View>
  );
}

const linkConfig = {
  color: colors.green,
  fontFamily: fonts.corviaSansSemiBold,
  backgroundColor: colors.transparent,
  onClickBackgroundColor: colors.transparent,
};

const styles = StyleSheet.create({
  container: { flexGrow: 1, paddingHorizontal: space.m },
  content: { alignItems: 'center', flexGrow: 1, justifyContent: 'center' },
  button: { marginTop: space.xl, paddingHorizontal: space.l },
  link: { alignSelf: 'center', marginTop: space.xl },
});
