/*
 * Starts a registration by CPF, with a QR code and support as other ways on. Submitting the form
 * first begins the draft for that CPF and then searches for the person; a person unknown to the
 * search is sent on to choose a cooperative.
 */
import { StyleSheet } from 'react-native';
import { useNavigation, useParams } from '@/core/navigation';
import { GiveUp } from '@/forms/draft';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { colors, space } from '@/ui/theme';
import { TextLink } from '../components/TextLink';
import { useCadastro } from './draft';
import { FormInformarCPF } from './FormInformarCPF';
import type { CadastroRoutes, Pessoa } from './routes';
import { useCPFSearch } from './useCartaoSearch';

/** The look-up doesn't know the person, whose own cooperative may. */
const UNKNOWN = ['SEG-25', 'SEG-34'];

export function CPF() {
  const navigation = useNavigation<CadastroRoutes>();
  // Filled in when another screen already knows it, as the password recovery does. It is also the
  // form's key, so a different CPF remounts the form and its initial state applies again.
  const { cpf } = useParams<CadastroRoutes, 'CPF'>();
  const cadastro = useCadastro();

  // The person who was searched for comes along with the error and becomes the params of the next
  // screen. Codes outside `UNKNOWN` cause no navigation here.
  const [search] = useCPFSearch(({ code }, pessoa) => {
    if (UNKNOWN.includes(code)) navigation.navigate('SelecionarSingular', pessoa);
  });

  function submit(pessoa: Pessoa) {
    // Comes before the search, so that the draft already belongs to this CPF when an answer
    // arrives.
    cadastro.beginFor(pessoa.cpf);
    return search(pessoa);
  }

  return (
    <Content title="Criar nova conta">
      <FormInformarCPF initialState={{ cpf }} key={cpf} onSubmit={submit} />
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
      <GiveUp draft={cadastro} />
    </Content>
  );
}

const styles = StyleSheet.create({
  byCode: { marginTop: space.m },
  support: { marginTop: space.l },
});
