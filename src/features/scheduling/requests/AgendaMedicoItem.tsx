/*
 * Draws one doctor as a row with name, specialty, address and a button for the map. It serves two
 * uses: with onToogleCheckbox the text becomes the label of a tick box, and without it the text
 * stands alone. Whatever is passed as devolutiva goes below. The row keeps no state; the tick
 * comes from selecionado and changes go back to the caller with the doctor.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { capitalizeString, joined } from '@/core/format';
import { abrirEnderecoNoMapa } from '@/core/util/contact';
import { Checkbox } from '@/forms/Checkbox';
import { CircleButton } from '@/ui/kit/CircleButton';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';
import type { MedicoAgenda } from './records';

interface Props {
  medico: MedicoAgenda;
  /** Stands under the address. */
  devolutiva?: ReactNode;
  selecionado?: boolean;
  /** Gives the row a tick box. */
  onToogleCheckbox?: (selecionado: boolean, medico: MedicoAgenda) => void;
}

/**
 * Each part brings its own punctuation, so a missing part takes its comma or dash with it, and
 * join turns null and undefined into nothing. Street "Rua Sete", number 10 and district "Centro"
 * without a complement give "Rua Sete, 10 - Centro - ", followed by city and state.
 */
const addressLine = (medico: MedicoAgenda) =>
  [
    medico.txEnderecoLogin && `${capitalizeString(medico.txEnderecoLogin)}, `,
    medico.txNumEnderecoLogin && `${medico.txNumEnderecoLogin} `,
    capitalizeString(medico.txComplementoEnderecoLogin),
    medico.txBairroLogin && `- ${capitalizeString(medico.txBairroLogin)} - `,
    joined('/', medico.txCidade, medico.txSiglaEstado),
  ].join('');

/**
 * The map gets the fields as they came, not the capitalised text of the row, and the coordinates
 * along with them.
 */
const openMap = (medico: MedicoAgenda) =>
  abrirEnderecoNoMapa({
    logradouro: medico.txEnderecoLogin,
    numero: medico.txNumEnderecoLogin,
    complemento: medico.txComplementoEnderecoLogin,
    bairro: medico.txBairroLogin,
    municipio: { nome: medico.txCidade, uf: medico.txSiglaEstado },
    latitude: medico.nrLatitude,
    longitude: medico.nrLongitude,
  });

export function AgendaMedicoItem({ medico, devolutiva, selecionado, onToogleCheckbox }: Props) {
  const name = capitalizeString(medico.txNomeCooperado);
  const { txEspecialidade } = medico;
  // Built once, since the same block is either the label of the tick box or the plain content.
  const about = (
    <View style={styles.about}>
      <Text look="heading">{name}</Text>
      {typeof txEspecialidade === 'string' && (
        <Text look="detail">{capitalizeString(txEspecialidade)}</Text>
      )}
      <Text look="caption">{addressLine(medico)}</Text>
    </View>
  );

  // The map button sits beside the tick box and not within its label, so opening the map does not
  // tick the doctor. Its spoken label includes the name, which tells the buttons of several rows
  // apart.
  return (
    <View style={styles.item}>
      <View style={styles.doctor}>
        {onToogleCheckbox ? (
          <Checkbox
            accessibilityLabel={`${name}, ${addressLine(medico)}`}
            label={about}
            onChange={(ticked) => onToogleCheckbox(ticked, medico)}
            style={flex}
            touchableStyle={styles.tick}
            value={selecionado}
          />
        ) : (
          about
        )}
        <CircleButton
          accessibilityLabel={`Ver no mapa o consultório de ${name}`}
          backgroundColor={colors.transparent}
          borderColor={colors.green}
          icon="map-marker-alt"
          onPress={() => openMap(medico)}
        />
      </View>
      {devolutiva}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: space.s, padding: space.m },
  doctor: { ...row, gap: space.m },
  tick: { gap: space.s },
  about: { flex: 1, gap: space.xxs },
});
