/*
 * Shows the page frame Content in use, with smaller header variants among its children. Two
 * independent flags in Headers drive the frame: one adds a message below the title, the other
 * switches the fixed bar. The buttons that flip them are inside the same page, so the frame
 * changes around its own content.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { Header } from '@/ui/kit/Header';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { NewHeader } from '@/ui/kit/NewHeader';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example } from '../Example';

/**
 * Stands in wherever a header action needs a handler, so pressing those actions changes nothing
 * here.
 */
const nothing = () => {};
/**
 * Twenty lines, 'Linha 1' to 'Linha 20', give the page enough length to scroll. Their texts
 * differ, so they can serve as keys.
 */
const LINES = Array.from({ length: 20 }, (_, index) => `Linha ${index + 1}`);

export function Headers() {
  // While false, `hasHeader && ...` passes false to Content as its header, and no message element
  // is created.
  const [hasHeader, setHeader] = useState(false);
  // The button labels name the state a press leads to, not the current one: with `isFixed` false
  // the button reads 'Barra fixa'.
  const [isFixed, setFixed] = useState(false);

  // The footer goes in as a prop, apart from the children, so it isn't part of the list.
  return (
    <Content
      fixedBar={isFixed}
      footer={
        <View style={styles.footer}>
          <Text look="note">Rodapé que não rola</Text>
        </View>
      }
      header={hasHeader && <HelperMessage margin={false} text="Abaixo do título, sempre à vista" />}
      right={[
        { icon: 'search', onPress: nothing },
        { icon: 'filter-lines', onPress: nothing },
      ]}
      title="Autorizações e guias"
    >
      <View style={styles.list}>
        <Button
          label={hasHeader ? 'Sem aviso no topo' : 'Com aviso no topo'}
          onPress={() => setHeader(!hasHeader)}
          type="lightGreen"
        />
        <Button
          label={isFixed ? 'Título grande' : 'Barra fixa'}
          onPress={() => setFixed(!isFixed)}
          type="lightGreen"
        />
        <Example of="Header · arrow">
          <Header fullscreen label="Voltar" type="arrow" />
        </Example>
        <Example of="Header · close, rightIcon">
          <Header
            fullscreen
            label="Fechar"
            rightIcon={{ name: 'share', onPress: nothing }}
            type="close"
          />
        </Example>
        <Example of="Header · modalBottom">
          <Header label="Folha" type="modalBottom" />
        </Example>
        <Example of="NewHeader · right">
          <NewHeader right={{ label: 'Limpar', onPress: nothing }} title="Filtros" />
        </Example>
        <Example of="NewHeader · showBackButton">
          <NewHeader
            showBackButton={false}
            title="Um título comprido demais para caber numa linha só"
          />
        </Example>
        {LINES.map((line) => (
          <Text key={line}>{line}</Text>
        ))}
      </View>
    </Content>
  );
}

const styles = StyleSheet.create({
  list: { gap: space.l },
  footer: { backgroundColor: colors.lightGray, padding: space.m },
});
