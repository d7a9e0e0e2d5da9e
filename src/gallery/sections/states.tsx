/*
 * Shows the feedback a screen can give: toasts, empty, error and success states, skeletons, and a
 * loader in its different phases. The loads are fixed objects built at module level from one
 * shared base, so nothing here fetches or holds state. Toast buttons are generated from the values
 * of the toast enumeration, and each press goes through the same call that shows the message.
 */
import { StyleSheet, View } from 'react-native';
import { say } from '@/core/say';
import { type ToastType, ToastTypeUser } from '@/core/slices';
import { Button } from '@/ui/kit/Button';
import { EmptyState } from '@/ui/kit/EmptyState';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Load } from '@/ui/kit/Load';
import { ReloadNote } from '@/ui/kit/ReloadNote';
import { Skeleton } from '@/ui/kit/Skeleton';
import { SuccessState } from '@/ui/kit/SuccessState';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { Example, Examples, inARow } from '../Example';

/**
 * Partial on purpose of the type: a toast type without an entry falls back to a text naming it, so
 * a new type needs no change here.
 */
const MESSAGES: Partial<Record<ToastType, string>> = {
  success: 'Código copiado',
  error: 'Não foi possível salvar. Verifique sua conexão e tente de novo em alguns instantes.',
};

/**
 * Shared by the failed load and the outdated one, which differ in whether data is there beside the
 * error.
 */
const error = { code: '', message: 'Fora do ar' };
/**
 * Base of each load below. It is spread first so that later keys win, as isLoading: true does in
 * the waiting one. Its reload resolves without changing anything, so a retry leaves the example in
 * the same state.
 */
const still = { isLoading: false, isOutdated: false, reload: async () => {} };

/**
 * Named because it serves twice: in the list, with the loader's default failure view, and alone,
 * with a failure view that receives the retry function.
 */
const failed = { ...still, data: undefined, error };

/** Waiting, failed, there, and there but out of date. */
const LOADS = [
  { ...still, data: undefined, error: undefined, isLoading: true },
  failed,
  { ...still, data: 'Enviada ontem, às 14h30', error: undefined },
  { ...still, data: 'Enviada ontem, às 14h30', error, isOutdated: true },
];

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
      <Example of="Load" style={styles.loads}>
        {LOADS.map((load, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: they never change places
          <Load key={index} block="o histórico" load={load}>
            {(text) => <Text>{text}</Text>}
          </Load>
        ))}
      </Example>
      <Example of="Load, ReloadNote">
        <Load
          failure={(retry) => (
            <ReloadNote onPress={retry} text="Não foi possível carregar os dados de boleto." />
          )}
          load={failed}
        >
          {(text) => <Text>{text}</Text>}
        </Load>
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

const styles = StyleSheet.create({ error: { minHeight: 400 }, loads: { gap: space.l } });
