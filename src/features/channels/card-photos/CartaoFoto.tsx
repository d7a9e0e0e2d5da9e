import { StyleSheet } from 'react-native';
import { useLoad } from '@/core/hooks';
import { success } from '@/core/http';
import { type Cartao, nameOf } from '@/core/member';
import { downloadFotoCartao, fotos } from '@/features/card/photos';
import { clock } from '@/platform/clock';
import { Avatar } from '@/ui/kit/Avatar';
import { Touchable } from '@/ui/kit/Touchable';
import { Picture } from '@/ui/Picture';
import { Text } from '@/ui/Text';
import { flex, row, space } from '@/ui/theme';

/** A new photo lies where the former did: only the moment tells them apart. */
const loadFoto = async (numero: string) =>
  success({ uri: await downloadFotoCartao(numero), at: clock.now() });

interface CartaoFotoProps {
  cartao: Cartao;
  onPress: () => void;
}

export function CartaoFoto({ cartao, onPress }: CartaoFotoProps) {
  const name = nameOf(cartao);
  const foto = useLoad(loadFoto, !!cartao.foto && [cartao.numero], { of: fotos }).data;

  return (
    <Touchable onPress={onPress} style={styles.card}>
      <Avatar color="darkWhite" name={name} type="edit">
        {foto?.uri && (
          <Picture
            accessibilityLabel={`Foto de ${name}`}
            cachePolicy="none"
            key={foto.at}
            source={{ uri: foto.uri }}
            style={styles.photo}
          />
        )}
      </Avatar>
      <Text style={flex}>{name}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { ...row, gap: space.m, paddingVertical: space.m },
  photo: { borderRadius: 22, height: '100%', width: '100%' },
});
