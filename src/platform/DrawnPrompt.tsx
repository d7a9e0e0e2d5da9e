/*
 * Draws one open question as a modal, either a centred alert or a sheet at the bottom edge, and
 * sends the outcome back through the prompt's answer function. A button answers with its position
 * in the list; the backdrop, a close request and the back event answer with nothing, and only if
 * the prompt is dismissable. The component never closes itself: it stays visible until its parent
 * stops rendering it.
 */
import { type ReactNode, useContext, useEffect } from 'react';
import { Modal, Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { appEvents } from '@/platform/appEvents';
import type { OpenPrompt, PromptButton } from '@/platform/prompts';

interface DrawnPromptProps {
  prompt: OpenPrompt;
  /**
   * Drawn above the question, in a layer that takes no presses itself.
   */
  children?: ReactNode;
}

export function DrawnPrompt({ prompt, children }: DrawnPromptProps) {
  // Reads the context directly because it may be null without a provider, and then 0 is used. A
  // sheet adds this to its padding, so an inset of 34 gives 16 + 34 = 50 below the buttons.
  const bottom = useContext(SafeAreaInsetsContext)?.bottom ?? 0;
  const isSheet = prompt.look === 'sheet';
  // Shared by the backdrop and the modal's close request. Answering without a position tells a
  // dismissal apart from the first button, which is 0.
  const dismiss = () => {
    if (prompt.dismissable) prompt.answer();
  };

  // The arrow returns what onBack gives back, so React runs it as the cleanup. Depending on the
  // prompt makes the listener answer the current question and not an earlier one.
  useEffect(
    () =>
      appEvents.onBack(() => {
        if (prompt.dismissable) prompt.answer();
        // Returned even when the prompt isn't dismissable, so the handler replies the same way
        // whether or not it answered.
        return true;
      }),
    [prompt],
  );

  return (
    <Modal
      animationType={isSheet ? 'slide' : 'fade'}
      aria-label={prompt.title ?? prompt.message}
      navigationBarTranslucent
      onRequestClose={dismiss}
      statusBarTranslucent
      transparent
      visible
    >
      <View style={[styles.window, isSheet && styles.sheetWindow]}>
        <View
          accessibilityViewIsModal
          aria-label={prompt.title ?? prompt.message}
          role={isSheet ? 'dialog' : 'alertdialog'}
          tabIndex={-1}
          style={[styles.box, isSheet && [styles.sheet, { paddingBottom: 16 + bottom }]]}
        >
          {prompt.title || prompt.message ? (
            <ScrollView
              style={styles.texts}
              contentContainerStyle={styles.textsContent}
              tabIndex={0}
            >
              {prompt.title ? (
                <Text role="heading" style={[styles.title, isSheet && styles.sheetTitle]}>
                  {prompt.title}
                </Text>
              ) : null}
              {prompt.message ? <Text style={styles.message}>{prompt.message}</Text> : null}
            </ScrollView>
          ) : null}
          {prompt.buttons.map((button, index) => (
            <PromptButtonView
              // biome-ignore lint/suspicious/noArrayIndexKey: a button is known by its position
              key={index}
              button={button}
              onPress={() => prompt.answer(index)}
            />
          ))}
        </View>
        {/* Last, as a browser gives the focus to what comes first. */}
        <Pressable
          accessible={false}
          tabIndex={-1}
          onPress={dismiss}
          style={[StyleSheet.absoluteFill, styles.backdrop]}
          testID="backdrop"
        />
        <View pointerEvents="box-none" style={[StyleSheet.absoluteFill, styles.over]}>
          {children}
        </View>
      </View>
    </Modal>
  );
}

/**
 * A button without a style counts as plain. The name is looked up in both style sheets below, so a
 * new style needs an entry in each.
 */
function PromptButtonView({ button, onPress }: { button: PromptButton; onPress: () => void }) {
  const look = button.style ?? 'plain';
  return (
    <Pressable
      onPress={onPress}
      role="button"
      style={({ pressed }) => [styles.button, buttonStyles[look], pressed && styles.pressed]}
    >
      <Text style={[styles.buttonText, textStyles[look]]}>{button.text}</Text>
    </Pressable>
  );
}

const GREEN = '#00985c';
const RED = '#d81717';

/**
 * The box comes before the backdrop in the tree, so its zIndex of 1 is what lifts it above; the
 * extra layer has 2. With maxHeight on the box and flexGrow 0 on the texts, a short message takes
 * only its own height, and a long one scrolls while the buttons stay in view.
 */
const styles = StyleSheet.create({
  window: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  sheetWindow: { alignItems: 'stretch', justifyContent: 'flex-end', padding: 0 },
  backdrop: { backgroundColor: '#00000099' },
  box: {
    zIndex: 1,
    width: '100%',
    maxWidth: 360,
    maxHeight: '90%',
    padding: 16,
    gap: 8,
    borderRadius: 16,
    backgroundColor: '#ffffff',
  },
  over: { zIndex: 2 },
  sheet: { maxWidth: '100%', borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  texts: { flexGrow: 0 },
  textsContent: { gap: 8, paddingTop: 4, paddingHorizontal: 4, paddingBottom: 12 },
  title: {
    color: '#333333',
    fontFamily: 'CorviaSans-2020-Bold',
    fontSize: 18,
    lineHeight: 25,
  },
  sheetTitle: {
    textAlign: 'center',
    color: '#707070',
    fontFamily: 'CorviaSans-2020-Regular',
    fontSize: 15,
  },
  message: {
    color: '#333333',
    fontFamily: 'CorviaSans-2020-Regular',
    fontSize: 15,
    lineHeight: 21,
  },
  button: {
    minHeight: 48,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    borderRadius: 12,
  },
  pressed: { opacity: 0.6 },
  buttonText: { fontFamily: 'CorviaSans-2020-SemiBold', fontSize: 16, textAlign: 'center' },
});

/**
 * The empty cancel entry keeps the lookup complete and leaves that button without a background.
 */
const buttonStyles = StyleSheet.create({
  plain: { backgroundColor: '#E6F0EC' },
  cancel: {},
  destructive: { backgroundColor: '#F9E6E8' },
});

const textStyles = StyleSheet.create({
  plain: { color: GREEN },
  cancel: { color: '#707070' },
  destructive: { color: RED },
});
