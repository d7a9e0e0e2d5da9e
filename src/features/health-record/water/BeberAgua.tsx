/*
 * Shows the water drunk on one day: a ring with the total against the goal, and the glasses below
 * it. All glasses are loaded at once and filtered by day on the phone, so choosing another day
 * needs no request. The goal comes from a second load, and the page can be shown without it. The
 * form for a new glass returns here with the day it was saved for, and that day is then shown.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type Dia, formatDate } from '@/core/format';
import { useLoad, useOnce, useToday } from '@/core/hooks';
import { useNavigation, useParams } from '@/core/navigation';
import { InputDateTime } from '@/forms/inputs/InputDateTime';
import { Button } from '@/ui/kit/Button';
import { CircleButton } from '@/ui/kit/CircleButton';
import { InputIconCustomElement } from '@/ui/kit/InputIconCustom';
import { LoadContent } from '@/ui/kit/LoadContent';
import { Text } from '@/ui/Text';
import { colors, space } from '@/ui/theme';
import { BeberAguaList } from './BeberAguaList';
import { ProgressBarCircular } from './ProgressBarCircular';
import type { BeberAguaRoutes } from './routes';
import {
  buscarBeberAgua,
  buscarBeberAguaConfig,
  type IngestaoAgua,
  momentoDaIngestao,
} from './services';
import { ingestoes } from './topics';

/**
 * Made once outside the component, so that each render hands the input the same icon.
 */
const CALENDAR = InputIconCustomElement({ name: 'calendar' });

/** What the member has drunk on a day, beside what they want to drink. */
export function BeberAgua() {
  const navigation = useNavigation<BeberAguaRoutes>();
  // Undefined as long as the page follows today. With today's date stored instead, the page would
  // stay on the old day after midnight.
  const [chosen, choose] = useState<Dia>();
  const today = useToday();
  const dia = chosen ?? today;
  const { saved } = useParams<BeberAguaRoutes, 'BeberAgua'>();
  // A glass of today clears the choice, so that the page goes on following the calendar. One of
  // another day selects that day: saved for March 1 when it is already March 2, it would otherwise
  // be missing from the list.
  useOnce(saved, (glass) => choose(glass.dia === today ? undefined : glass.dia));
  const load = useLoad(buscarBeberAgua, [], { of: ingestoes, isShared: true });
  // Its own progress and failure aren't handed to LoadContent. Until there is data, the goal is 0
  // and only the total is shown.
  const config = useLoad(buscarBeberAguaConfig, [], { isShared: true });

  return (
    <LoadContent
      footer={
        <Button
          borderRadius={false}
          label="Adicionar"
          onPress={() => navigation.navigate('BeberAguaIngestaoForm')}
          safeArea
          type="green"
        />
      }
      load={{
        ...load,
        // Both are loaded anew, or a goal that failed to load would stay unknown after the member
        // tries again. The awaited pair is dropped, as there is nothing to return.
        reload: async () => void (await Promise.all([load.reload(), config.reload()])),
      }}
      title="Beber água"
    >
      {(list) => {
        // Compares days as text: the moment of a glass is formatted as a day and must equal the
        // chosen one.
        const ofDay = list.filter((each) => formatDate(momentoDaIngestao(each)) === dia);
        return (
          <View style={styles.blocks}>
            <InputDateTime
              label="Dia"
              minDate="2019-01-01"
              onChange={choose}
              right={CALENDAR}
              value={dia}
            />
            <Total list={ofDay} meta={config.data?.meta ?? 0} />
            <BeberAguaList list={ofDay} />
          </View>
        );
      }}
    </LoadContent>
  );
}

interface TotalProps {
  list: IngestaoAgua[];
  /** 0 where the member has set none, and until it is known. */
  meta: number;
}

/**
 * Draws the total in a ring whose share is a fraction, not a number up to 100. Glasses of 200 and
 * 300 ml with a goal of 2000 give 500 / 2000 = 0.25. Beyond the goal it exceeds 1, as 2500 ml
 * gives 1.25. Without a goal the share is 0, which avoids a division by zero, and the line with
 * the goal is left out.
 */
function Total({ list, meta }: TotalProps) {
  const navigation = useNavigation<BeberAguaRoutes>();
  // A glass that came without an amount counts as 0; added as it is, an undefined one would turn
  // the sum into NaN.
  const total = list.reduce((sum, { quantidade }) => sum + (quantidade ?? 0), 0);

  return (
    <View style={styles.panel}>
      <CircleButton
        accessibilityLabel="Configurar lembrete"
        backgroundColor={colors.lightGreen}
        icon="pencil"
        onPress={() => navigation.navigate('BeberAguaForm')}
        size={28}
        style={styles.edit}
      />
      <ProgressBarCircular
        percentage={meta > 0 ? total / meta : 0}
        sizeWidth={231}
        strokeWidth={30}
      >
        <Text color={colors.green} maxFontSizeMultiplier={1.2} weight="bold">
          <Text color={colors.green} maxFontSizeMultiplier={1.2} size={40} weight="bold">
            {total}
          </Text>
          ml
        </Text>
        {meta > 0 && <Text maxFontSizeMultiplier={1.2}>de {meta} ml</Text>}
      </ProgressBarCircular>
    </View>
  );
}

const styles = StyleSheet.create({
  blocks: { gap: space.m },
  panel: {
    alignItems: 'center',
    backgroundColor: colors.darkWhite,
    borderColor: colors.lightGray,
    borderRadius: 10,
    borderWidth: 1,
    padding: space.s,
    paddingBottom: space.l,
  },
  edit: { alignSelf: 'flex-end' },
});
