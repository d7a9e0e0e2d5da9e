import { ScrollView, StyleSheet, View } from 'react-native';
import { type ToastType, ToastTypeUser, toast } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Toaster } from '@/ui/kit/Toaster';
import { colors, padding } from '@/ui/theme';
import type { Section } from '../Section';
import { Stage } from '../Stage';

const MESSAGES: Partial<Record<ToastType, string>> = {
  success: 'Código copiado',
  error: 'Não foi possível salvar. Verifique sua conexão e tente de novo em alguns instantes.',
};

function States() {
  const dispatch = useAppDispatch();

  return (
    <View style={styles.page}>
      <View style={styles.buttons}>
        {Object.values(ToastTypeUser).map((type) => (
          <Button
            key={type}
            label={type}
            onPress={() =>
              dispatch(toast({ message: MESSAGES[type] ?? `Aviso do tipo ${type}`, type }))
            }
            type="lightGreenExtraSmall"
            uppercase={false}
          />
        ))}
      </View>
      <ScrollView>
        <View style={styles.state}>
          <EmptyState />
        </View>
        <View style={styles.state}>
          <ErrorState />
        </View>
      </ScrollView>
      <Toaster />
    </View>
  );
}

export const Estados: Section = {
  title: 'Estados e avisos',
  Content: () => (
    <Stage>
      <States />
    </Stage>
  ),
};

const styles = StyleSheet.create({
  page: { flex: 1 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 4, padding: padding.padding / 2 },
  state: { borderColor: colors.lightGray, borderTopWidth: 1, minHeight: 400 },
});
