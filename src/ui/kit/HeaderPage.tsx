import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ScrollArea } from '../ScrollArea';
import { Page } from '../styleGuide';
import { space } from '../theme';
import { Header } from './Header';
import { KeyboardAvoid } from './KeyboardAvoid';
import { useContentStyle } from './useContentStyle';

interface HeaderPageProps {
  title: string;
  children?: ReactNode;
}

/** A scrolling column under the fixed bar. */
export function HeaderPage({ title, children }: HeaderPageProps) {
  const contentStyle = useContentStyle(true);
  const view = useRef<ScrollView>(null);
  return (
    <View style={Page}>
      <Header label={title} type="arrow" />
      <KeyboardAvoid>
        <ScrollView
          contentContainerStyle={[contentStyle, styles.page]}
          // A search's window is a child of this view: its rows must take the first tap.
          keyboardShouldPersistTaps="handled"
          ref={view}
        >
          <ScrollArea value={{ view, start: space.m }}>{children}</ScrollArea>
        </ScrollView>
      </KeyboardAvoid>
    </View>
  );
}

const styles = StyleSheet.create({ page: { gap: space.l } });
