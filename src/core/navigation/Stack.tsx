import { StackRouter, useNavigationBuilder, useTheme } from '@react-navigation/native';
import type { NativeStackNavigatorProps } from '@react-navigation/native-stack';
import { StyleSheet, View } from 'react-native';

/**
 * A browser shows the topmost screen and keeps the others. The library's stack does no more there,
 * but brings headers, colour tables, animations and lists into the first script.
 */
export function Stack(props: NativeStackNavigatorProps) {
  const { state, descriptors, render } = useNavigationBuilder(StackRouter, props as never);
  const { background } = useTheme().colors;

  return render(
    <View style={[styles.stack, { backgroundColor: background }]}>
      {state.routes.map(({ key }, index) => (
        <View
          aria-hidden={index !== state.index}
          key={key}
          style={[StyleSheet.absoluteFill, index !== state.index && styles.covered]}
        >
          {descriptors[key]?.render()}
        </View>
      ))}
    </View>,
  );
}

const styles = StyleSheet.create({ stack: { flex: 1 }, covered: { display: 'none' } });
