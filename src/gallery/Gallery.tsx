import { lazy, Suspense, useEffect, useState } from 'react';
import { Pressable, ScrollView, StyleSheet, Text, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { colors } from '@/ui/theme';
import type { Section } from './Section';
import { scaleTexts } from './scaleTexts';

/** Every file in `sections/` is a section; its name is its address: `/kit/<name>`. */
const files = require.context('./sections', false, /^\.\/[^.]+\.tsx$/, 'lazy');
const names = files.keys().map((file) => file.slice('./'.length, -'.tsx'.length));

const { pathname, search } = location;
const current = names.find((name) => pathname === `/kit/${name}`);
const Current = current && openSection(current);

const LARGEST = 1.5;

/** The kit at a glance, for whoever builds or reviews a screen. */
export function Gallery() {
  return (
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider>
        <View style={styles.bar}>
          <Text accessibilityRole="link" onPress={() => location.assign('/kit')}>
            {current ? `‹ ${current}` : 'Kit'}
          </Text>
          <TextSizeSwitch />
        </View>
        <Suspense>{Current ? <Current /> : <Contents />}</Suspense>
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

function Contents() {
  return (
    <ScrollView>
      {names.map((name) => (
        <Text key={name} style={styles.entry} onPress={() => location.assign(`/kit/${name}`)}>
          {name}
        </Text>
      ))}
    </ScrollView>
  );
}

function TextSizeSwitch() {
  const [large, setLarge] = useState(search.includes('large'));
  useEffect(() => scaleTexts(large ? LARGEST : 1), [large]);

  return (
    <Pressable accessibilityRole="switch" aria-checked={large} onPress={() => setLarge(!large)}>
      <Text>{large ? `A × ${LARGEST}` : 'A'}</Text>
    </Pressable>
  );
}

function openSection(name: string) {
  return lazy(async () => {
    const module = await files<Promise<Record<string, Section>>>(`./${name}.tsx`);
    const section = Object.values(module).find((each) => each.Content);
    if (!section) throw new Error(`sections/${name}.tsx exports no section`);
    return { default: section.Content };
  });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: 8,
    backgroundColor: colors.lightGray,
  },
  entry: { padding: 12, borderBottomWidth: 1, borderColor: colors.lightGray },
});
