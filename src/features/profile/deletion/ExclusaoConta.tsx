import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { useLoad } from '@/core/hooks';
import { nameOf, type Usuario } from '@/core/member';
import { useUsuario } from '@/core/slices';
import { asId } from '@/core/util/ids';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ConfirmacaoExclusao, cardOf } from './ConfirmacaoExclusao';
import { getTitular } from './services';

/** Two hurdles, so that nobody deletes their account in passing. */
export function ExclusaoConta() {
  const [isAware, setAware] = useState(false);
  const [isConfirming, setConfirming] = useState(false);
  const present = useUsuario();
  // Only the back end tells whose login it is: the app may be acting for another contract.
  const titular = useLoad(getTitular, []);

  function goOn() {
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
    setConfirming(true);
  }

  return (
    <LoadContent load={titular} title="Excluir conta do aplicativo">
      {({ usuario, visitante }) => (
        <>
          {usuario && asId(usuario.id) !== present?.id && <WhoseAccount titular={usuario} />}
          <View style={[styles.warning, isConfirming && styles.passed]}>
            <Text>
              Solicite a remoção dos seus dados de acesso junto à base de dados da Corvia. Ao
              finalizar o processo você perderá o acesso ao aplicativo.
            </Text>
            <Checkbox
              disabled={isConfirming}
              label="Estou ciente, quero continuar"
              onChange={setAware}
              value={isAware}
            />
          </View>
          {isConfirming ? (
            <ConfirmacaoExclusao titular={usuario} visitante={visitante} />
          ) : (
            <Button
              disabled={!isAware}
              label="Continuar"
              onPress={goOn}
              type={isAware ? 'green' : 'gray'}
            />
          )}
        </>
      )}
    </LoadContent>
  );
}

/** For who might think that only the contract goes for which the app acts now. */
function WhoseAccount({ titular }: { titular: Usuario }) {
  const name = nameOf(titular);
  const account = `A conta de acesso é de ${name} (${titular.email}) e será removida com todos os seus contratos.`;
  const hint = cardOf(titular) ? ` Para confirmar, informe o cartão de ${name}.` : '';
  return <HelperMessage text={account + hint} />;
}

const styles = StyleSheet.create({
  warning: { gap: space.l, marginBottom: space.l },
  passed: { opacity: 0.3 },
});
