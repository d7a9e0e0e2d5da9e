/*
 * Draws the folder picture and the text on what the record is, apart from each other so that the
 * consent page can put its heading in between. The bold name is nested in the outer Text, which
 * makes the pieces wrap as one paragraph, with the spaces written into the strings.
 */
import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';

export const ResPicture = () => (
  <View style={styles.picture}>
    <svgIcons.Folder />
  </View>
);

/** What the record is, to a member who has not heard of it. */
export const ResExplicacao = ({ centred = false }) => (
  <Text look="instruction" style={centred && styles.centred}>
    {'Os resultados de exames e atendimentos são obtidos através do '}
    <Text look="strong">Registro eletrônico de Saúde (RES)</Text>
    {
      ' da Corvia, que integra diversos tipos de atendimentos, como clínico, médico, hospitalar, além de exames laboratoriais e de imagem. O objetivo é proporcionar um atendimento contínuo e uma visão integrada da saúde dos beneficiários.'
    }
  </Text>
);

const styles = StyleSheet.create({
  picture: {
    alignItems: 'center',
    backgroundColor: colors.lightGray,
    borderRadius: 12,
    padding: space.l,
  },
  centred: { textAlign: 'center' },
});
