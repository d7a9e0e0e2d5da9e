/*
 * Puts avatars, badges and the camera's two placeholder views on one scrolling page, and opens the
 * biometric modal on request. All of it is fixed sample data except the flag that shows the modal,
 * which the button sets and a press on the backdrop clears.
 */
import { type ComponentProps, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Avatar } from '@/ui/kit/Avatar';
import { Badge } from '@/ui/kit/Badge';
import { BiometricLegacyModal } from '@/ui/kit/BiometricLegacyModal';
import { Button } from '@/ui/kit/Button';
import { NotAuthorized, PendingView } from '@/ui/kit/CameraPermission';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';

/**
 * The type comes from Avatar's own props, so a colour dropped there fails to compile here. White
 * is left out because it is shown on the green band further down.
 */
const looks: ComponentProps<typeof Avatar>['color'][] = ['transparent', 'darkWhite', 'solid'];

function People() {
  const [asking, setAsking] = useState(false);
  // The badge labels mix numbers and a string and also serve as keys. React compares keys as
  // strings, so adding '3' beside 3 would make a duplicate.
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.row}>
        {looks.map((color) => (
          <Avatar key={color} color={color} name="Maria Aparecida dos Santos" />
        ))}
        <Avatar color="solid" />
        <Avatar name="Ana" type="edit" />
      </View>
      <View style={[styles.row, styles.green]}>
        <Avatar color="white" name="José Lima" />
        <Avatar color="white" />
      </View>
      <View style={styles.row}>
        {[3, 10, '12'].map((label) => (
          <View key={label} style={styles.tile}>
            <Badge label={label} />
          </View>
        ))}
      </View>
      <View style={styles.camera}>
        <NotAuthorized />
      </View>
      <View style={styles.camera}>
        <PendingView />
      </View>
      <Button type="lightGreen" label="Pedir a biometria" onPress={() => setAsking(true)} />
      <BiometricLegacyModal isVisible={asking} onBackdropPress={() => setAsking(false)} />
    </ScrollView>
  );
}

export const Pessoas: Section = { title: 'Pessoas e marcas', Content: People };

const styles = StyleSheet.create({
  page: { padding: 16, gap: 24 },
  row: { flexDirection: 'row', gap: 24 },
  green: { backgroundColor: colors.green, padding: 16 },
  tile: { width: 44, height: 44, borderRadius: 8, backgroundColor: colors.lightGreen },
  camera: { height: 180, backgroundColor: colors.black },
});
