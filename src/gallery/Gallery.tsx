import { type ComponentType, lazy, Suspense, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { contents } from './contents';
import { Stage } from './Stage';
import { StartPage } from './StartPage';
import { LARGEST, scaleTexts } from './scaleTexts';

/** Every file in `sections/` exports one component: a page of the gallery. */
const files = require.context('./sections', false, /^\.\/[^.]+\.tsx$/, 'lazy');
const names = files.keys().map((file) => file.slice('./'.length, -'.tsx'.length));

const listed = contents.flatMap(({ pages }) => pages);
const unlisted = names
  .filter((name) => !listed.some(({ file }) => file === name))
  .map((name) => ({ file: name, title: name }));

const { pathname, search } = location;
const current = [...listed, ...unlisted].find(({ file }) => pathname === `/kit/${file}`);
const Current = current && openPage(current.file);

/** The kit at a glance, for whoever builds or reviews a screen. */
export function Gallery() {
  return (
    <GestureHandlerRootView style={styles.page}>
      <SafeAreaProvider>
        <View style={styles.bar}>
          {current && (
            <Touchable accessibilityLabel="Voltar" hitSlop={15} onPress={() => open('')}>
              <Icon color={colors.green} name="line-arrow-left" size={18} />
            </Touchable>
          )}
          <Text accessibilityRole="header" look="strong" style={flex}>
            {current?.title ?? 'Componentes'}
          </Text>
          <TextSizeSwitch />
        </View>
        {Current ? (
          <Stage>
            <Suspense>
              <Current />
            </Suspense>
          </Stage>
        ) : (
          <StartPage onOpen={open} unlisted={unlisted} />
        )}
      </SafeAreaProvider>
    </GestureHandlerRootView>
  );
}

/** A page starts afresh, with a store and a phone of its own. */
function open(file: string) {
  location.assign(`/kit/${file}${search}`);
}

function TextSizeSwitch() {
  const [large, setLarge] = useState(search.includes('large'));
  useEffect(() => scaleTexts(large ? LARGEST : 1), [large]);

  return (
    <Touchable
      accessibilityLabel="Texto grande"
      accessibilityRole="switch"
      aria-checked={large}
      hitSlop={10}
      onPress={() => setLarge(!large)}
      style={[styles.size, large && styles.large]}
    >
      <Text
        allowFontScaling={false}
        color={large ? colors.white : colors.green}
        look="note"
        weight="semibold"
      >
        Aa
      </Text>
    </Touchable>
  );
}

function openPage(name: string) {
  return lazy(async () => {
    const module = await files<Promise<Record<string, ComponentType>>>(`./${name}.tsx`);
    const [page] = Object.values(module);
    if (!page) throw new Error(`sections/${name}.tsx exports no page`);
    return { default: page };
  });
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: colors.white },
  bar: {
    ...row,
    gap: space.m,
    height: 48,
    paddingHorizontal: space.m,
    borderBottomWidth: 1,
    borderColor: colors.lightGray,
  },
  size: {
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderRadius: 99,
    borderWidth: 1,
    borderColor: colors.green,
  },
  large: { backgroundColor: colors.green },
});
