import { getCameraPermissionsAsync, requestCameraPermissionsAsync } from 'expo-image-picker';
import {
  getForegroundPermissionsAsync,
  type PermissionResponse,
  requestForegroundPermissionsAsync,
} from 'expo-location';
import { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
// biome-ignore lint/correctness/useReactNativePlatformComponents: used on Android alone
import { type Permission, PermissionsAndroid, Platform } from 'react-native';
import { OneSignal } from 'react-native-onesignal';
import { device } from '@/platform/device';
import { createTurns } from '@/platform/inTurn';
import type { Permissions } from '@/platform/permissions';
import type { Answer, PermissionKind } from '@/platform/phone';
import { fromMember, fromPhone } from '@/platform/phoneError';

interface Access {
  check(): Promise<Answer>;
  ask(): Promise<Answer>;
}

function answerOf({ granted, canAskAgain }: PermissionResponse): Answer {
  if (granted) return 'granted';
  return canAskAgain ? 'denied' : 'blocked';
}

const accessThrough = (
  check: () => Promise<PermissionResponse>,
  ask: () => Promise<PermissionResponse>,
): Access => ({
  check: async () => answerOf(await check()),
  ask: async () => answerOf(await ask()),
});

async function checkNotifications(): Promise<Answer> {
  if (await OneSignal.Notifications.getPermissionAsync()) return 'granted';
  // The service says of every Android that it would ask again, and halts the app to do so.
  const asks = device.os === 'ios' && (await OneSignal.Notifications.canRequestPermission());
  return asks ? 'denied' : 'blocked';
}

const accesses: Record<PermissionKind, Access> = {
  // Each module loads when it is asked: a start asks for the notifications alone.
  location: accessThrough(
    () => getForegroundPermissionsAsync(),
    () => requestForegroundPermissionsAsync(),
  ),
  camera: accessThrough(
    () => getCameraPermissionsAsync(),
    () => requestCameraPermissionsAsync(),
  ),
  microphone: accessThrough(
    () => ExpoSpeechRecognitionModule.getMicrophonePermissionsAsync(),
    () => ExpoSpeechRecognitionModule.requestMicrophonePermissionsAsync(),
  ),
  // The phone's own picker hands over the chosen photo and nothing else.
  photos: { check: async () => 'granted', ask: async () => 'granted' },
  notifications: {
    check: checkNotifications,
    async ask() {
      await OneSignal.Notifications.requestPermission(false);
      return checkNotifications();
    },
  },
};

const check = (kind: PermissionKind) => fromPhone(() => accesses[kind].check());

/**
 * On Android a question that was closed by a tap beside it counts as blocked too, though the phone
 * would ask again. So it is tried once in each run of the app; a real no is answered unseen.
 */
const tried = new Set<PermissionKind>();

function mayAsk(kind: PermissionKind, answer: Answer) {
  if (answer !== 'blocked') return answer === 'denied';
  if (device.os !== 'android' || tried.has(kind)) return false;
  tried.add(kind);
  return true;
}

const ANDROID_ANSWERS: Record<string, Answer> = { granted: 'granted', denied: 'denied' };

async function requestAndroid(names: string[]): Promise<Record<string, Answer>> {
  if (Platform.OS !== 'android') {
    return Object.fromEntries(names.map((name) => [name, 'unavailable']));
  }
  const isBackground = (name: string) => name.includes('BACKGROUND');
  // A request that mixes in a background permission is dropped whole.
  const requests = [
    names.filter((name) => !isBackground(name)),
    ...names.filter(isBackground).map((name) => [name]),
  ];
  const answers: Record<string, Answer> = {};
  for (const request of requests) {
    const permissions = request.map((name) => `android.permission.${name}` as Permission);
    const results = await PermissionsAndroid.requestMultiple(permissions);
    request.forEach((name, index) => {
      const result = results[permissions[index] as Permission];
      answers[name] = ANDROID_ANSWERS[result] ?? 'blocked';
    });
  }
  return answers;
}

/** Android answers only one request at a time, and says no to the others. */
const inTurn = createTurns();

export const permissions: Permissions = {
  check,
  async request(kind) {
    const answer = await check(kind);
    return mayAsk(kind, answer) ? fromMember(() => accesses[kind].ask()) : answer;
  },
  requestAndroid: (names) => fromMember(() => inTurn(() => requestAndroid(names))),
};
