import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  interpolate,
  useAnimatedStyle,
  useSharedValue,
  withSpring,
} from 'react-native-reanimated';
import { clock } from '@/platform/clock';
import { device } from '@/platform/device';
import { type SpeechError, speech } from '@/platform/speech';
import { colors as colorsV2 } from '../colorsV2';
import { Icon } from '../icons/Icon';
import { Text } from '../Text';
import { space } from '../theme';
import { useLiveRegion } from '../useLiveRegion';
import { Touchable } from './Touchable';

export interface ComandoVozProps {
  onSpeechResults: (phrase: string) => void;
}

/** iOS calls every pause a result: only what is followed by quiet is the whole phrase. */
const QUIET = { ios: 2000, android: 1 };

/** Listens as soon as it is shown, and hands on what it understands. */
export function ComandoVoz({ onSpeechResults }: ComandoVozProps) {
  const [listening, setListening] = useState(false);
  const [error, setError] = useState<SpeechError['code']>();
  const [heard, setHeard] = useState<string>();
  const volume = useSharedValue(0);
  const cancelResult = useRef(() => {});
  // Errors only: an open microphone would take the screen reader's words for the member's.
  const live = useLiveRegion(error && ERRORS[error]);

  function start() {
    setError(undefined);
    setHeard(undefined);
    setListening(false);
    // Where speech cannot start, the microphone waits to be pressed again.
    speech.start('pt-BR').catch(() => {});
  }

  function stop() {
    speech.destroy();
    setListening(false);
    setHeard(undefined);
  }

  const finish = useEffectEvent((phrase: string) => {
    setListening(false);
    if (phrase) onSpeechResults(phrase);
  });

  const begin = useEffectEvent(start);

  useEffect(() => {
    const endings = [
      speech.onStart(() => setListening(true)),
      speech.onPartial(([text]) => setHeard(text)),
      speech.onVolume((level) => volume.set(withSpring(level))),
      speech.onError(({ code }) => {
        setListening(false);
        setError(code);
      }),
      speech.onResult(([phrase = '']) => {
        cancelResult.current();
        cancelResult.current = clock.after(QUIET[device.os], () => finish(phrase));
      }),
    ];
    begin();
    return () => {
      cancelResult.current();
      speech.stop();
      speech.destroy();
      for (const end of endings) end();
    };
  }, [volume]);

  const pulse = useAnimatedStyle(() => ({
    transform: [{ scale: interpolate(volume.get(), [-2, 6], [0.8, 1.6]) }],
  }));

  return (
    <View>
      <View {...live} style={styles.texts}>
        <Text color={colorsV2.black_80} size={20} style={styles.text}>
          {error ? ERRORS[error] : listening ? 'Ouvindo...' : 'Pressione o microfone para falar'}
        </Text>
        {!error && (
          <Text color={colorsV2.black_40} size={20} style={[styles.text, styles.heard]}>
            {heard || ' '}
          </Text>
        )}
      </View>
      {error !== 'denied' && (
        <View style={styles.buttonArea}>
          {listening && <Animated.View style={[styles.circle, styles.pulse, pulse]} />}
          <Touchable
            accessibilityLabel={listening ? 'Parar de ouvir' : 'Falar'}
            onPress={listening ? stop : start}
            style={[styles.circle, listening ? styles.active : styles.idle]}
          >
            <Icon name="microphone" size={24} color={colorsV2.white} />
          </Touchable>
        </View>
      )}
    </View>
  );
}

const ERRORS: Record<SpeechError['code'], string> = {
  denied: 'Para realizar uma busca por voz, verifique a permissão de microfone no seu dispositivo',
  failed: 'Não entendi, pressione o microfone para falar',
};

const styles = StyleSheet.create({
  texts: { alignItems: 'center', margin: space.m },
  text: { textAlign: 'center' },
  heard: { marginTop: space.m },
  buttonArea: { alignItems: 'center', justifyContent: 'center', margin: space.m },
  circle: {
    width: 60,
    height: 60,
    borderRadius: 60,
    alignItems: 'center',
    justifyContent: 'center',
  },
  pulse: { position: 'absolute', backgroundColor: colorsV2.green_20 },
  idle: { backgroundColor: colorsV2.black_40 },
  active: { backgroundColor: colorsV2.green },
});
