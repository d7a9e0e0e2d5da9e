/*
 * Shows an access code in a dialog and copies it on a press. The copying is a function of its own,
 * so a list can offer it without opening the dialog. Whoever renders the dialog holds the item:
 * closing only calls back, and the dialog goes once the item is cleared.
 */
import { StyleSheet } from 'react-native';
import { formatCpf } from '@/core/format';
import { copyText } from '@/core/util/copy';
import { Icon } from '@/ui/icons/Icon';
import { boxStyle } from '@/ui/kit/Box';
import { Button } from '@/ui/kit/Button';
import { Notice } from '@/ui/kit/Notice';
import { Touchable } from '@/ui/kit/Touchable';
import { TextCenter } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import type { Compartilhamento } from '../services';

export async function copyCodigo({ tokenAcesso }: Compartilhamento) {
  // Without a code nothing is copied and neither message is given.
  if (!tokenAcesso) return;
  await copyText(
    tokenAcesso,
    'Código de acesso copiado!',
    'Não foi possível copiar o código de acesso',
  );
}

interface Props {
  /** The dialog shows while there is one. */
  item: Compartilhamento | undefined;
  onClose: () => void;
}

export function ModalExibirToken({ item, onClose }: Props) {
  function copy() {
    // Not awaited: the dialog closes at once, and the messages handed to `copyText` tell how it
    // went.
    if (item) void copyCodigo(item);
    onClose();
  }

  // The content is built even while the dialog is hidden, so each access to the item has to allow
  // for undefined.
  return (
    <Notice
      footer={<Button label="Fechar" onPress={onClose} type="green" />}
      isVisible={item !== undefined}
      name="Código de acesso"
      onDismiss={onClose}
    >
      {item?.cpf ? (
        <Text look="heading" style={TextCenter}>
          Cartão compartilhado com CPF: {formatCpf(item.cpf)}
        </Text>
      ) : null}
      <Text style={TextCenter}>Código enviado:</Text>
      <Touchable
        accessibilityLabel={`Copiar o código ${item?.tokenAcesso}`}
        onPress={copy}
        style={styles.code}
      >
        <Text look="headline" style={styles.letters} weight="bold">
          {item?.tokenAcesso}
        </Text>
        <Icon color={colors.green} name="copy" size={22} />
      </Touchable>
      <Text look="detail" style={TextCenter}>
        Enviamos o mesmo código de acesso para o e-mail da pessoa que você quer compartilhar o
        cartão, junto com as instruções de utilização.
      </Text>
    </Notice>
  );
}

const styles = StyleSheet.create({
  code: { ...boxStyle, ...row, gap: space.m, justifyContent: 'center', padding: space.m },
  letters: { letterSpacing: 3 },
});
