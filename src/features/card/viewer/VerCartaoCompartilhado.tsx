import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { MASKS } from '@/core/config';
import { usePress } from '@/core/hooks';
import { success } from '@/core/http';
import { useNavigation } from '@/core/navigation';
import { useAppDispatch, useAppSelector } from '@/core/store';
import { Form } from '@/forms/Form';
import { clock } from '@/platform/clock';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { borderWithRadius, colors, space } from '@/ui/theme';
import type { VerCartaoCompartilhadoRoutes } from '../routes';
import { verCartaoCompartilhado } from '../sharing/services';
import { type CartaoCompartilhado, setCartaoCompartilhado } from '../slice';

async function openView({ cpf, codigoAcesso }: Required<CartaoCompartilhado>) {
  // Counted from the question, or a slow answer would lengthen the view.
  const asked = clock.now();
  const outcome = await verCartaoCompartilhado(cpf, codigoAcesso);
  if (!outcome.ok) return outcome;
  const { cartao, expiracao } = outcome.data;
  return success({ cartao, dataExpiracao: new Date(asked + (expiracao ?? 0)).toISOString() });
}

/** Where somebody without a login enters the code that a member had sent to them. */
export function VerCartaoCompartilhado() {
  const navigation = useNavigation<VerCartaoCompartilhadoRoutes>();
  const dispatch = useAppDispatch();
  // A refusal makes the app forget it, but takes nothing out of the form.
  const [lastUsed] = useState(useAppSelector(({ cartaoCompartilhado }) => cartaoCompartilhado));

  const [open] = usePress(openView, {
    taken: (_, access) => dispatch(setCartaoCompartilhado(access)),
    done: (view) => navigation.navigate('CartaoCompartilhado', view),
    undo: () => dispatch(setCartaoCompartilhado({})),
  });

  return (
    <Content title="Ver cartão virtual com código de acesso">
      <Text look="instruction">
        Se você recebeu um código de acesso por e-mail, ative-o pelo campo abaixo.
      </Text>
      <View style={styles.box}>
        <Form
          campos={[
            {
              type: 'cpf',
              field: { name: 'cpf', required: true },
              props: { label: 'CPF', style: styles.field },
            },
            {
              type: 'text',
              field: { name: 'codigoAcesso', required: true },
              props: {
                label: 'Código de acesso',
                mask: MASKS.CODIGO_ACESSO,
                autoCapitalize: 'none',
                autoCorrect: false,
                style: styles.field,
              },
            },
          ]}
          initialState={lastUsed}
          onSubmit={open}
          submitButton={{ label: 'Ver cartão virtual' }}
        />
      </View>
    </Content>
  );
}

const styles = StyleSheet.create({
  box: {
    ...borderWithRadius,
    backgroundColor: colors.lightGray4,
    borderColor: colors.borderLightGray,
    marginTop: space.m,
    padding: space.m,
  },
  field: { backgroundColor: colors.white },
});
