import { StyleSheet, View } from 'react-native';
import { Form } from '@/forms/Form';
import { Text } from '@/ui/Text';
import { space } from '@/ui/theme';
import { useLiveRegion } from '@/ui/useLiveRegion';
import type { ValoresPergunta } from './answers';
import { fieldsOf } from './fields';
import type { Pergunta } from './records';
import { SegmentedProgressBar } from './SegmentedProgressBar';
import { StepsFormInfoBox } from './StepsFormInfoBox';

interface StepsFormQuestionViewProps {
  pergunta: Pergunta;
  /** What the page begins with. */
  valores: ValoresPergunta;
  /** Among all questions, also those that no answer leads to. */
  indexPergunta: number;
  qtdPerguntas: number;
  keep: (valores: ValoresPergunta) => void;
  onSubmitPergunta: (valores: ValoresPergunta) => unknown;
}

/** One question of a questionnaire, on a page of its own. */
export function StepsFormQuestionView({
  pergunta,
  valores,
  indexPergunta,
  qtdPerguntas,
  keep,
  onSubmitPergunta,
}: StepsFormQuestionViewProps) {
  const isLast = indexPergunta + 1 === qtdPerguntas;
  return (
    <Form
      campos={fieldsOf(pergunta)}
      draft={{ data: valores, put: keep }}
      header={pergunta.tipoResposta && <Statement pergunta={pergunta} />}
      onSubmit={onSubmitPergunta}
      submitButton={{ label: isLast ? 'ENVIAR' : 'PRÓXIMA' }}
      useZeloraStyle
    >
      {pergunta.tipoResposta && (
        <SegmentedProgressBar index={indexPergunta} qtyItems={qtdPerguntas} />
      )}
    </Form>
  );
}

function Statement({ pergunta: { enunciado, textoAjuda } }: { pergunta: Pergunta }) {
  const live = useLiveRegion(enunciado ?? undefined);
  return (
    <View style={styles.statement}>
      {enunciado ? (
        <View {...live}>
          <Text>{enunciado}</Text>
        </View>
      ) : null}
      {textoAjuda ? <StepsFormInfoBox text={textoAjuda} /> : null}
    </View>
  );
}

const styles = StyleSheet.create({ statement: { gap: space.m, marginBottom: 20 } });
