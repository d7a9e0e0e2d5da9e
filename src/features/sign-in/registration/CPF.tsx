import { StyleSheet } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { colors, space } from '@/ui/theme';
import { TextLink } from '../components/TextLink';
import { FormInformarCPF } from './FormInformarCPF';
import type { CadastroRoutes } from './routes';
import { useBuscaCPF } from './useBuscaCartao';

/** The look-up doesn't know the person, whose own cooperative may. */
const UNKNOWN = ['SEG-25', 'SEG-34'];

export function CPF() {
  const navigation = useNavigation<CadastroRoutes>();
  const { cpf } = useParams<CadastroRoutes['CPF']>();

  const [search] = useBuscaCPF(({ code }, pessoa) => {
    if (UNKNOWN.includes(code)) navigation.navigate('SelecionarSingular', pessoa);
  });

  return (
    <Content title="Criar nova conta">
      <FormInformarCPF initialState={{ cpf }} key={cpf} onSubmit={search} />
      <Button
        icons={{ rightIcon: { name: 'qr-code', size: 20, color: colors.green } }}
        label="Registre-se por QRCode"
        onPress={() => navigation.navigate('QRCode')}
        style={styles.byCode}
        type="white"
        uppercase={false}
      />
      <TextLink
        label="Suporte do aplicativo"
        onPress={() => navigation.navigate('Suporte', { error: null, errorString: '' })}
        style={styles.support}
      />
    </Content>
  );
}

const styles = StyleSheet.create({
  byCode: { marginTop: space.m },
  support: { marginTop: space.l },
});
