/*
 * Puts the form's children either in a plain view or in a padded scroll view that sits inside the
 * keyboard handling. A ref given as `scrollRef` is filled in the scrolling case alone.
 */
import type { ReactNode, Ref } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KeyboardAvoid } from '@/ui/kit/KeyboardAvoid';
import { space } from '@/ui/theme';

export interface FormFrameProps {
  scrollFields?: boolean;
  /** The form is the body of its screen, and scrolls. */
  fullSize?: boolean;
  containerKeyboardAvoidEnabled?: boolean;
}

export function FormFrame({
  scrollFields,
  fullSize,
  containerKeyboardAvoidEnabled,
  fillsHeight,
  scrollRef,
  children,
}: FormFrameProps & { fillsHeight: boolean; scrollRef: Ref<ScrollView>; children: ReactNode }) {
  // Read ahead of the early return, because hooks must run in the same order on each drawing.
  const { bottom } = useSafeAreaInsets();
  if (!scrollFields && !fullSize)
    return <View style={fillsHeight && styles.fullHeight}>{children}</View>;
  return (
    <KeyboardAvoid enabled={containerKeyboardAvoidEnabled}>
      <ScrollView
        contentContainerStyle={[
          styles.content,
          fullSize && { paddingBottom: space.m + bottom },
          fillsHeight && styles.fullHeight,
        ]}
        keyboardShouldPersistTaps="handled"
        ref={scrollRef}
      >
        {children}
      </ScrollView>
    </KeyboardAvoid>
  );
}

/**
 * `flexGrow` lets short content fill the height, while longer content can still outgrow it and
 * scroll.
 */
const styles = StyleSheet.create({
  content: { padding: space.m },
  fullHeight: { flexGrow: 1 },
});
