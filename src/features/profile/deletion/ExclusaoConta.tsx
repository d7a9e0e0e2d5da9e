import { useState } from 'react';
import { LayoutAnimation, StyleSheet, View } from 'react-native';
import { Checkbox } from '@/forms/Checkbox';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { ConfirmacaoExclusao } from './ConfirmacaoExclusao';

/** Two hurdles, so that nobody deletes their account in passing. */
export function ExclusaoConta() {
  const [isAware, setAware] = useState(false);
  const [isConfirming, setConfirming] = useState(false);

  function goOn() {
    LayoutAnimation.configureNext(LayoutAnimation.create(150, 'easeInEaseOut', 'opacity'));
    setConfirming(true);
  }

  return (
    <Content title="Excluir conta do aplicativo">
      <View style={[styles.warning, isConfirming && styles.passed]}>
        <Text>
          Solicite a remoção dos seus dados de acesso junto à base de dados da Corvia. Ao finalizar
          o processo você perderá o acesso ao aplicativo.
        </Text>
        <Checkbox
          disabled={isConfirming}
          label="Estou ciente, quero continuar"
          onChange={setAware}
          value={isAware}
        />
      </View>
      {isConfirming ? (
        <ConfirmacaoExclusao />
      ) : (
        <Button
          disabled={!isAware}
          label="Continuar"
          onPress={goOn}
          type={isAware ? 'green' : 'gray'}
        />
      )}
    </Content>
  );
}

const styles = StyleSheet.create({
  warning: { gap: space.l, marginBottom: space.l },
  passed: { opacity: 0.3 },
});
