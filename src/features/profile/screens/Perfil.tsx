/*
 * Shows who is signed in, which contract the app acts for and how to leave it. The page itself
 * holds no state: the contract box and the settings box each keep one flag for their own dialog,
 * raised by a press and lowered on cancel. Changing the contract is left to the modal and leaving
 * to `signOut`, so nothing here writes to the session directly.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString } from '@/core/format';
import { logEvent } from '@/core/reports';
import { signOut } from '@/core/session';
import { useCartaoUsuario } from '@/core/slices';
import { device } from '@/platform/device';
import { Icon } from '@/ui/icons/Icon';
import { Box } from '@/ui/kit/Box';
import { BoxItem } from '@/ui/kit/BoxItem';
import { Button } from '@/ui/kit/Button';
import { Confirm } from '@/ui/kit/Confirm';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { ModalSelecionarContrato } from '../contracts/ModalSelecionarContrato';
import { useInformacoesPerfil } from '../contracts/useInformacoesPerfil';
import { useMulticontrato } from '../contracts/useMulticontrato';

/** The member, the contract they act for, and the way out. */
export function Perfil() {
  const { nome } = useInformacoesPerfil();
  return (
    <Content title="Perfil">
      <View style={styles.person}>
        <Icon color={colors.green} name="user" size={20} />
        <Text look="heading" style={styles.name}>
          {capitalizeString(nome)}
        </Text>
      </View>
      <BoxMulticontratos />
      <BoxConfiguracoes />
      <Text color={colors.grayLight} look="footnote" style={styles.version}>
        VERSÃO {device.appVersion}
      </Text>
    </Content>
  );
}

/**
 * The modal stays mounted and `visible` alone opens it. With one contract the button is missing,
 * so `choose` is never called and the modal stays shut; from two contracts up the button appears.
 */
function BoxMulticontratos() {
  const { contratos } = useMulticontrato();
  const cartao = useCartaoUsuario();
  const [isChoosing, setChoosing] = useState(false);
  // Must stay below the hooks: returning before `useState` would change the number of hooks
  // between renders once the card arrives, which React forbids.
  if (!cartao) return null;

  const choose = () => {
    logEvent('perfil_trocar_contrato');
    setChoosing(true);
  };

  return (
    <Box>
      <View style={styles.contract}>
        <View style={styles.name}>
          <Text look="strong">{capitalizeString(cartao.plano)}</Text>
          <Text look="caption">Contrato {cartao.contrato}</Text>
        </View>
        {contratos.length > 1 && (
          <Button label="Trocar" onPress={choose} type="lightGreenExtraSmall" />
        )}
      </View>
      <ModalSelecionarContrato
        eventName="perfil_modal_troca_contrato"
        onCancel={() => setChoosing(false)}
        visible={isChoosing}
      />
    </Box>
  );
}

function BoxConfiguracoes() {
  const [isLeaving, setLeaving] = useState(false);

  // Lowers the flag before signing out, so the question is not left open while the session ends.
  // The result of `signOut` goes back to `Confirm`.
  const leave = () => {
    setLeaving(false);
    return signOut();
  };

  return (
    <Box titulo="Configurações">
      <BoxItem
        borderTop={false}
        highLight
        onPress={() => setLeaving(true)}
        titulo="Sair do aplicativo"
      />
      <Confirm
        confirmLabel="Sair"
        confirmType="destructive"
        isVisible={isLeaving}
        message="Ao sair será necessário informar suas informações de acesso novamente"
        onCancel={() => setLeaving(false)}
        onConfirm={leave}
        title="Você deseja sair?"
      />
    </Box>
  );
}

/**
 * `name` serves the heading and the contract's text column: `flex: 1` takes the free width and so
 * pushes the button to the row's end.
 */
const styles = StyleSheet.create({
  person: { ...row, gap: space.m },
  name: { flex: 1 },
  contract: { ...row, gap: space.m, padding: space.s },
  version: { marginTop: space.m, textAlign: 'center' },
});
