/*
 * Puts the kit's rows, cards, tags, buttons and messages on one scrolling page, each in several
 * variants. Most of the page is fixed sample content; the only state is one flag shared by two
 * switches. Tags are drawn from name lists and the rich text from an HTML string. The page is
 * exported as a section object with its title.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Box } from '@/ui/kit/Box';
import { BoxItem } from '@/ui/kit/BoxItem';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { CircleButton } from '@/ui/kit/CircleButton';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { HTML } from '@/ui/kit/HTML';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { ListItem } from '@/ui/kit/ListItem';
import { MenuItem } from '@/ui/kit/MenuItem';
import { MenuItemSwitch } from '@/ui/kit/MenuItemSwitch';
import { NumeroANSView } from '@/ui/kit/NumeroANSView';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { Text } from '@/ui/Text';
import { colors } from '@/ui/theme';
import type { Section } from '../Section';

/**
 * Each name is used as label, type and key, so a tag shows which type it has and a name may occur
 * only once in the list. The array is a plain string[], so the compiler won't notice a misspelt
 * type.
 */
const tags = [
  ...['green', 'limeGreen', 'lightLimeGreen2', 'red', 'orange', 'pink'],
  ...['yellow', 'white', 'gray', 'purple', 'outro'],
];
/**
 * Drawn with `useZeloraStyle`. Some names, such as 'red' and 'outro', are also in `tags`; the keys
 * don't clash because the two lists have separate parents.
 */
const zeloraTags = [
  ...['lightLimeGreen2', 'red', 'lightBlue', 'darkYellow2'],
  ...['lightPurple', 'lightRedWhite', 'darkLime', 'outro'],
];
/**
 * Covers a heading, bold and italic text, a web link and a phone link, both kinds of list, a table
 * with a header row, an inline style and a script element. Being a template literal, it keeps its
 * line breaks and indentation, so the link text and the last list item contain whitespace runs
 * that the HTML component has to handle.
 */
const html = `
  <h1>Regras do reembolso</h1>
  <p>O pedido vai para a <b>análise da Corvia</b>. Veja o <a href="https://example.com">regulamento
  completo</a> ou ligue para <a href="tel:08000000000">0800 000 0000</a>.</p>
  <ul><li>Nota fiscal <i>legível</i></li><li>Pedido médico, quando houver</li></ul>
  <ol><li>Envie os documentos</li><li>Aguarde a resposta em até 30 dias, contados a partir do dia
  seguinte ao do envio</li></ol>
  <table><tr><th>Consulta</th><th>Valor</th></tr><tr><td>Clínica geral</td><td>R$ 120,00</td></tr></table>
  <p style="text-align: center; color: #00985c">Conte com a gente!</p><script>alert(1)</script>`;

/**
 * Variants stand next to each other to show what a prop changes: the first BoxItem turns off its
 * top border, one CardItem has a footer and no action, and InfoItem appears plain, editable, with
 * an error and in bold. The message without an icon takes its text and background from the same
 * `colors.toast.warning` group, so the two colours belong together.
 */
function Items() {
  // Drives two switches in opposition. The first shows `on` and the second `!on`, so the second
  // must store the inverse of what it reports: turning it on calls setOn(false), which turns the
  // first one off. The third switch is loading and gets neither a value nor a handler.
  const [on, setOn] = useState(true);
  // Does nothing, but passing it matters: the components receive a handler, in contrast to the
  // 'Carência' row and the card with a footer, which get none.
  const press = () => {};
  return (
    <ScrollView contentContainerStyle={styles.page}>
      <SectionTitle label="Seção" />
      <Box titulo="Dados do plano">
        <BoxItem borderTop={false} titulo="Plano" subtitulo="Nacional Essencial" onPress={press} />
        <BoxItem
          titulo="Carência"
          subtitulo="Cumprida"
          right={<Text size={12}>Sem pendências</Text>}
        />
        <BoxItem titulo="Excluir minha conta" highLight onPress={press} />
      </Box>
      <View style={styles.row}>
        {tags.map((type) => (
          <CapsuleTag key={type} label={type} type={type} />
        ))}
        <CapsuleTag label="borda" smallBorder type="orange" />
      </View>
      <View style={styles.row}>
        {zeloraTags.map((type) => (
          <CapsuleTag key={type} label={type} type={type} useZeloraStyle />
        ))}
      </View>
      <View style={styles.gap} />
      <CardItem onPress={press} right={<CapsuleTag label="Em análise" type="yellow" />}>
        <Text weight="semibold">Consulta com cardiologista</Text>
        <Text size={13}>12 de março, às 14h30</Text>
      </CardItem>
      <CardItem footer={<Text size={12}>Pedido feito hoje</Text>}>
        <Text>Sem ação e com rodapé</Text>
      </CardItem>
      <CardItem onPress={press} hideShadow useZeloraStyle>
        <Text>Programa de cuidado</Text>
      </CardItem>
      <View style={[styles.row, styles.buttons]}>
        <CircleButton icon="trash" onPress={press} color={colors.red} />
        <CircleButton icon="pencil-alt" onPress={press} size={28} />
        <CircleButton icon="phone-alt" onPress={press} label="Ligar" borderColor={colors.green} />
        <CircleButton icon="map-marker-alt" onPress={press} label="Mapa" />
        <CircleButton
          icon="share-alt"
          onPress={press}
          backgroundColor={colors.green}
          color={colors.white}
        />
      </View>
      <HelperMessage text="Essa função não deve ser utilizada para solicitação de urgência e emergência." />
      <HelperMessage
        closable
        color={colors.darkYellow}
        text="Pagamentos por boleto podem levar até 3 dias para serem compensados. Se você já pagou, desconsidere este aviso e aguarde a confirmação."
      />
      <HelperMessage
        color={colors.toast.warning.text}
        customBackgroundColor={colors.toast.warning.bg}
        showIcon={false}
        text="Sem ícone, nas cores dos avisos."
      />
      <InfoDestaque label="Protocolo" value="8412 3391" />
      <InfoDestaque value="tele-atendimento" />
      <InfoItem label="Nome" value="Maria Aparecida dos Santos" showBorderTop />
      <InfoItem label="E-mail" value="maria.aparecida@exemplo.com.br" editable onPress={press} />
      <InfoItem label="Celular" value="(11) 99999-0000" editable error onPress={press} small />
      <InfoItem label="Situação" value="Ativo" bold />
      <View style={styles.gap} />
      <ListItem onPress={press}>
        <Text>Item de lista</Text>
      </ListItem>
      <MenuItem type="default" label="Alterar minha senha" onPress={press} />
      <MenuItemSwitch label="Receber avisos no celular" value={on} onChange={setOn} line />
      <MenuItemSwitch label="Entrar com biometria" value={!on} onChange={(next) => setOn(!next)} />
      <MenuItemSwitch label="Salvando…" loading />
      <View style={styles.gap} />
      <NumeroANSView codigoANS="123456" />
      <NumeroANSView codigoANS="123456" size="small" />
      <SectionTitle label="Texto da cooperativa" />
      <HTML source={{ html }} tagPWithMargin />
    </ScrollView>
  );
}

/**
 * `Content` holds the component itself, not a rendered element, so the switch state belongs to
 * wherever the section is mounted.
 */
export const Itens: Section = { title: 'Itens', Content: Items };

/**
 * `flex-start` lets tags of different heights keep their own height instead of stretching to the
 * tallest in the line. `buttons` is combined with `row`, adding even spacing and a bottom margin
 * to its wrapping layout. `gap` is the style of empty spacer views, 16 high, and has nothing to do
 * with the `gap` property inside `row`.
 */
const styles = StyleSheet.create({
  page: { padding: 16 },
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'flex-start', gap: 6 },
  buttons: { justifyContent: 'space-around', marginBottom: 16 },
  gap: { height: 16 },
});
