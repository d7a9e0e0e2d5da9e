/*
 * Lays out the buttons and links of the kit in their variants, grouped by the property being
 * shown. Two pieces of state run through the page: a counter, raised by almost every control and
 * printed at the top, which proves that a press arrived, and a loading flag, which the link at the
 * top flips for the whole list of types at once.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { ButtonStyle, type ButtonType } from '@/ui/kit/ButtonStyle';
import { CircleButton } from '@/ui/kit/CircleButton';
import { EditAndDelete } from '@/ui/kit/EditAndDelete';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, row, space } from '@/ui/theme';
import { Example, Examples, inARow } from '../Example';

/**
 * Read from the style table itself, so a type added to ButtonStyle appears in the list, in the
 * table's order, with no change here. The cast is needed because Object.keys returns plain
 * strings.
 */
const types = Object.keys(ButtonStyle) as ButtonType[];

export function Buttons() {
  // Reaches only the buttons listed by type. Those in the loading example are fixed in that state,
  // so the link doesn't affect them.
  const [loading, setLoading] = useState(false);
  const [presses, setPresses] = useState(0);
  // Adds to the number seen by the current render, so it counts one press per render: from 4, a
  // press sets 5, and the render that follows supplies a new function that sets 6.
  const count = () => setPresses(presses + 1);

  // The buttons fixed as loading or disabled get no handler, as they have no press to report.
  // Editing and deleting share the same counter, so the number tells that one of them was pressed
  // but not which.
  return (
    <Examples>
      <View style={styles.top}>
        <Text>{`Toques: ${presses}`}</Text>
        <Link
          config={{ color: colors.green }}
          label={loading ? 'Parar' : 'Carregar todos'}
          onPress={() => setLoading(!loading)}
        />
      </View>
      <Example of="Button · type" style={styles.list}>
        {types.map((type) => (
          <Button key={type} label={type} loading={loading} onPress={count} type={type} />
        ))}
      </Example>
      <Example of="Button · icons" style={styles.list}>
        <Button
          icons={{ leftIcon: { name: 'download-file', color: colors.white, size: 18 } }}
          label="Baixar boleto"
          onPress={count}
          type="green"
        />
        <Button
          icons={{ rightIcon: { name: 'search', color: colors.mediumGray2, size: 16 } }}
          label="Buscar por especialidade"
          onPress={count}
          type="searchButton"
          uppercase={false}
        />
      </Example>
      <Example of="Button · loading, loadingText, disabled" style={styles.list}>
        <Button label="Enviar" loading type="green" />
        <Button label="Enviar" loading loadingText="Enviando" type="lightGreen" />
        <Button disabled label="Enviar" type="gray" />
      </Example>
      <Example of="Button · outras formas" style={styles.list}>
        <Button
          label="Autorizar o compartilhamento do meu prontuário com a equipe"
          onPress={count}
          stretch
          type="green"
        />
        <View style={inARow}>
          <Button
            icons={{ leftIcon: { name: 'trash', color: colors.red, size: 18 } }}
            onPress={count}
            type="transparentRed"
          />
          <Button bold={false} label="bold" labelSize={13} onPress={count} type="white" />
          <Button borderRadius={false} label="borderRadius" onPress={count} type="purple" />
        </View>
      </Example>
      <Example of="CircleButton" style={styles.circles}>
        <CircleButton icon="trash" onPress={count} color={colors.red} />
        <CircleButton icon="pencil-alt" onPress={count} size={28} />
        <CircleButton
          icon="share-alt"
          onPress={count}
          backgroundColor={colors.green}
          color={colors.white}
        />
        <CircleButton icon="phone-alt" onPress={count} label="Ligar" borderColor={colors.green} />
        <CircleButton icon="map-marker-alt" onPress={count} label="Mapa" />
      </Example>
      <Example of="EditAndDelete" style={inARow}>
        <EditAndDelete name="alergia" onDelete={count} onEdit={count} />
      </Example>
      <Example of="Link" style={inARow}>
        <Link config={{ color: colors.green }} label="Esqueci minha senha" onPress={count} />
      </Example>
      <Example of="Loading" style={inARow}>
        <Loading />
        <Loading color={colors.green} />
        <Loading color={colors.green} size="large" />
      </Example>
    </Examples>
  );
}

const styles = StyleSheet.create({
  top: { ...row, justifyContent: 'space-between' },
  list: { gap: space.s },
  circles: { flexDirection: 'row', justifyContent: 'space-between' },
});
