import { StyleSheet, View } from 'react-native';
import { getLabelForSelectOption } from '@/core/format';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Text } from '@/ui/Text';
import { colors, flex, space } from '@/ui/theme';
import { OUTRO } from '../../profile/options';
import {
  perguntasQueda,
  tiposAcaoTomada,
  tiposEventoQueda,
  tiposLesao,
  tiposLocalLesaoFerimento,
  tiposLocalLesaoFratura,
  tiposLocalQueda,
} from '../quedas';
import { ListCardItemCollapse } from './ListCardItemCollapse';
import { OcorrenciaCard, type OcorrenciaProps } from './OcorrenciaCard';

/** The card of a fall, with what was asked about it. */
export function OcorrenciasQueda(props: OcorrenciaProps) {
  const { valor, camposAtributo } = props.ocorrencia;
  const { tipoLesao, localQueda, acaoTomada, localLesao, descricaoLocalLesao } =
    camposAtributo ?? {};
  const [pergunta, locais] =
    tipoLesao === 'fratura'
      ? [perguntasQueda.localFratura, tiposLocalLesaoFratura]
      : [perguntasQueda.localFerimento, tiposLocalLesaoFerimento];
  // In the member's own words, where they have written some.
  const ownWords = localLesao === OUTRO && descricaoLocalLesao;

  return (
    <OcorrenciaCard
      {...props}
      icon={svgIcons.Queda}
      title={getLabelForSelectOption(tiposEventoQueda, valor)}
    >
      <ListCardItemCollapse label="Perguntas">
        <PerguntaCard title="Como foi a queda?">
          {getLabelForSelectOption(tiposLesao, tipoLesao)}
        </PerguntaCard>
        <PerguntaCard title="Onde foi?">
          {getLabelForSelectOption(tiposLocalQueda, localQueda)}
        </PerguntaCard>
        <PerguntaCard title={perguntasQueda.acaoTomada}>
          {getLabelForSelectOption(tiposAcaoTomada, acaoTomada)}
        </PerguntaCard>
        <PerguntaCard removeSeparator title={pergunta}>
          {ownWords || getLabelForSelectOption(locais, localLesao)}
        </PerguntaCard>
      </ListCardItemCollapse>
    </OcorrenciaCard>
  );
}

interface PerguntaCardProps {
  title: string;
  children: string;
  removeSeparator?: boolean;
}

const PerguntaCard = ({ title, children, removeSeparator = false }: PerguntaCardProps) => (
  <View style={[styles.pergunta, !removeSeparator && styles.separated]}>
    <Text look="detail" style={flex}>
      {title}
    </Text>
    <Text color={colors.mediumGray2} look="detail" style={styles.answer}>
      {children}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  pergunta: { flexDirection: 'row', gap: space.m, paddingVertical: space.s },
  separated: { borderBottomColor: colors.lightGray9, borderBottomWidth: 1 },
  answer: { flex: 1, textAlign: 'right' },
});
