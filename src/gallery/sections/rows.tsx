/*
 * Shows the rows, boxes, headings and collapsible parts that lists and detail pages are built
 * from. Most examples are static, and each component is repeated with the props that change its
 * look, such as with and without an action, a footer or a border. The one piece of state belongs
 * to CollapsibleCard, whose owner has to keep it; Collapse is given none. Handlers lead to an
 * empty function, so presses change nothing else on the page.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { clock } from '@/platform/clock';
import { Box } from '@/ui/kit/Box';
import { BoxItem } from '@/ui/kit/BoxItem';
import { CapsuleTag } from '@/ui/kit/CapsuleTag';
import { CardItem } from '@/ui/kit/CardItem';
import { Collapse } from '@/ui/kit/Collapse';
import { CollapsibleCard } from '@/ui/kit/CollapsibleCard';
import { DateHeading } from '@/ui/kit/DateHeading';
import { DayHeading } from '@/ui/kit/DayHeading';
import { Fact } from '@/ui/kit/Fact';
import { InfoDestaque } from '@/ui/kit/InfoDestaque';
import { InfoItem } from '@/ui/kit/InfoItem';
import { ListItem } from '@/ui/kit/ListItem';
import { SectionTitle } from '@/ui/kit/SectionTitle';
import { Shadow } from '@/ui/kit/Shadow';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { Example, Examples } from '../Example';

/**
 * Does nothing, but has to be passed: with onPress present a row can be shown as pressable beside
 * one that has no action, as in BoxItem and CardItem.
 */
const press = () => {};

/**
 * Dates come in two forms. DayHeading takes year first, as in "2025-03-12", and DateHeading takes
 * day first, as in "12/03/2025"; both of these mean the same day. The other two DayHeadings ask
 * the clock for the current date, so their text depends on when the page is opened.
 */
export function Rows() {
  // Starts as false, so the card is open at first. The card gets both the value and the setter,
  // and without the setter it could not change what it is told to show.
  const [collapsed, setCollapsed] = useState(false);
  // The order of the DayHeadings matters: only the top one is marked first, the second repeats its
  // day without showDate, and the third moves to an earlier day. One Fact has an undefined value
  // on purpose, to show that it leaves no row, as its label says. The text below CollapsibleCard
  // is there to be pushed: it shows whether what follows moves along with the card. The three
  // Shadows differ in distance: the default, 16 and 0.
  return (
    <Examples>
      <Example of="SectionTitle">
        <SectionTitle label="Dados do contrato" />
      </Example>
      <Example of="Box, BoxItem">
        <Box titulo="Dados do plano" marginVertical={false}>
          <BoxItem
            borderTop={false}
            titulo="Plano"
            subtitulo="Nacional Essencial"
            onPress={press}
          />
          <BoxItem
            titulo="Carência"
            subtitulo="Cumprida"
            right={<Text look="footnote">Sem pendências</Text>}
          />
          <BoxItem titulo="Excluir minha conta" highLight onPress={press} />
        </Box>
      </Example>
      <Example of="CardItem">
        <CardItem onPress={press} right={<CapsuleTag label="Em análise" type="yellow" />}>
          <Text look="strong">Consulta com cardiologista</Text>
          <Text look="note">12 de março, às 14h30</Text>
        </CardItem>
        <CardItem
          footer={
            <Text look="footnote" style={styles.footer}>
              Pedido feito hoje
            </Text>
          }
        >
          <Text>Sem ação e com rodapé</Text>
        </CardItem>
        <CardItem onPress={press} hideShadow useZeloraStyle>
          <Text>Programa de cuidado</Text>
        </CardItem>
      </Example>
      <Example of="ListItem">
        <ListItem onPress={press}>
          <Text>Segunda via do cartão</Text>
        </ListItem>
      </Example>
      <Example of="InfoItem">
        <InfoItem label="Nome" value="Maria Aparecida dos Santos" showBorderTop />
        <InfoItem label="E-mail" value="maria.aparecida@exemplo.com.br" editable onPress={press} />
        <InfoItem label="Celular" value="(11) 99999-0000" editable error onPress={press} small />
        <InfoItem label="Situação" value="Ativo" bold />
      </Example>
      <Example of="Fact">
        <Fact label="Protocolo" value={8013} />
        <Fact label="Sem valor, não aparece" value={undefined} />
        <Fact label="Paciente" look="row" value="Maria Aparecida" />
        <Fact bold label="Prazo para liberação" look="row" value="12/03/2026" />
        <Fact label="Especialidade" look="ruled" value="Cardiologia" />
      </Example>
      <Example of="DayHeading">
        <DayHeading date={clock.date()} first showDate />
        <Text style={styles.row}>A primeira linha do dia</Text>
        <DayHeading date={clock.date()} first={false} />
        <Text style={styles.row}>Outra do mesmo dia</Text>
        <DayHeading date="2025-03-12" first={false} showDate />
        <Text style={styles.row}>Um dia anterior</Text>
      </Example>
      <Example of="DateHeading">
        <DateHeading date="12/03/2025" />
        <Text style={styles.row}>Em listas que dizem cada dia pela data</Text>
      </Example>
      <Example of="InfoDestaque">
        <InfoDestaque label="Protocolo" value="8412 3391" />
        <InfoDestaque value="tele-atendimento" />
      </Example>
      <Example of="Collapse">
        <Collapse header={<Text look="strong">Estamos atendendo</Text>} minHeight={48}>
          <Text style={styles.row}>Segunda-feira, das 8 às 18 horas</Text>
        </Collapse>
      </Example>
      <Example of="CollapsibleCard">
        <CollapsibleCard
          title="Questionários pendentes"
          collapsed={collapsed}
          setCollapsed={setCollapsed}
        >
          <Text style={styles.row}>Como você dormiu esta semana?</Text>
          <Text style={styles.row}>Avaliação de saúde</Text>
        </CollapsibleCard>
        <Text style={styles.row}>O que vem depois acompanha o movimento.</Text>
      </Example>
      <Example of="Shadow" style={styles.shadows}>
        <Shadow style={styles.shadowed}>
          <Text>Suave</Text>
        </Shadow>
        <Shadow distance={16} startColor={colors.blackOpacity20} style={styles.shadowed}>
          <Text>Forte</Text>
        </Shadow>
        <Shadow distance={0} style={styles.shadowed}>
          <Text>Nenhuma</Text>
        </Shadow>
      </Example>
    </Examples>
  );
}

/**
 * The side padding of footer is two thirds of space.m. In shadowed, flex shares the row equally
 * among the three boxes, and the white background gives each shadow a solid shape to fall from.
 */
const styles = StyleSheet.create({
  footer: { paddingBottom: space.s, paddingHorizontal: space.m / 1.5 },
  row: { paddingVertical: space.s },
  shadows: { flexDirection: 'row', gap: space.m },
  shadowed: {
    flex: 1,
    alignItems: 'center',
    padding: space.m,
    borderRadius: 8,
    backgroundColor: colors.white,
  },
});
