import { StyleSheet, View } from 'react-native';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import { useNavigation } from '@/core/navigation';
import { usePermission } from '@/core/permissions';
import { Button } from '@/ui/kit/Button';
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
  const isAllowed = usePermission(F.PAGE_POSITIVACAO_FACIAL);
  const checkin = useCadastroDocumento();

  return isAllowed && checkin.isDemanded ? (
    <View style={styles.card}>
      <Contents {...checkin} />
    </View>
  ) : null;
}

function Contents({ load, positivacao }: ReturnType<typeof useCadastroDocumento>) {
  const navigation = useNavigation();

  if (!load.data && load.isLoading) return <Skeleton blocks={[{ height: 37 }]} />;
  if (!load.data)
    return (
      <>
        <Refusal text={NOT_LOADED}>
          <Text color={colors.red} look="detail">
            {NOT_LOADED}
          </Text>
        </Refusal>
        <Button label="Tentar novamente" onPress={load.reload} type="lightGreenSmall" />
      </>
    );
  return (
    <>
      {positivacao.positivado && <ProgressoPositivacao positivacao={positivacao} />}
      <Button
        label="Check-in para atendimento"
        onPress={() => navigation.navigate('PositivacaoFacial')}
        type="lightGreenSmall"
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: {
    ...WidgetHomeContainer,
    backgroundColor: colors.lightGray4,
    borderRadius: 8,
    gap: space.m,
    padding: space.m,
  },
});
