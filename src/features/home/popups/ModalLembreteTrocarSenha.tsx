import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { useNavigation } from '@/core/navigation';
import { svgIcons } from '@/ui/icons/svgIcons';
import { BoxIcon } from '@/ui/kit/BoxIcon';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Notice, type PopupProps } from '@/ui/kit/Notice';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';

/** Comes back with every new home for as long as the cooperative wants the password changed. */
export function ModalLembreteTrocarSenha({
  message,
  isVisible,
  onClose,
}: PopupProps & { message?: Maybe<string> }) {
  const navigation = useNavigation();

  function change() {
    onClose();
    afterDialog(() => navigation.navigate('AlterarSenha'));
  }

  return (
    <Notice
      footer={
        <>
          <Button label="Alterar senha" onPress={change} type="green" />
          <Button label="Agora não" onPress={onClose} type="lightGreen" />
        </>
      }
      isVisible={isVisible}
      picture={
        <BoxIcon>
          <svgIcons.LembreteAlterarSenha />
        </BoxIcon>
      }
      title="Alteração de senha"
    >
      {message ? (
        <Text color={colors.darkestGray} look="detail" style={styles.message}>
          {message}
        </Text>
      ) : null}
    </Notice>
  );
}

const styles = StyleSheet.create({ message: { textAlign: 'center' } });
