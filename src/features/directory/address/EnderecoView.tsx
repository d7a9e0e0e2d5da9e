/*
 * Shows an address with its distance, buttons for sharing and for the map, and the contacts below.
 * `tipoEndereco` decides how the address is written, both on the screen and in the shared message.
 * The distance is worked out from the coordinates of the place and the position that `useHere`
 * gives.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { SITE_URL } from '@/core/config';
import type { Maybe } from '@/core/maybe';
import { abrirEnderecoNoMapa, type Endereco } from '@/core/util/contact';
import { CircleButton } from '@/ui/kit/CircleButton';
import { TextTransform } from '@/ui/styleGuide';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Contacts } from './Contacts';
import { coordinatesOf, distanceTo, useHere } from './position';
import { share } from './share';
import { distanceText, shareMessage, streetLine } from './texts';

interface EnderecoViewProps {
  endereco: Endereco;
  /** "COMPLETO" writes the address from its parts; otherwise `enderecoSimples` is shown. */
  tipoEndereco?: 'COMPLETO' | 'SIMPLES';
  /**
   * Serves as both title and subject of what is shared.
   */
  customShareTitle?: Maybe<string>;
  /** Stands before the address in what is shared. */
  customShareStartText?: string;
  /**
   * False hides the share button; the one for the map stays.
   */
  podeCompartilhar?: boolean;
  hasPadding?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Shown under the contacts. */
  children?: ReactNode;
}

/** Where a place is, how far away, and how to reach it. */
export function EnderecoView({
  endereco,
  tipoEndereco,
  customShareTitle,
  customShareStartText,
  podeCompartilhar = true,
  hasPadding = true,
  style,
  children,
}: EnderecoViewProps) {
  // Without a `tipoEndereco` the simple form is shown.
  const isStreetForm = tipoEndereco === 'COMPLETO';
  // A hook must run on each render, so `useHere` is called even for a place without coordinates
  // and is told so by its argument.
  const distance = distanceTo(endereco, useHere(Boolean(coordinatesOf(endereco))));
  // Null becomes undefined here, so that a missing title is simply left out.
  const title = customShareTitle ?? undefined;

  function shareAddress() {
    const message = shareMessage(endereco, isStreetForm, customShareStartText);
    share({ title, subject: title, url: SITE_URL, message });
  }

  return (
    <View style={[hasPadding && styles.padded, style]}>
      <View style={styles.place}>
        <Text style={styles.address}>
          {isStreetForm ? streetLine(endereco) : endereco.enderecoSimples}
          {distance ? (
            <Text look="strong" style={styles.distance}>
              {` - ${distanceText(distance)}`}
            </Text>
          ) : null}
        </Text>
        {podeCompartilhar && (
          <CircleButton
            backgroundColor={colors.lightGreen}
            icon="share-alt"
            onPress={shareAddress}
          />
        )}
        <CircleButton
          backgroundColor={colors.lightGreen}
          icon="map-marker-alt"
          onPress={() => abrirEnderecoNoMapa(endereco)}
        />
      </View>
      <Contacts endereco={endereco} />
      {children}
    </View>
  );
}

/**
 * Nested text inherits the style of the text around it, so `distance` has to switch off the text
 * transform for itself.
 */
const styles = StyleSheet.create({
  padded: { padding: space.m },
  place: { ...row, gap: space.s, marginBottom: space.s },
  address: { ...TextTransform, flex: 1 },
  distance: { textTransform: 'none' },
});
