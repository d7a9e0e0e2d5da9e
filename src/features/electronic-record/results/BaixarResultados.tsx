import { StyleSheet, View } from 'react-native';
import { usePress } from '@/core/hooks';
import { failure } from '@/core/http';
import { say } from '@/core/say';
import { openDocument } from '@/core/util/open';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Loading } from '@/ui/kit/Loading';
import { Touchable } from '@/ui/kit/Touchable';
import { slopAround } from '@/ui/kit/touchSize';
import { colors } from '@/ui/theme';
import type { FiltroRegistrosRes } from './records';
import { getGeneratePdf } from './services';

const FALHA = 'Falha ao fazer download do pdf';

async function getPdf(filtro: FiltroRegistrosRes) {
  const outcome = await getGeneratePdf(filtro);
  return outcome.ok || outcome.dropped ? outcome : failure(FALHA);
}

interface BaixarResultadosProps {
  filtro: FiltroRegistrosRes;
  /** As the document's name has it. */
  periodo: string;
  isEmpty: boolean;
}

/** Opens the results in view as one document. */
export function BaixarResultados({ filtro, periodo, isEmpty }: BaixarResultadosProps) {
  const [baixar, isBusy] = usePress(getPdf, {
    done: ({ pdf }) => openDocument(`Exames e atendimentos ${periodo}.pdf`, { base64: pdf }, FALHA),
  });

  function press() {
    if (isEmpty) say('info', 'Não possui dados para download nesta data.');
    else void baixar(filtro);
  }

  return (
    <Touchable
      accessibilityLabel="Baixar resultados em PDF"
      accessibilityRole="button"
      disabled={isBusy}
      hitSlop={slopAround(SIZE)}
      onPress={press}
    >
      {isBusy ? (
        <View style={styles.busy}>
          <Loading color={colors.black} />
        </View>
      ) : (
        <svgIcons.UploadCircle height={SIZE} width={SIZE} />
      )}
    </Touchable>
  );
}

const SIZE = 36;

const styles = StyleSheet.create({
  busy: {
    alignItems: 'center',
    backgroundColor: colors.lightGreen,
    borderRadius: SIZE / 2,
    height: SIZE,
    justifyContent: 'center',
    width: SIZE,
  },
});
