import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { useLoad } from '@/core/hooks';
import { logEvent } from '@/core/reports';
import {
  ModalSelecionarContrato,
  multicontratos,
  useInformacoesPerfil,
  useMulticontrato,
} from '@/features/profile';
import { svgIcons } from '@/ui/icons/svgIcons';
import { UserFirstName } from '@/ui/kit/Avatar';
import { PressArea } from '@/ui/kit/PressArea';
import { hitSlop } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** Greets the member by name; with several contracts it leads to the others. */
export function HeaderSaudacao() {
  const { nome, plano } = useInformacoesPerfil();
  const { contratos, loadContratos } = useMulticontrato();
  const [isChoosing, setChoosing] = useState(false);
  const hasChoice = contratos.length > 1;

  // The way to the others comes into the greeting itself, and pushes nothing away.
  useLoad(loadContratos, [{ quiet: true }], { of: multicontratos, showsFailure: true });

  const choose = () => {
    logEvent('header_home_icone_troca_contrato');
    setChoosing(true);
  };

  return (
    <>
      <PressArea
        accessibilityHint="Troca o contrato"
        hitSlop={hitSlop}
        onPress={hasChoice ? choose : undefined}
        style={styles.greeting}
      >
        <Text color={colors.white} look="heading" numberOfLines={1} weight="bold">
          Olá {capitalizeString(UserFirstName(nome))}
        </Text>
        <View style={styles.plan}>
          <Text
            color={colors.limeGreen}
            look="note"
            numberOfLines={1}
            style={styles.planName}
            weight="semibold"
          >
            {plano}
          </Text>
          {hasChoice && (
            <View>
              <svgIcons.IconTrocar fill={colors.limeGreen} height={16} width={16} />
            </View>
          )}
        </View>
      </PressArea>
      <ModalSelecionarContrato
        eventName="header_home_modal_troca_contrato"
        onCancel={() => setChoosing(false)}
        visible={isChoosing}
      />
    </>
  );
}

const styles = StyleSheet.create({
  greeting: { flexShrink: 1 },
  plan: { alignItems: 'center', flexDirection: 'row', gap: 6 },
  planName: { flexShrink: 1 },
});
