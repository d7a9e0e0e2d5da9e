import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { Boundary, type Failure } from '@/ui/Boundary';
import { Failed } from './Failed';
import { Waiting } from './Waiting';

/** Around every page: waits for its code, and offers to try again when it cannot be shown. */
export const Page = ({ children }: { children: ReactNode }) => (
  <Boundary failed={(failure) => <PageFailed {...failure} />} waiting={<Waiting />}>
    {children}
  </Boundary>
);

function PageFailed(failure: Failure) {
  const navigation = useNavigation();
  return (
    <Failed
      {...failure}
      goBack={navigation.canGoBack() ? () => navigation.goBack() : undefined}
      title="Não foi possível abrir esta página"
    />
  );
}
