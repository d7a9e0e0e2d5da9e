import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useInView, usePress } from '@/core/hooks';
import { isLasting } from '@/core/http';
import { useNavigation, useParams } from '@/core/navigation';
import { followRecord } from '@/core/session';
import { setConfirmarDados } from '@/core/slices';
import { useAppDispatch } from '@/core/store';
import { AccountConfirmed, validarCodigoRegistro } from '@/features/sign-in';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Loading } from '@/ui/kit/Loading';
import { Refusal } from '@/ui/kit/Refusal';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import type { ConfirmarDadosOperadoraRoutes } from '../routes';
import { CODE_LENGTH, CodeInput } from './CodeInput';
import { ContatoNaoReconhecido } from './ContatoNaoReconhecido';
import { ReenvioCodigo, useWait } from './ReenvioCodigo';
import { reasonIn } from './reasonIn';

const TITLE = 'Insira o código';
const WRONG_CODE = 'SEG-49';

/** A code counts once: one that was accepted unheard is refused from then on. */
const MAY_BE_USED_UP = 'Se este código não for mais aceito, peça um novo';

/** The member types the code that they received. */
export function ValidarToken() {
  const navigation = useNavigation();
  const contact = useParams<ConfirmarDadosOperadoraRoutes, 'ValidarToken'>();
  const dispatch = useAppDispatch();
  const isInView = useInView();
  const wait = useWait();
  const [code, setCode] = useState('');
  const [error, setError] = useState<string>();
  const [isUnchecked, setUnchecked] = useState(false);
  const [isConfirmed, setConfirmed] = useState(false);

  const outside = navigation.getParent();
  /** Nothing lies behind a flow that stands in front of the app: it ends with the new record. */
  const isBlocking = () => !outside || outside.getState().routes.length === 1;

  const [check, isChecking] = usePress(validarCodigoRegistro, {
    // The code is used up, also for who has gone back a step meanwhile.
    taken() {
      dispatch(setConfirmarDados(true));
      if (!isBlocking()) return;
      setConfirmed(true);
      if (!isInView()) void followRecord();
    },
    failed(failure) {
      const isWrong = failure.code === WRONG_CODE;
      setUnchecked(!isWrong && !isLasting(failure));
      if (failure.isUnknown) {
        setError(MAY_BE_USED_UP);
        wait.skip();
      } else if (isWrong) {
        setError(reasonIn(failure.message) || failure.message);
      }
    },
  });

  const write = (typed: string) => {
    setCode(typed);
    setError(undefined);
    setUnchecked(false);
    if (typed.length === CODE_LENGTH && typed !== code) void check(typed);
  };

  if (isConfirmed) {
    return (
      <Content title={TITLE}>
        <AccountConfirmed
          onPending={() => {
            setConfirmed(false);
            setCode('');
          }}
        />
      </Content>
    );
  }

  const isSms = contact.tipo === 'SMS';
  return (
    <Content title={TITLE}>
      <Text look="instruction">
        Enviamos um código de validação {isSms ? 'via SMS para o número' : 'para o e-mail'}:{' '}
        <Text color={colors.grayLight} look="strong">
          {isSms ? contact.celularMascara : contact.email}
        </Text>
        , insira esse código abaixo.
      </Text>
      <View style={styles.code}>
        <CodeInput
          hasError={error !== undefined}
          isLocked={isChecking}
          onChange={write}
          value={code}
        />
        <View style={styles.error}>
          {error ? (
            <Refusal text={error}>
              <Text color={colors.red} look="footnote">
                {error}
              </Text>
            </Refusal>
          ) : (
            // Keeps the line's room, so that nothing jumps.
            <Text aria-hidden look="footnote">
              {' '}
            </Text>
          )}
        </View>
      </View>
      {isUnchecked && !isChecking && (
        <Button
          label="Tentar novamente"
          onPress={() => check(code)}
          style={styles.again}
          type="green"
        />
      )}
      <View style={styles.below}>
        {isChecking ? (
          <Loading color={colors.green} />
        ) : (
          <ContatoNaoReconhecido tipo={contact.tipo} />
        )}
      </View>
      {!isChecking && <ReenvioCodigo contact={contact} onSent={() => write('')} wait={wait} />}
    </Content>
  );
}

const styles = StyleSheet.create({
  code: { marginTop: space.xl },
  error: { alignItems: 'center', marginTop: space.xs + space.xxs },
  again: { marginTop: space.m },
  below: { alignItems: 'center', marginBottom: space.xl, marginTop: space.m },
});
