// biome-ignore lint/correctness/useReactNativePlatformComponents: used on the iPhone alone
import { ActionSheetIOS, Alert, Platform } from 'react-native';
import type { Alerts } from '@/platform/alerts';
import { DrawnPromptHost } from '@/platform/DrawnPromptHost';
import { inFront } from '@/platform/inFront';
import {
  type AlertOptions,
  type ChoiceOptions,
  createQuestions,
  drawChoice,
} from '@/platform/prompts';

const ask = createQuestions();

function showAlert({ title = '', message, buttons = [{ text: 'OK' }], dismissable }: AlertOptions) {
  return new Promise<number | undefined>((resolve) => {
    const pressable = buttons.map((button, index) => ({
      ...button,
      onPress: () => resolve(index),
    }));
    const onDismiss = () => resolve(undefined);
    Alert.alert(title, message, pressable, { cancelable: dismissable ?? false, onDismiss });
  });
}

/** An iPhone's own red. */
const DESTRUCTIVE = '#ff3b30';

function showActionSheet({ title, options, cancel, destructive }: ChoiceOptions) {
  return new Promise<number | undefined>((resolve) => {
    ActionSheetIOS.showActionSheetWithOptions(
      {
        title,
        options,
        cancelButtonIndex: cancel,
        // A tap beside the sheet gives up only where the button for that is none of these.
        ...(destructive === cancel
          ? { cancelButtonTintColor: DESTRUCTIVE }
          : { destructiveButtonIndex: destructive }),
      },
      (index) => resolve(index === cancel ? undefined : index),
    );
  });
}

export const alerts: Alerts = {
  show: (alert) => ask(alert, () => inFront().then(() => showAlert(alert))),
  choose: (choice) =>
    ask(choice, () => (Platform.OS === 'ios' ? showActionSheet(choice) : drawChoice(choice))),
};

/** Android has no action sheet: this one draws it. */
export const AlertHost = DrawnPromptHost;
