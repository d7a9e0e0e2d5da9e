import { type ReactElement, useState } from 'react';
import { StyleSheet } from 'react-native';
import { useAppDispatch } from '@/core/store';
import { clock } from '@/platform/clock';
import { svgIcons } from '@/ui/icons/svgIcons';
import { Content } from '@/ui/kit/Content';
import { Load } from '@/ui/kit/Load';
import { TabSwitch } from '@/ui/kit/TabSwitch';
import { useGoBack } from '@/ui/kit/useGoBack';
import { usePull } from '@/ui/kit/usePull';
import { AlertaCuidadoModal } from './AlertaCuidadoModal';
import { HelpModal } from './help/HelpModal';
import { Historico } from './history/Historico';
import { Progresso } from './progress/Progresso';
import { Ranking } from './ranking/Ranking';
import { setIsTourCanceled } from './tour/slice';
import { TOUR, type TourStep } from './tour/steps';
import { TourGate, TourGuideStep } from './tour/TourGuideStep';
import { useGamification } from './useGamification';

/** Until then the screen is still sliding away, and would show the tour once more. */
const SLIDE = 300;

/** The member's progress, what they have won, and where they stand among the players. */
export function Gamificacao() {
  const dispatch = useAppDispatch();
  const goBack = useGoBack();
  const { progress, ...seasons } = useGamification();
  const [title, setTitle] = useState('Meu progresso');
  const [isHelpVisible, setHelpVisible] = useState(false);

  /** Whoever only closed the tour finds it again next time, where they left it. */
  function leave() {
    goBack();
    clock.after(SLIDE, () => dispatch(setIsTourCanceled(false)));
  }

  return (
    <Content
      onBackPress={leave}
      refreshControl={usePull(progress)}
      right={[{ icon: 'help-outline', onPress: () => setHelpVisible(true), size: 16 }]}
      title={title}
    >
      <TourGate isOpen={progress.data !== undefined}>
        <TabSwitch onSwitchTab={setTitle} options={TABS}>
          <Load load={progress} skeleton={<Progresso />}>
            {(data) => <Progresso progress={data} />}
          </Load>
          <Load load={progress} skeleton={<Historico />}>
            {(data) => <Historico progress={data} />}
          </Load>
          <Ranking progress={progress.data} {...seasons} />
        </TabSwitch>
      </TourGate>
      <AlertaCuidadoModal since={progress.data?.dataUltimaAfericao} />
      <HelpModal isModalVisible={isHelpVisible} onClose={() => setHelpVisible(false)} />
    </Content>
  );
}

const styles = StyleSheet.create({
  tab: { flex: 1, flexDirection: 'row' },
});

const explainedBy = (step: TourStep) => (button: ReactElement) => (
  <TourGuideStep step={step} style={styles.tab}>
    {button}
  </TourGuideStep>
);

const TABS = [
  {
    label: 'Meu progresso',
    enable: <svgIcons.GamificationCupEnable />,
    disable: <svgIcons.GamificationCupDisable />,
    around: explainedBy(TOUR.progress),
  },
  {
    label: 'Histórico',
    enable: <svgIcons.GamificationClockEnable />,
    disable: <svgIcons.GamificationClockDisable />,
    around: explainedBy(TOUR.historical),
  },
  {
    label: 'Ranking',
    enable: <svgIcons.GamificationRankingEnable />,
    disable: <svgIcons.GamificationRankingDisable />,
    around: explainedBy(TOUR.ranking),
  },
];
