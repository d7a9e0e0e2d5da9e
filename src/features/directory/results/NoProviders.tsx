import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { type Routes, useNavigation, useRouteTest } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { useCheckPermissions } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';

/** Without a picture: under the map there is no room for one. */
function Message({ text, children }: { text: string; children: ReactNode }) {
  return (
    <View style={styles.message}>
      <View {...useLiveRegion(text)}>
        <Text look="lead" style={styles.centred}>
          {text}
        </Text>
      </View>
      {children}
    </View>
  );
}

export const NoPosition = ({ isAsking, onPress }: { isAsking: boolean; onPress: () => void }) => (
  <Message text="É necessário habilitar o aplicativo acessar sua localização.">
    <Button
      label="Atualizar localização"
      loading={isAsking}
      onPress={() => onPress()}
      type="lightGreen"
    />
  </Message>
);

const HELP: { label: string; page: keyof Routes; code: string }[] = [
  { label: 'Telefones de atendimento', page: 'TelefonesContato', code: F.PAGE_TELEFONES_CONTATO },
  { label: 'Chat', page: 'Chatbot', code: F.PAGE_CHAT_ATENDIMENTO },
];

/** A search that found nobody, and who may know better. */
export function NoProviders({ text = 'Nenhuma informação encontrada' }: { text?: string }) {
  const navigation = useNavigation();
  const canOpen = useRouteTest();
  const holds = useCheckPermissions();
  const help = HELP.filter(({ page, code }) => holds([code]) && canOpen(page));

  return (
    <Message text={text}>
      {help.length > 0 && (
        <Text accessibilityRole="header" look="heading" style={styles.centred}>
          Precisa de ajuda?
        </Text>
      )}
      {help.map(({ label, page }) => (
        <Button
          key={page}
          label={label}
          onPress={() => navigateToPage(navigation, { page })}
          type="lightGreen"
        />
      ))}
    </Message>
  );
}

const styles = StyleSheet.create({
  message: { gap: space.m, padding: space.xl },
  centred: { textAlign: 'center' },
});
