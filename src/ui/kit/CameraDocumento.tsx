import { useIsFocused } from '@react-navigation/native';
import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type GestureResponderEvent,
  Pressable,
  StyleSheet,
  useWindowDimensions,
  View,
} from 'react-native';
import { resizeImage } from '@/core/util/files';
import { appEvents } from '@/platform/appEvents';
import { Camera, type CameraHandle } from '@/platform/camera';
import { images, type Rectangle } from '@/platform/images';
import { permissions } from '@/platform/permissions';
import { pickers } from '@/platform/pickers';
import { Icon } from '../icons/Icon';
import { svgIcons } from '../icons/svgIcons';
import { hitSlop } from '../styleGuide';
import { colors, space } from '../theme';
import { Button } from './Button';
import { Touchable } from './Touchable';

/** Height of the camera window, and of the finished picture, for each unit of width. */
const RATIO = 0.75;
const LONGEST_SIDE = 1600;

export interface CameraDocumentoHandle {
  /** Starts the camera for another shot. */
  reload(): void;
}

export interface CameraDocumentoProps {
  /** Receives the address of the finished picture. The camera then rests until `reload`. */
  onPicture: (uri: string) => void;
  ref?: Ref<CameraDocumentoHandle>;
}

/** Photographs an identity document, or takes a photo of it from the gallery. */
export function CameraDocumento({ onPicture, ref }: CameraDocumentoProps) {
  const { width: screenWidth, height: screenHeight } = useWindowDimensions();
  const width = screenWidth - space.xl;
  const window = { width, height: width * RATIO };
  const shutter = screenHeight * 0.09;

  const camera = useRef<CameraHandle>(null);
  const [ready, setReady] = useState(false);
  const [missing, setMissing] = useState(false);
  const focused = useIsFocused();

  useEffect(() => appEvents.whenIdle(() => setReady(true)), []);
  useImperativeHandle(ref, () => ({ reload: () => setReady(true) }));

  async function shoot() {
    const photo = await camera.current?.take();
    if (!photo) return;
    setReady(false);
    try {
      const document = await images.crop(photo.uri, shownPart(photo), 1);
      onPicture((await resizeImage(document.uri, LONGEST_SIDE)).uri);
    } catch {
      setReady(true);
    }
  }

  async function choose() {
    await permissions.request('photos');
    const photo = await pickers.choosePhoto();
    if (photo) onPicture((await resizeImage(photo.uri, LONGEST_SIDE)).uri);
  }

  function focus({ nativeEvent: { locationX, locationY } }: GestureResponderEvent) {
    camera.current?.focus(locationX, locationY).catch(ignore);
  }

  if (missing) return null;
  return (
    <View style={styles.whole}>
      <Pressable accessible={false} onPressIn={focus} style={[styles.window, window]}>
        {focused && (
          <Camera ref={camera} active={ready} facing="back" onMissing={() => setMissing(true)} />
        )}
        <svgIcons.FrameDocumento {...window} style={styles.frame} />
      </Pressable>
      <View style={styles.controls}>
        <Touchable
          accessibilityLabel="Tirar foto"
          disabled={!ready}
          hitSlop={hitSlop}
          onPress={() => shoot().catch(ignore)}
          style={[styles.shutter, { width: shutter, height: shutter, borderRadius: shutter }]}
        >
          <Icon name="camera" size={shutter / 2} color={colors.white} style={styles.shutterIcon} />
        </Touchable>
        <Button
          type="lightGreenSmall"
          label="Selecionar foto da galeria"
          onPress={() => choose().catch(ignore)}
          style={styles.gallery}
        />
      </View>
    </View>
  );
}

/** After a failure the camera is there for another try. */
function ignore() {}

/** The preview covers its window, which cuts off equal parts at both sides of the longer way. */
function shownPart(photo: { width: number; height: number }): Rectangle {
  const width = Math.min(photo.width, Math.floor(photo.height / RATIO));
  const height = Math.floor(width * RATIO);
  return {
    x: Math.floor((photo.width - width) / 2),
    y: Math.floor((photo.height - height) / 2),
    width,
    height,
  };
}

const styles = StyleSheet.create({
  whole: { flexGrow: 1 },
  window: {
    alignSelf: 'center',
    borderRadius: 16,
    overflow: 'hidden',
    backgroundColor: colors.black,
  },
  frame: { position: 'absolute' },
  controls: { flexGrow: 1, alignItems: 'center', marginTop: space.xl },
  shutter: {
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 6,
    borderColor: colors.gray,
    backgroundColor: colors.darkGray,
  },
  shutterIcon: { marginTop: -space.xxs },
  gallery: { marginTop: space.xl },
});
