import { StyleSheet } from 'react-native';
import Animated from 'react-native-reanimated';
import { ModalScroll } from '@/ui/kit/ModalScroll';
import { Shield } from '@/ui/kit/Shield';
import { flex, space } from '@/ui/theme';
import { DetalheUso } from '../DetalheUso';
import { NotificacaoAvaliar } from '../rating/NotificacaoAvaliar';
import type { AvaliacaoState } from '../rating/useAvaliacao';
import { UsoActions, type UsoActionsProps } from '../UsoActions';

interface NotificacaoUsoPlanoCardProps extends UsoActionsProps {
  /** Once the card has turned to its rating. */
  avaliacao?: AvaliacaoState;
  next: () => void;
}

/** Each card, and each side of one, has its buttons where the last had its own: so the shields. */
export function NotificacaoUsoPlanoCard({ avaliacao, ...use }: NotificacaoUsoPlanoCardProps) {
  return avaliacao ? (
    <Animated.View style={[flex, turning]}>
      <NotificacaoAvaliar avaliacao={avaliacao} carousel next={use.next} />
      <Shield />
    </Animated.View>
  ) : (
    <>
      <ModalScroll contentContainerStyle={styles.detail} persistentScrollbar>
        <DetalheUso notificacao={use.notificacao} small />
      </ModalScroll>
      <UsoActions {...use} carousel />
      <Shield />
    </>
  );
}

const turning = {
  animationDuration: '300ms',
  animationName: { from: { opacity: 0 }, to: { opacity: 1 } },
  animationTimingFunction: 'ease-in-out',
} as const;

const styles = StyleSheet.create({
  detail: { paddingHorizontal: space.m, paddingTop: space.s },
});
