import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { DEBUG } from '@/core/config';
import { resizeImage } from '@/core/util/files';
import { appEvents } from '@/platform/appEvents';
import type { CameraHandle } from '@/platform/camera';
import { type Face, FaceCamera } from '@/platform/faceCamera';
import { haptics } from '@/platform/haptics';
import type { Picture } from '@/platform/images';
import { keepAwake } from '@/platform/keepAwake';
import { CircleButton } from '@/ui/kit/CircleButton';
import { useGoBack } from '@/ui/kit/useGoBack';
import { colors, space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import { CaptureText } from './CaptureText';
import { Countdown } from './Countdown';
import { FaceDebug } from './FaceDebug';
import { FaceMockup } from './FaceMockup';
import { FaceScanMessage } from './FaceScanMessage';
import { FaceView } from './FaceView';
import { instructionOf, measuredBy, nextScan, type Scan, START } from './liveness';
import { useReadable } from './useReadable';

export interface FaceScanHandle {
  /** Starts anew, once the last photo has been dealt with. */
  reload(): void;
}

export interface FaceScanProps {
  /** Receives the photo of a living face. The camera then rests until `reload`. */
  onScan: (photo: Picture) => Promise<unknown>;
  ref?: Ref<FaceScanHandle>;
}

const PHOTO_SIZE = 800;
const PHOTO_QUALITY = 85;

/** How much of the height the camera's picture may take: the texts around it say what to do. */
const MOST_HEIGHT = 0.65;

/** Makes sure that a living person looks into the camera, then takes their photo. */
export function FaceScan({ onScan, ref }: FaceScanProps) {
  const { width, height } = useWindowDimensions();
  const { top, bottom } = useSafeAreaInsets();
  const size = Math.min(width, Math.round(MOST_HEIGHT * (height - top - bottom)));
  const goBack = useGoBack();
  const isFocused = useIsFocused();

  const camera = useRef<CameraHandle>(null);
  const latest = useRef<Face>(undefined);
  const [isOn, setOn] = useState(false);
  const [scan, setScan] = useState(START);
  const [examined, setExamined] = useState<Face>();
  const [photo, setPhoto] = useState<Picture>();
  const [seen, setSeen] = useState<Face>();

  useEffect(() => appEvents.whenIdle(() => setOn(true)), []);
  useEffect(() => keepAwake.start(), []);

  function see(face: Face | undefined) {
    if (examined) return;
    latest.current = face;
    setScan((before) => nextScan(before, face && measuredBy(size, face)));
    if (DEBUG) setSeen(face);
  }

  // Nobody was watched during a pause, so it counts as a face that went away.
  const pause = useEffectEvent(() => {
    if (isOn) see(undefined);
  });
  useEffect(() => {
    if (!isFocused) pause();
    return appEvents.onState((state) => {
      if (state !== 'active') pause();
    });
  }, [isFocused]);

  const { steps, problem } = scan;
  useEffect(() => {
    if (steps) haptics.success();
  }, [steps]);

  function reload() {
    setExamined(undefined);
    setPhoto(undefined);
    setScan(START);
    setOn(true);
  }
  useImperativeHandle(ref, () => ({ reload }));

  async function deliver() {
    const taken = await camera.current?.take({ silent: true });
    if (!taken) return reload();
    setPhoto(taken);
    setOn(false);
    await onScan(await resizeImage(taken.uri, PHOTO_SIZE, PHOTO_QUALITY));
    setExamined(undefined);
  }

  function shoot() {
    setExamined(latest.current);
    return deliver().catch(reload);
  }

  const isDone = steps?.length === 0;
  const isClose = isDone || steps?.[0] === 'APROXIMAR';

  return (
    <View style={[styles.page, { paddingBottom: bottom, paddingTop: top + space.m }]}>
      <CircleButton icon="line-arrow-left" onPress={goBack} style={styles.back} />
      <View style={[styles.texts, styles.above]}>
        <Title text={examined ? VALIDATING : titleOf(scan)} />
      </View>
      <View style={[styles.view, { width: size, height: size - 1 }]}>
        {isFocused && <FaceCamera active={isOn} onFace={see} ref={camera} />}
        {photo && <Image accessible={false} source={{ uri: photo.uri }} style={styles.photo} />}
        {DEBUG && <FaceDebug face={seen} />}
        {isOn && isDone && !examined && <Countdown onFinish={shoot} />}
        {examined && <FaceView face={examined} />}
        <FaceMockup mockSize={isClose ? 'large' : 'small'} size={size} valid={!problem} />
      </View>
      <View style={styles.texts}>
        {isOn && !examined && <FaceScanMessage text={instructionOf(scan)} />}
      </View>
    </View>
  );
}

const VALIDATING = 'Aguarde, estamos validando seu reconhecimento facial...';

function titleOf({ problem, isRestart }: Scan) {
  if (!problem) return '';
  return isRestart
    ? 'Precisamos recomeçar o reconhecimento facial'
    : 'Vamos começar o reconhecimento facial';
}

function Title({ text }: { text: string }) {
  const shown = useReadable(text);
  const live = useLiveRegion(shown);
  return shown ? (
    <Animated.View {...live} entering={FadeIn} exiting={FadeOut} key={shown}>
      <CaptureText accessibilityRole="header" weight="semibold">
        {shown}
      </CaptureText>
    </Animated.View>
  ) : null;
}

const styles = StyleSheet.create({
  // A white page is the lamp of whoever sits in the dark.
  page: { backgroundColor: colors.white, flex: 1 },
  back: { alignSelf: 'flex-start', marginLeft: space.m },
  texts: {
    flex: 1,
    // Room for the message when it swells.
    paddingHorizontal: space.l,
    paddingVertical: space.m,
  },
  above: { justifyContent: 'flex-end' },
  view: { alignSelf: 'center', overflow: 'hidden' },
  // As in the mirror that the camera's picture was.
  photo: { ...StyleSheet.absoluteFill, transform: [{ scaleX: -1 }] },
});
