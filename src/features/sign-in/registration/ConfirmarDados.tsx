import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoadByKey, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { ErrorState } from '@/ui/kit/ErrorState';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ConfirmarDadosLoading } from '../components/ConfirmarDadosLoading';
import { type DadosConfirmados, FormConfirmarDados } from '../components/FormConfirmarDados';
import type { AuthRoutes } from '../routes';
import { getCamposConfirmarDados, validarRegistro } from '../services';
import { singularDe } from '../singularDe';
import { type Locais, ModalLocalConhecimento } from './ModalLocalConhecimento';
import type { CadastroRoutes, DadosAcesso } from './routes';

const HAS_ACCOUNT = 'SEG-11';
/** The cooperative doesn't know the card, so its holder may only be a visitor. */
const NOT_A_MEMBER = ['SEG-7', 'SEG-29'];

/** Only who holds the card may open an account for it. */
export function ConfirmarDados() {
  const { cartao } = useParams<CadastroRoutes['ConfirmarDados']>();
  // The screen is returned to with another card: nothing typed or asked for the former counts.
  return <ConfirmarCartao key={cartao} />;
}

function ConfirmarCartao() {
  const navigation = useNavigation<CadastroRoutes & Pick<AuthRoutes, 'Entrar'>>();
  const params = useParams<CadastroRoutes['ConfirmarDados']>();
  const { cpf, cartao, nascimento } = params;
  const [question, ask] = useState<{ locais: Locais; next: DadosAcesso }>();

  const cooperative = singularDe(cartao);
  const { data, error, isLoading, reload } = useLoadByKey(cooperative, getCamposConfirmarDados);

  const withConfirmed = (dados: DadosConfirmados) => ({
    ...params,
    ...dados,
    localizacao: dados.localizacao ?? params.localizacao,
  });

  const [check] = usePress((dados: DadosConfirmados) => validarRegistro(dados), {
    done(data, dados) {
      const { locaisConhecimento: locais, ...rules } = data;
      const next = { ...withConfirmed(dados), ...rules };
      if (locais?.length) ask({ locais, next });
      else navigation.navigate('EmailSenha', next);
    },
    failed({ code }, dados) {
      if (code === HAS_ACCOUNT) navigation.navigate('Entrar');
      if (NOT_A_MEMBER.includes(code))
        navigation.navigate('CadastroVisitante', withConfirmed(dados));
    },
  });

  function chooseAnother() {
    // The code on a card tells nothing of its holder's CPF.
    if (cpf) navigation.navigate('SelecionarSingular', { ...params, cpf });
    else navigation.navigate('CPF');
  }

  return (
    <Content title="Criar nova conta">
      {isLoading && <ConfirmarDadosLoading />}
      {error && !isLoading && <ErrorState error={error} onPressRefresh={reload} />}
      {data && (
        <>
          <Text look="strong" style={styles.heading}>
            Confirme os dados
          </Text>
          <FormConfirmarDados
            camposConfirmar={data}
            initialState={{ cpf, cartao, nascimento }}
            onSubmit={check}
          />
          {cartao !== cooperative && (
            <Button
              label="Adicionar outra carteirinha"
              onPress={chooseAnother}
              style={styles.another}
              type="white"
            />
          )}
        </>
      )}
      <ModalLocalConhecimento
        locais={question?.locais}
        onDismiss={(local) => {
          ask(undefined);
          if (question) navigation.navigate('EmailSenha', { ...question.next, ...local });
        }}
        visible={question !== undefined}
      />
    </Content>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: space.m },
  another: { marginTop: space.m },
});
