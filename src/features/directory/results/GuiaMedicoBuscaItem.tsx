import { Pressable, StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords, capitalizeString } from '@/core/format';
import { abrirEnderecoNoMapa, type Endereco } from '@/core/util/contact';
import type { Coordinates } from '@/platform/position';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { distanceTo } from '../address/position';
import { dial } from '../address/reach';
import { distanceText, doorOf, formatTelefone, joined } from '../address/texts';
import { FavoriteStar } from '../FavoriteStar';
import { nomePrestador, type Prestador } from '../records';

interface GuiaMedicoBuscaItemProps {
  prestador: Prestador;
  here: Coordinates | undefined;
  hasStar: boolean;
  onPress: (prestador: Prestador) => void;
}

/** Hundreds of these scroll on slow phones: few views, and none that is animated. */
export function GuiaMedicoBuscaItem({
  prestador,
  here,
  hasStar,
  onPress,
}: GuiaMedicoBuscaItemProps) {
  const { id, crm, ufCrm } = prestador;
  const name = capitalizeString(nomePrestador(prestador));
  const open = () => onPress(prestador);

  return (
    // A button holds no other: for screen readers and keyboards the name stands for the row.
    <Pressable accessible={false} onPress={open} style={styles.item} tabIndex={-1}>
      <View style={styles.head}>
        <Text accessibilityRole="button" look="heading" onPress={open} style={styles.name}>
          {crm ? `${name} (CRM ${joined('/', crm, ufCrm)})` : name}
        </Text>
        {hasStar && id ? <FavoriteStar id={id} name={name} /> : null}
      </View>
      {prestador.enderecos?.map((endereco, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: addresses have no id and never move
        <Address endereco={endereco} here={here} key={index} />
      ))}
    </Pressable>
  );
}

function Address({ endereco, here }: { endereco: Endereco; here: Coordinates | undefined }) {
  const { bairro, fone1, ddd } = endereco;
  const place = capitalizeFirstLetterOfWords(joined(' - ', bairro, doorOf(endereco)));

  return (
    <View style={row}>
      <Text color={colors.grayLight} look="detail" style={styles.address}>
        {joined(' - ', place, distanceText(distanceTo(endereco, here)))}
      </Text>
      {fone1 ? (
        <Action
          icon="phone"
          name={`Ligar: ${formatTelefone(fone1, ddd)}`}
          onPress={() => dial(fone1, ddd)}
        />
      ) : null}
      <Action
        icon="map-marker-alt"
        name={`Abrir no mapa: ${place}`}
        onPress={() => abrirEnderecoNoMapa(endereco)}
      />
    </View>
  );
}

const Action = ({ icon, name, onPress }: { icon: IconName; name: string; onPress: () => void }) => (
  <Pressable
    accessibilityLabel={name}
    accessibilityRole="button"
    onPress={onPress}
    style={({ pressed }) => [styles.action, pressed && styles.pressed]}
  >
    <Icon color={colors.green} name={icon} size={18} />
  </Pressable>
);

const styles = StyleSheet.create({
  item: {
    paddingLeft: space.m,
    paddingRight: space.s,
    paddingBottom: space.s,
    borderBottomWidth: 1,
    borderColor: colors.lightGray2,
  },
  head: { ...row, minHeight: TOUCH_SIZE },
  name: { ...flex, paddingVertical: space.s, textAlign: 'left' },
  address: { ...flex, paddingRight: space.s, paddingVertical: space.xs },
  /** The white rim is part of the target, and keeps neighbours apart. */
  action: {
    width: TOUCH_SIZE,
    height: TOUCH_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: TOUCH_SIZE / 2,
    borderWidth: 3,
    borderColor: colors.white,
    backgroundColor: colors.lightGreen,
  },
  pressed: { backgroundColor: colors.greenLight2 },
});
