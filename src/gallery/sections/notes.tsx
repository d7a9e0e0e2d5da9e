/*
 * Shows the small notes and labels of the kit: capsule tags in two styles, helper messages, the
 * ANS number and rendered HTML. Everything is fixed data passed as props, with no state. The tags
 * are drawn from two lists of type names, one for each style.
 */
import { StyleSheet } from 'react-native';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { HelperMessage } from '@/ui/kit/HelperMessage';
import { HTML } from '@/ui/kit/HTML';
import { NumeroANSView } from '@/ui/kit/NumeroANSView';
import { colors } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * Each name is the key, the label and the type of its tag, so a list must not repeat one. The
 * spreads only keep the lines short; the result is one flat array of strings.
 */
const tags = [
  ...['green', 'limeGreen', 'lightLimeGreen2', 'red', 'orange', 'pink'],
  ...['yellow', 'white', 'gray', 'purple', 'outro'],
];
/**
 * "lightLimeGreen2", "red" and "outro" are in both lists, so these can be compared between the two
 * styles.
 */
const zeloraTags = [
  ...['lightLimeGreen2', 'red', 'lightBlue', 'darkYellow2'],
  ...['lightPurple', 'lightRedWhite', 'darkLime', 'outro'],
];
/**
 * Covers a heading, web and phone links, both kinds of list, a table, an inline style and a
 * script. If the script ran, its alert would give it away. Line breaks inside the text are
 * ordinary HTML white space.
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

export const Notes = () => (
  <Examples>
    <Example of="CapsuleTag" style={styles.tags}>
      {tags.map((type) => (
        <CapsuleTag key={type} label={type} type={type} />
      ))}
      <CapsuleTag label="smallBorder" smallBorder type="orange" />
    </Example>
    <Example of="CapsuleTag · useZeloraStyle" style={styles.tags}>
      {zeloraTags.map((type) => (
        <CapsuleTag key={type} label={type} type={type} useZeloraStyle />
      ))}
    </Example>
    <Example of="HelperMessage">
      <HelperMessage text="Essa função não deve ser utilizada para solicitação de urgência e emergência." />
      <HelperMessage
        closable
        color={colors.darkYellow}
        text="Pagamentos por boleto podem levar até 3 dias para serem compensados. Se você já pagou, desconsidere este aviso e aguarde a confirmação."
      />
      <HelperMessage
        color={colors.toast.warning.text}
        customBackgroundColor={colors.toast.warning.bg}
        margin={false}
        showIcon={false}
        text="Sem ícone, nas cores dos avisos."
      />
    </Example>
    <Example of="NumeroANSView" style={styles.tags}>
      <NumeroANSView codigoANS="123456" />
      <NumeroANSView codigoANS="123456" size="small" />
    </Example>
    <Example of="HTML">
      <HTML source={{ html }} tagPWithMargin />
    </Example>
  </Examples>
);

/**
 * Only columnGap is set, so wrapped rows of tags get no space between them from here.
 */
const styles = StyleSheet.create({
  tags: { flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
});
