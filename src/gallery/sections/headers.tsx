import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Header } from '@/ui/kit/Header';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { NewHeader } from '@/ui/kit/NewHeader';
import { Text } from '@/ui/Text';
import { colors, padding } from '@/ui/theme';
import type { Section } from '../Section';
import { Stage } from '../Stage';

const nothing = () => {};
const LINES = Array.from({ length: 20 }, (_, index) => `Linha ${index + 1}`);

function Headers() {
  const [hasHeader, setHeader] = useState(false);

  return (
    <Content
      footer={
        <View style={styles.footer}>
          <Text size={13}>Rodapé que não rola</Text>
        </View>
      }
      header={hasHeader && <HelperMessage text="Abaixo do título, sempre à vista" />}
      right={[
        { icon: 'search', onPress: nothing },
        { icon: 'filter-lines', onPress: nothing },
      ]}
      title="Autorizações e guias"
    >
      <View style={styles.list}>
        <Button label="Cabeçalho" onPress={() => setHeader(!hasHeader)} type="lightGreen" />
        <Header label="Seta" type="arrow" />
        <Header label="Fechar" type="close" />
        <Header blank label="Branco com ícone" rightIcon={{ name: 'share', onPress: nothing }} />
        <Header label="Folha" type="modalBottom" />
        <NewHeader right={{ label: 'Limpar', onPress: nothing }} title="Filtros" />
        <NewHeader
          showBackButton={false}
          title="Um título comprido demais para caber numa linha só"
        />
        {LINES.map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </View>
    </Content>
  );
}

export const Cabecalhos: Section = {
  title: 'Cabeçalhos',
  Content: () => (
    <Stage>
      <Headers />
    </Stage>
  ),
};

const styles = StyleSheet.create({
  list: { gap: padding.padding },
  footer: { backgroundColor: colors.lightGray, padding: padding.padding },
});
