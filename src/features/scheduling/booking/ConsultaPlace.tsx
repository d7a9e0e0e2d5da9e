/*
 * Shows where an appointment takes place: the address, if there is one, above the phone.
 */
import { StyleSheet } from 'react-native';
import type { Maybe } from '@/core/maybe';
import { EnderecoView, PhoneView } from '@/features/directory/address';
import { colors } from '@/ui/theme';

interface ConsultaPlaceProps {
  /**
   * One ready-made line. When empty, the address block is left out together with its bottom
   * border, so no stray rule stands above the phone.
   */
  endereco: string;
  telefone: Maybe<string>;
}

export const ConsultaPlace = ({ endereco, telefone }: ConsultaPlaceProps) => (
  <>
    {endereco ? (
      <EnderecoView
        endereco={{ enderecoSimples: endereco }}
        hasPadding={false}
        podeCompartilhar={false}
        style={styles.address}
      />
    ) : null}
    <PhoneView phone={telefone} />
  </>
);

const styles = StyleSheet.create({
  address: { borderBottomColor: colors.lightGray2, borderBottomWidth: 1 },
});
