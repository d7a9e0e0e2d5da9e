/*
 * Asks for the access code of one shared card, which arrives whole as the route's item. The form
 * passes that share and the typed code to openShare, which validates the code and notes when the
 * access ends. Once that has succeeded, the member reads a confirmation and is led on to the
 * management screen.
 */
import { StyleSheet, View } from 'react-native';
import { MASKS } from '@/core/config';
import { usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { say } from '@/core/say';
import { Form } from '@/forms/Form';
import { boxStyle } from '@/ui/kit/Box';
import { Content } from '@/ui/kit/Content';
import { useLeadOn } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { roughDuration } from '../../viewer/roughDuration';
import { Warning } from '../components/Warning';
import type { CompartilhamentoRoutes } from '../routes';
import { openShare } from '../temporaryCards';

/** Opens a card that somebody shares with the member, by the code from the e-mail. */
export function ValidarAcessoCompartilhamento() {
  const { item } = useParams<CompartilhamentoRoutes, 'ValidarAcesso'>();
  // Zero and a missing value both mean that no time limit is announced below. Otherwise the
  // minutes are turned into seconds for roughDuration: 480 becomes 28,800, which the member reads
  // as "8 horas".
  const minutes = item.tempoAcessoMinutos;
  const navigation = useNavigation<CompartilhamentoRoutes>();
  const close = useLeadOn(() => navigation.navigate('GerenciamentoCompartilhamento'));

  // The end of the access is noted inside openShare, so this screen only has to report success and
  // leave.
  const [validate] = usePress(openShare, {
    taken() {
      say('success', 'Validação realizada com sucesso!');
      close();
    },
  });

  return (
    <Content title="Validar acesso ao cartão virtual">
      <Text>
        Para ver o cartão virtual você precisa inserir o código de acesso que enviamos para o seu
        e-mail.
      </Text>
      <View style={styles.box}>
        {minutes ? (
          <Warning margin text={`O acesso ficará liberado por ${roughDuration(minutes * 60)}`} />
        ) : null}
        <Form
          campos={[
            {
              type: 'text',
              field: { name: 'codigoAcesso', required: true },
              props: {
                label: 'Código de acesso',
                mask: MASKS.CODIGO_ACESSO,
                autoCapitalize: 'characters',
                autoCorrect: false,
                style: styles.field,
              },
            },
          ]}
          onSubmit={({ codigoAcesso }) => validate(item, codigoAcesso)}
          submitButton={{ label: 'Validar' }}
        />
      </View>
    </Content>
  );
}

const styles = StyleSheet.create({
  box: { ...boxStyle, marginTop: space.m, padding: space.m },
  field: { backgroundColor: colors.white },
});
