import { StyleSheet, View } from 'react-native';
import type { Cartao } from '@/core/member';
import { useNavigation } from '@/core/navigation';
import { useAppSelector } from '@/core/store';
import { useFaceCheck } from '@/features/identity';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';

interface ConfirmarIdentidadeTokenProps {
  cartao: Cartao;
  /** Called before the member leaves for the check. */
  onClose?: () => void;
}

/** Explains the face check that a token needs and leads into it. */
export function ConfirmarIdentidadeToken({ cartao, onClose }: ConfirmarIdentidadeTokenProps) {
  const navigation = useNavigation();
  const isEnrolled = useAppSelector(({ positivacao }) => positivacao.cadastroRealizado);
  const Picture = isEnrolled ? svgIcons.IconUserSelfie : svgIcons.IconUserDoc;

  const [checkFace, isBusy] = useFaceCheck((screen) => {
    onClose?.();
    afterDialog(() => navigation.navigate('CartaoVirtualTokenPositivacao', { screen, cartao }));
  });

  return (
    <View style={styles.container}>
      <View style={styles.picture}>
        <Picture height={50} width={50} />
      </View>
      <Text style={styles.text}>
        {isEnrolled
          ? 'Por questões de segurança precisamos confirmar a sua identidade.'
          : 'Por medida de segurança precisamos de uma foto do seu documento de identificação'}
      </Text>
      <Button label="Continuar" loading={isBusy} onPress={() => void checkFace()} type="green" />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { gap: space.m, paddingVertical: space.m },
  picture: { alignItems: 'center' },
  text: { textAlign: 'center' },
});
