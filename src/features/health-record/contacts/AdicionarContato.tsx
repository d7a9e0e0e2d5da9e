import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { Icon } from '@/ui/icons/Icon';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { ModalBottomOption } from '@/ui/kit/ModalBottomOption';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ContatosEmergenciaRoutes } from './routes';

/** The last of the list: adds somebody. */
export function AdicionarContato() {
  const navigation = useNavigation<ContatosEmergenciaRoutes>();
  const [isOpen, setOpen] = useState(false);
  const close = () => setOpen(false);

  function go(screen: 'ListarContatosPessoais' | 'ContatosEmergenciaForm') {
    close();
    afterDialog(() => navigation.navigate(screen));
  }

  return (
    <>
      <Touchable
        accessibilityLabel="Adicionar contato"
        onPress={() => setOpen(true)}
        style={styles.item}
      >
        <View style={styles.circle}>
          <Icon color={colors.green} name="plus" size={15} />
        </View>
        <Text color={colors.green} look="footnote" style={styles.label} weight="bold">
          Adicionar
        </Text>
      </Touchable>
      <ModalBottom
        header={{ label: 'Como quer adicionar' }}
        modal={{ isVisible: isOpen, onBackdropPress: close }}
      >
        <ModalBottomOption label="Meus contatos" onPress={() => go('ListarContatosPessoais')} />
        <ModalBottomOption label="Manualmente" onPress={() => go('ContatosEmergenciaForm')} />
      </ModalBottom>
    </>
  );
}

const styles = StyleSheet.create({
  item: { alignItems: 'center', maxWidth: 90, minWidth: 80 },
  label: { marginTop: space.xs },
  circle: {
    width: 50,
    height: 50,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    borderColor: colors.green,
    borderRadius: 25,
    borderStyle: 'dashed',
    borderWidth: 1,
  },
});
