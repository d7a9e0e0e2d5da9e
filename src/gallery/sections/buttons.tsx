import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { AnimatedText } from '@/ui/kit/AnimatedText';
import { Button } from '@/ui/kit/Button';
import { ButtonStyle, type ButtonType } from '@/ui/kit/ButtonStyle';
import { Link } from '@/ui/kit/Link';
import { Loading } from '@/ui/kit/Loading';
import { Text } from '@/ui/Text';
import { colors, padding, row } from '@/ui/theme';
import type { Section } from '../Section';

function Buttons() {
  const [loading, setLoading] = useState(false);
  const presses = useSharedValue('0');
  const count = () => presses.set(String(Number(presses.get()) + 1));

  return (
    <ScrollView contentContainerStyle={styles.page}>
      <View style={styles.row}>
        <Text>Toques:</Text>
        <AnimatedText style={styles.count} text={presses} />
        <Loading />
        <Link config={{ color: colors.green }} label="Carregar todos" onPress={toggle} />
      </View>
      {(Object.keys(ButtonStyle) as ButtonType[]).map((type) => (
        <Button key={type} label={type} loading={loading} onPress={count} type={type} />
      ))}
      <Button
        icons={{ leftIcon: { name: 'download-file', color: colors.white, size: 18 } }}
        label="Baixar boleto"
        onPress={count}
        type="green"
      />
      <Button
        icons={{ rightIcon: { name: 'search', color: colors.mediumGray2, size: 16 } }}
        label="Buscar por especialidade"
        onPress={count}
        type="searchButton"
        uppercase={false}
      />
      <Button
        label="Autorizar o compartilhamento do meu prontuário com a equipe"
        onPress={count}
        stretch
        type="green"
      />
      <Button label="Enviar" loading loadingText="Enviando" type="lightGreen" />
      <View style={styles.row}>
        <Button
          icons={{ leftIcon: { name: 'trash', color: colors.red, size: 18 } }}
          onPress={count}
          type="transparentRed"
        />
        <Button bold={false} label="bold false" labelSize={13} onPress={count} type="white" />
        <Button borderRadius={false} label="reto" onPress={count} type="purple" />
      </View>
    </ScrollView>
  );

  function toggle() {
    setLoading(!loading);
  }
}

export const Botoes: Section = { title: 'Botões', Content: Buttons };

const styles = StyleSheet.create({
  page: { gap: padding.padding / 2, padding: padding.padding },
  count: { width: 60 },
  row: { ...row, gap: padding.padding },
});
