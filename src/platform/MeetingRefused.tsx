import type { ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';

/** In place of a room whose address is not safe. */
export function MeetingRefused(): ReactNode {
  return (
    <View style={styles.view}>
      <Text style={styles.text}>O endereço desta sala não é seguro e não pode ser aberto.</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { fontSize: 16, textAlign: 'center' },
});
