import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { FUNCIONALIDADES as F } from '@/core/funcionalidades';
import type { Cartao } from '@/core/member';
import { useCanOpen, useNavigation } from '@/core/navigation';
import { navigateToPage } from '@/core/navigation/pages';
import { usePermission } from '@/core/permissions';
import { logEvent } from '@/core/reports';
import { useCartaoUsuario } from '@/core/slices';
import { useAppSelector } from '@/core/store';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Box } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';
import { ModalSelecionarContrato } from '../contracts/ModalSelecionarContrato';
import { useMulticontrato } from '../contracts/useMulticontrato';
import { nomesDoContrato } from './nomesDoContrato';

/** The contract acted for, and the ways to the others. */
export function BoxMulticontratos() {
  const navigation = useNavigation();
  const cartao = useCartaoUsuario();
  const hasSeveral = useMulticontrato().contratos.length > 1;
  const mayManage = usePermission(F.PAGE_MULTICONTRATO);
  const canManage = useCanOpen('Multicontrato') && mayManage;

  const manage = () => {
    logEvent('perfil_ver_contratos');
    navigateToPage(navigation, { page: 'Multicontrato' });
  };

  return (
    <View style={styles.section}>
      {/* A contract without a card of the member's must not be a dead end. */}
      {(cartao || hasSeveral) && (
        <Box marginVertical={false}>
          <View style={styles.contract}>
            <View style={styles.line}>
              <View style={flex}>
                {cartao?.plano ? <Text look="strong">{capitalizeString(cartao.plano)}</Text> : null}
                {cartao?.contrato ? <Text look="caption">Contrato {cartao.contrato}</Text> : null}
              </View>
              {hasSeveral && <BotaoTrocarContrato />}
            </View>
            {cartao && <Names cartao={cartao} />}
          </View>
        </Box>
      )}
      {canManage && (
        <Button
          label={hasSeveral ? 'Editar contratos' : 'Adicionar contrato'}
          onPress={manage}
          type="lightGreen"
        />
      )}
    </View>
  );
}

function Names({ cartao }: { cartao: Cartao }) {
  const nomes = useAppSelector(({ beneficiario, contratos }) =>
    nomesDoContrato(cartao, beneficiario, contratos),
  );
  return (
    <View style={styles.line}>
      <svgIcons.IconUsuarios />
      <Text look="note" style={flex}>
        {nomes}
      </Text>
    </View>
  );
}

function BotaoTrocarContrato() {
  const [isChoosing, setChoosing] = useState(false);

  const choose = () => {
    logEvent('perfil_trocar_contrato');
    setChoosing(true);
  };

  return (
    <View>
      <Button label="Trocar" onPress={choose} type="lightGreenExtraSmall" />
      <ModalSelecionarContrato
        eventName="perfil_modal_troca_contrato"
        onCancel={() => setChoosing(false)}
        visible={isChoosing}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: space.s, marginVertical: space.m },
  contract: { gap: space.s, paddingHorizontal: space.s, paddingVertical: space.m },
  line: { ...row, gap: space.s },
});
