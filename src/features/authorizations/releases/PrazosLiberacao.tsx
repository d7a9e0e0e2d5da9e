import { StyleSheet, View } from 'react-native';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Button } from '@/ui/kit/Button';
import { Content } from '@/ui/kit/Content';
import { useGoBack } from '@/ui/kit/useGoBack';
import { Text } from '@/ui/Text';
import { colors, flex, row, space } from '@/ui/theme';

/** Words between asterisks are bold. */
const PRAZOS = [
  {
    prazo: 'Até 3 dias úteis',
    descricao:
      'Serviços de *diagnóstico por laboratório* de análises clínicas em *regime ambulatorial.*',
  },
  {
    prazo: 'Até 5 dias úteis',
    descricao:
      'Demais *serviços de diagnóstico e terapia* em regime ambulatorial (ex: endoscopias, colonoscopias, densitometrias, tomografias, fisioterapias e outros).',
  },
  { prazo: 'Até 5 dias úteis', descricao: 'Atendimento em regime de *hospital-dia.*' },
  {
    prazo: 'Até 10 dias úteis',
    descricao:
      'Procedimento de *Alta Complexidade* - PAC, definidos pela ANS (ex: medicamentos oncológicos, procedimentos com diretriz de utilização).',
  },
  { prazo: 'Até 10 dias úteis', descricao: 'Atendimento em regime de internação eletiva.' },
  { prazo: 'Imediato', descricao: 'Urgência e emergência.' },
];

/** The longest that a release takes, by kind of care. */
export function PrazosLiberacao() {
  const goBack = useGoBack();

  return (
    <Content title="Prazos de liberação de guias">
      <View style={styles.cards}>
        {PRAZOS.map((prazo) => (
          <Deadline {...prazo} key={prazo.descricao} />
        ))}
        <Button label="Fechar" onPress={goBack} type="green" />
      </View>
    </Content>
  );
}

const Deadline = ({ prazo, descricao }: (typeof PRAZOS)[number]) => (
  <View accessible style={styles.card}>
    <Text>
      {descricao.split('*').map((words, place) =>
        place % 2 ? (
          <Text key={words} weight="bold">
            {words}
          </Text>
        ) : (
          words
        ),
      )}
    </Text>
    <View style={styles.deadline}>
      <svgIcons.IconCalendarGray height={20} width={20} />
      <Text color={colors.darkBlue} look="strong" style={flex}>
        {prazo}
      </Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  cards: { gap: space.m },
  card: {
    backgroundColor: colors.darkWhite,
    borderColor: colors.lightGray3,
    borderRadius: 8,
    borderWidth: 1,
    gap: space.s,
    padding: space.m,
  },
  deadline: { ...row, gap: space.s },
});
