import { StyleSheet, View } from 'react-native';
import { say } from '@/core/say';
import { type ToastType, ToastTypeUser } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Skeleton } from '@/ui/kit/Skeleton';
import { SuccessState } from '@/ui/kit/SuccessState';
import { Example, Examples, inARow } from '../Example';

const MESSAGES: Partial<Record<ToastType, string>> = {
  success: 'Código copiado',
  error: 'Não foi possível salvar. Verifique sua conexão e tente de novo em alguns instantes.',
};

export function States() {
  return (
    <Examples>
      <Example of="toast" style={inARow}>
        {Object.values(ToastTypeUser).map((type) => (
          <Button
            key={type}
            label={type}
            onPress={() => say(type, MESSAGES[type] ?? `Aviso do tipo ${type}`)}
            type="lightGreenExtraSmall"
            uppercase={false}
          />
        ))}
      </Example>
      <Example of="EmptyState">
        <EmptyState />
      </Example>
      <Example of="ErrorState">
        <View style={styles.error}>
          <ErrorState onPressRefresh={() => say('info', 'Aviso do tipo info')} />
        </View>
      </Example>
      <Example of="SuccessState">
        <SuccessState />
      </Example>
      <Example of="Skeleton">
        <Skeleton blocks={[{ height: 24, width: '60%' }, { height: 80 }]} />
      </Example>
    </Examples>
  );
}

const styles = StyleSheet.create({ error: { minHeight: 400 } });
