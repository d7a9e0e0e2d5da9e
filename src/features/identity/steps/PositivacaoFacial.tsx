import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import successAnimation from '@/assets/animations/success.json';
import { newDate } from '@/core/format';
import { useInView } from '@/core/hooks';
import { type ApiError, attempt, type Outcome } from '@/core/http';
import { type Position, positionWhileMemberStays } from '@/core/location';
import { MINUTE } from '@/core/util/durations';
import { clock } from '@/platform/clock';
import { haptics } from '@/platform/haptics';
import type { Picture } from '@/platform/images';
import { Animation } from '@/platform/media';
import { Icon } from '@/ui/icons/Icon';
import { svgIcons } from '@/ui/icons/svgIcons';
import { images } from '@/ui/images';
import { CameraPermission } from '@/ui/kit/CameraPermission';
import { Message } from '@/ui/kit/Message';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { FaceScan, type FaceScanHandle } from '../capture/FaceScan';
import { FAILURES } from '../services';
import { TudoCerto } from './TudoCerto';

export interface PositivacaoFacialProps<Answer> {
  /** Has the photo checked, and stores what follows from it. */
  onFaceScan: (foto: string, position?: Position) => Promise<Outcome<Answer>>;
  /** The member has read that all went well. */
  onFinish: (answer: Answer) => unknown;
  /** Gets what stands before the first colon of a failure's message; true: nothing more to show. */
  onError?: (prefix: string) => Promise<boolean>;
}

interface Success<Answer> {
  answer: Answer;
  /** Until the check expires. */
  minutes: number;
}

interface Explanation {
  title: string;
  message: string;
}

/** The face check of every flow: a living face, its photo, and what became of it. */
export function PositivacaoFacial<Answer>({
  onFaceScan,
  onFinish,
  onError,
}: PositivacaoFacialProps<Answer>) {
  const { width } = useWindowDimensions();
  const isInView = useInView();
  const capture = useRef<FaceScanHandle>(null);
  const [success, setSuccess] = useState<Success<Answer>>();
  const [shows, setShows] = useState<'capture' | 'animation' | 'dialog'>('capture');
  const [explanation, setExplanation] = useState<Explanation>();

  async function check({ uri }: Picture) {
    const outcome = await attempt(async () => onFaceScan(uri, await positionWhileMemberStays()));
    // Who comes back to this screen finds it ready for a new photo.
    if (!isInView()) return capture.current?.reload();
    if (outcome.ok) {
      haptics.success();
      setSuccess({ answer: outcome.data, minutes: minutesLeft(outcome.data) });
      setShows('animation');
    } else if (!outcome.dropped) {
      haptics.error();
      const isHandled = await onError?.(partsOf(outcome.error.message).prefix);
      if (!isHandled) setExplanation(explain(outcome.error));
    }
  }

  function tryAgain() {
    setExplanation(undefined);
    capture.current?.reload();
  }

  function finish() {
    setSuccess(undefined);
    return success && onFinish(success.answer);
  }

  return (
    <CameraPermission onBack={useGoBack()}>
      <FaceScan onScan={check} ref={capture} />
      {shows === 'animation' && (
        <View pointerEvents="none" style={styles.overlay}>
          <View style={{ height: width / 2, width: width / 2 }}>
            <Animation onEnd={() => setShows('dialog')} playing source={successAnimation} />
          </View>
        </View>
      )}
      <TudoCerto
        isVisible={shows === 'dialog'}
        label="Fechar"
        next={finish}
        onClose={() => setShows('capture')}
        picture={<svgIcons.IconUserSelfieOk height={75} width={75} />}
        text="Você pode continuar utilizando o app com segurança."
      >
        {success && success.minutes > 0 && (
          <View style={styles.expiry}>
            <Icon color={colors.orange} name="calendar-info" size={20} />
            <Text look="detail" style={styles.shrinking}>
              O reconhecimento facial expira em {success.minutes} minutos
            </Text>
          </View>
        )}
      </TudoCerto>
      <Message
        image={images.stateError}
        isVisible={explanation !== undefined}
        label="Ok, tentar novamente"
        message={
          explanation?.message.trim() || 'Recomendamos tentar novamente em alguns instantes.'
        }
        onClose={tryAgain}
        title={explanation?.title || 'O sistema está instável'}
      />
    </CameraPermission>
  );
}

function minutesLeft(answer: unknown) {
  const { expiracao }: { expiracao?: string } = Object(answer);
  return expiracao ? Math.floor((newDate(expiracao, true).getTime() - clock.now()) / MINUTE) : 0;
}

function partsOf(message: string) {
  const [prefix = '', detail = ''] = message.split(':');
  return { prefix, detail };
}

function explain({ code, message }: ApiError): Explanation {
  const { prefix, detail } = partsOf(message);
  const is = (known: string) => code === known || prefix === known;
  if (is(FAILURES.rostoNaoReconhecido)) {
    return {
      title: 'Não conseguimos te identificar',
      message:
        'Recomendamos tentar novamente certificando de estar sem boné, chapéu, máscaras e estar em um ambiente bem iluminado pois algumas sombras podem interferir na captação da sua imagem.',
    };
  }
  return is(FAILURES.comTexto)
    ? { title: 'Ocorreu um erro', message: detail }
    : { title: '', message: '' };
}

const styles = StyleSheet.create({
  overlay: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  expiry: { ...row, gap: space.s },
  shrinking: { flexShrink: 1 },
});
