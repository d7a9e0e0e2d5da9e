import { StyleSheet } from 'react-native';
import { useNavigation } from '@/core/navigation';
import { logEvent } from '@/core/reports';
import { afterDialog } from '@/ui/kit/dialogs';
import { ModalBottom } from '@/ui/kit/ModalBottom';
import { Touchable } from '@/ui/kit/Touchable';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, flex, row, space } from '@/ui/theme';
import type { OcorrenciaRoutes } from '../routes';
import { subMenuAddListOcorrenciasMenu } from './menu';

interface AdicionarOcorrenciaProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Asks what has happened, and leads to the form for it. */
export function AdicionarOcorrencia({ isVisible, onClose }: AdicionarOcorrenciaProps) {
  const navigation = useNavigation<OcorrenciaRoutes>();

  return (
    <ModalBottom
      contentStyle={styles.items}
      header={{ label: 'O que você quer registrar?', labelSize: 'large' }}
      modal={{ isVisible, onBackdropPress: onClose }}
    >
      {subMenuAddListOcorrenciasMenu.map(({ name, route, title, icon: Icon }) => (
        <Touchable
          key={name}
          onPress={() => {
            logEvent(`zl_ocor_modalAdicionar_${route}`);
            onClose();
            afterDialog(() => navigation.navigate('FormularioOcorrencia', { atribute: name }));
          }}
          style={styles.item}
        >
          <Icon />
          <Text look="strong" style={flex}>
            {title}
          </Text>
        </Touchable>
      ))}
    </ModalBottom>
  );
}

const styles = StyleSheet.create({
  items: { gap: space.s },
  item: {
    ...row,
    ...borderWithRadius,
    borderColor: colors.lightGray6,
    gap: space.m,
    minHeight: 56,
    paddingHorizontal: space.m,
    paddingVertical: space.s,
  },
});
