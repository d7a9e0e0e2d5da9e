import { Image, StyleSheet, View } from 'react-native';
import { capitalizeFirstLetterOfWords, capitalizeString, joined } from '@/core/format';
import { abrirEnderecoNoMapa, type Endereco, isGiven } from '@/core/util/contact';
import type { Coordinates } from '@/platform/position';
import { Icon, type IconName } from '@/ui/icons/Icon';
import { images } from '@/ui/images';
import { Button } from '@/ui/kit/Button';
import { Touchable } from '@/ui/kit/Touchable';
import { TOUCH_SIZE } from '@/ui/kit/touchSize';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import { distanceTo } from '../address/position';
import { dial } from '../address/reach';
import { formatTelefone } from '../address/texts';
import { nomePrestador, type Prestador } from '../records';

interface ResultadoItemProps {
  item: Prestador;
  /** The number shown; without one, the pin of what is selected on the map. */
  index?: number;
  /** All addresses, not only the first. */
  mostrarEnderecos?: boolean;
  userLocation?: Coordinates;
  onPress: (item: Prestador) => void;
}

/** A provider with the phone and the way to each of its addresses. */
export function ResultadoItem(props: ResultadoItemProps) {
  const { item, index, mostrarEnderecos, userLocation, onPress } = props;
  const enderecos = item.enderecos?.slice(0, mostrarEnderecos ? undefined : 1);

  return (
    <View style={styles.item}>
      <Touchable onPress={() => onPress(item)} style={styles.name}>
        {index ? (
          <View style={styles.badge}>
            <Text color={colors.darkGreen2} look="footnote" weight="bold">
              {index}
            </Text>
          </View>
        ) : (
          <Image source={images.markerSelected} style={styles.pin} />
        )}
        <View style={flex}>
          <Text look="heading">{capitalizeString(nomePrestador(item))}</Text>
          {item.crm ? <Text look="caption">CRM {joined(' / ', item.crm, item.ufCrm)}</Text> : null}
        </View>
        <Icon color={colors.gray} name="chevron-right" />
      </Touchable>
      {enderecos?.map((endereco, place) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: addresses have no id and never move
        <Address endereco={endereco} from={userLocation} key={place} />
      ))}
    </View>
  );
}

const icon = (name: IconName) => ({ leftIcon: { name, color: colors.cardGreen } });

function Address({ endereco, from }: { endereco: Endereco; from?: Coordinates }) {
  const { bairro, logradouro, numero, complemento, ddd, fone1 } = endereco;
  const phone = formatTelefone(fone1, ddd);
  const distance = distanceTo(endereco, from);
  const way = distance === undefined ? 'Ir' : `${distance.toFixed(1)} km`;

  return (
    <View style={styles.address}>
      <Text look="detail">
        {capitalizeFirstLetterOfWords(joined(' - ', bairro, logradouro, numero, complemento))}
      </Text>
      <View style={styles.buttons}>
        {isGiven(fone1) ? (
          <Button
            accessibilityLabel={`Ligar: ${phone}`}
            icons={icon('phone-alt')}
            label={phone}
            onPress={() => dial(fone1, ddd)}
            type="lightGreenSmall"
          />
        ) : null}
        <Button
          accessibilityLabel={`Ver no mapa: ${way}`}
          icons={icon('map-marker-alt')}
          label={way}
          onPress={() => abrirEnderecoNoMapa(endereco)}
          type="lightGreenSmall"
          uppercase={false}
        />
      </View>
    </View>
  );
}

const BADGE = 24;

const styles = StyleSheet.create({
  item: { gap: space.s, paddingTop: space.s, paddingBottom: space.m },
  name: { ...row, gap: space.s, minHeight: TOUCH_SIZE },
  badge: {
    minWidth: BADGE,
    minHeight: BADGE,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: space.xs,
    borderRadius: BADGE,
    backgroundColor: colors.limeGreen,
  },
  pin: { width: BADGE, height: 30 },
  address: { gap: space.s, marginLeft: BADGE + space.s },
  buttons: { ...row, flexWrap: 'wrap', gap: space.s },
});
