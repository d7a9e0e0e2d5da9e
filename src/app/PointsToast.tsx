import { useAppSelector } from '@/core/store';
import { Boundary } from '@/ui/Boundary';
import { lazyComponent } from '@/ui/lazyComponent';

const GamificationToast = lazyComponent(
  () => import('@/features/points/GamificationToast'),
  'GamificationToast',
);

/** Points are pleasant news, no more: where the banner breaks, nothing is said of it. */
export function PointsToast() {
  const isVisible = useAppSelector(({ gamificationToast }) => gamificationToast.visible);
  return (
    isVisible && (
      <Boundary>
        <GamificationToast />
      </Boundary>
    )
  );
}
