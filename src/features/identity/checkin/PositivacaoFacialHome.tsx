/*
 * Puts a card on the home with the time left of a running check-in and a button that leads to the
 * check-in screen. useCadastroDocumento loads the check-in into the store and hands back what the
 * store holds, so the card follows changes made on other screens too. Load switches between
 * skeleton, failure with retry, and content. When the time is up, ProgressoPositivacao sets
 * positivado to false in the store, and only the button remains.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
import { Load } from '@/ui/kit/Load';
import { Refusal } from '@/ui/kit/Refusal';
import { Skeleton } from '@/ui/kit/Skeleton';
import { WidgetHomeContainer } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { ProgressoPositivacao } from './ProgressoPositivacao';
import { useCadastroDocumento } from './useCadastroDocumento';

const NOT_LOADED = 'Ocorreu um erro ao verificar sua Positivação Facial';

/** The check-in on the home. It loads the member's enrolment also for those who don't see it. */
export function PositivacaoFacialHome() {
  const navigation = useNavigation();
  const isAllowed = usePermission(F.PAGE_POSITIVACAO_FACIAL);
  const { isDemanded, load, positivacao } = useCadastroDocumento();
  // Asked for anew, a failure leaves its room to what follows: all beneath would move up.
  const [minHeight, setMinHeight] = useState(0);
  // Stands below the hooks because React needs them to run in the same order at each render.
  if (!isAllowed || !isDemanded) return null;

  // minHeight only grows, and only while load.error is set. If the failure measured 120, a retry
  // whose skeleton is 37 high still fills 120. Math.max keeps a layout of height 0 from undoing
  // that.
  return (
    <View
      // Covered by another screen, it has none in browsers.
      onLayout={({ nativeEvent: { layout } }) =>
        load.error && setMinHeight(Math.max(minHeight, layout.height))
      }
      style={[styles.card, { minHeight }]}
    >
      <Load
        failure={(retry) => <NotLoaded onRetry={retry} />}
        load={load}
        skeleton={<Skeleton blocks={[{ height: 37 }]} />}
      >
        {() => (
          <>
            {positivacao.positivado && <ProgressoPositivacao positivacao={positivacao} />}
            <Button
              label="Check-in para atendimento"
              onPress={() => navigation.navigate('PositivacaoFacial')}
              type="lightGreenSmall"
            />
          </>
        )}
      </Load>
    </View>
  );
}

const NotLoaded = ({ onRetry }: { onRetry: () => void }) => (
  <>
    <Refusal text={NOT_LOADED}>
      <Text color={colors.red} look="detail">
        {NOT_LOADED}
      </Text>
    </Refusal>
    <Button label="Tentar novamente" onPress={onRetry} type="lightGreenSmall" />
  </>
);

const styles = StyleSheet.create({
  card: {
    ...WidgetHomeContainer,
    backgroundColor: colors.lightGray4,
    borderRadius: 8,
    gap: space.m,
    justifyContent: 'center',
    padding: space.m,
  },
});
