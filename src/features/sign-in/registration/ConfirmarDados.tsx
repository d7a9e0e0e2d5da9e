/*
 * Has the holder confirm the particulars of one card, lets the backend check them, and decides by
 * the answer where the registration goes. The cooperative, derived from the card, determines which
 * fields are loaded and shown. A passed check fills conta and leads to EmailSenha, by way of the
 * question where the person heard of the app if there are places to choose from. A refusal leads
 * to the sign-in, to the visitor's form, or nowhere, depending on its code.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useLoad, usePress } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { Button } from '@/ui/kit/Button';
import { afterDialog } from '@/ui/kit/dialogs';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ConfirmarDadosLoading } from '../components/ConfirmarDadosLoading';
import { type DadosConfirmados, FormConfirmarDados } from '../components/FormConfirmarDados';
import type { AuthRoutes } from '../routes';
import { singularOf } from '../singularOf';
import { type LocalConhecimento, OF_ANOTHER_CARD, useCadastro } from './draft';
import { type Locais, ModalLocalConhecimento } from './ModalLocalConhecimento';
import type { CadastroRoutes } from './routes';
import { getCamposConfirmarDados, validarRegistro } from './services';

const HAS_ACCOUNT = 'SEG-11';
/** The cooperative doesn't know the card, so its holder may only be a visitor. */
const NOT_A_MEMBER = ['SEG-7', 'SEG-29'];

/** Only who holds the card may open an account for it. */
export function ConfirmarDados() {
  const { cartao } = useParams<CadastroRoutes, 'ConfirmarDados'>();
  // The screen is returned to with another card: nothing typed or asked for the former counts.
  return <Confirmation key={cartao} />;
}

/**
 * Holds the state of one card's confirmation. It relies on being mounted anew for another card,
 * since nothing here resets locais or isAsking.
 */
function Confirmation() {
  // Entrar is no step of this stack but a route of the sign-in around it, hence the wider type.
  const navigation = useNavigation<CadastroRoutes & Pick<AuthRoutes, 'Entrar'>>();
  const params = useParams<CadastroRoutes, 'ConfirmarDados'>();
  const { cpf, cartao, nascimento, localizacao } = params;
  const { data, put } = useCadastro();
  const [locais, setLocais] = useState<Locais>([]);
  const [isAsking, setAsking] = useState(false);

  const cooperative = singularOf(cartao);
  const campos = useLoad(getCamposConfirmarDados, [cooperative]);

  // What was confirmed wins over the route parameters, so a number corrected in the form replaces
  // the one the screen was opened with. The position is the exception: the former one stays if the
  // form has none.
  const withConfirmed = (dados: DadosConfirmados) => ({
    ...params,
    ...dados,
    localizacao: dados.localizacao ?? localizacao,
  });

  const [check] = usePress((dados: DadosConfirmados) => validarRegistro(dados), {
    done({ locaisConhecimento, ...rules }, dados) {
      // The updater compares with the conta of the previous check before replacing it: the same
      // card keeps its answer, another loses it. The former conta isn't spread in, so a visitante
      // mark from an earlier attempt is gone as well.
      put(({ conta, local }) => ({
        conta: { ...withConfirmed(dados), ...rules },
        // Another cooperative names other places.
        local: conta?.cartao === dados.cartao ? local : undefined,
      }));
      // A missing list and an empty one both mean that there is nothing to ask.
      if (!locaisConhecimento?.length) return navigation.navigate('EmailSenha');
      setLocais(locaisConhecimento);
      setAsking(true);
    },
    failed({ code }, dados) {
      // This code isn't in NOT_A_MEMBER, so the next line ends the handler. Codes in neither
      // constant leave the person on this screen.
      if (code === HAS_ACCOUNT) navigation.navigate('Entrar');
      if (!NOT_A_MEMBER.includes(code)) return;
      put((now) => ({ dados: { ...now.dados, ...withConfirmed(dados) } }));
      navigation.navigate('CadastroVisitante');
    },
  });

  function answer(local: LocalConhecimento) {
    // Kept twice: in conta as part of the account, and in local to fill in the sheet should the
    // same card be checked again.
    put(({ conta }) => ({ conta: { ...conta, ...local }, local }));
    setAsking(false);
    afterDialog(() => navigation.navigate('EmailSenha'));
  }

  function chooseAnother() {
    // The code on a card tells nothing of its holder's CPF.
    if (cpf) navigation.navigate('SelecionarSingular', { cpf, localizacao });
    else navigation.navigate('CPF');
  }

  return (
    <LoadContent load={campos} skeleton={<ConfirmarDadosLoading />} title="Criar nova conta">
      {(camposConfirmar) => (
        <>
          <Text look="strong" style={styles.heading}>
            Confirme os dados
          </Text>
          <FormConfirmarDados
            camposConfirmar={camposConfirmar}
            draft={{
              data: data.confirmado === cartao ? data.dados : undefined,
              // On the first entry for another card, its validity, network, plan and mother's name
              // are cleared while name and CPF stay. The typed values come last, or the clearing
              // would wipe out what was just entered.
              put: (typed) =>
                put(({ confirmado, dados }) => ({
                  confirmado: cartao,
                  dados: { ...dados, ...(confirmado !== cartao && OF_ANOTHER_CARD), ...typed },
                })),
            }}
            initialState={{ cartao, nascimento, cpf }}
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
          <ModalLocalConhecimento
            answer={data.local}
            locais={locais}
            onAnswer={answer}
            visible={isAsking}
          />
        </>
      )}
    </LoadContent>
  );
}

const styles = StyleSheet.create({
  heading: { marginBottom: space.m },
  another: { marginTop: space.m },
});
