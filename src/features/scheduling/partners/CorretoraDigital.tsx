/*
 * Shows the broker's site inside the app, as the single page of its own stack. The address comes
 * from getUrlCorretora as plain text, and SitePage gets the load's error and reload to offer
 * another try.
 */
import { useLoad } from '@/core/hooks';
import { createStack } from '@/core/navigation';
import { SitePage } from '@/ui/kit/SitePage';
import type { CorretoraRoutes } from './routes';
import { getUrlCorretora } from './services';

function CorretoraDigital() {
  // While a load runs the page gets no address, so one from an earlier answer is not opened during
  // a reload.
  const { data, error, isLoading, reload } = useLoad(getUrlCorretora, [], { isBegun: true });

  return (
    <SitePage
      address={isLoading ? undefined : data}
      error={error}
      reload={reload}
      title="Corvia Corretora"
    />
  );
}

const Stack = createStack<CorretoraRoutes>();

export const CorretoraDigitalStack = () => (
  <Stack.Navigator>
    <Stack.Screen component={CorretoraDigital} name="CorretoraDigital" />
  </Stack.Navigator>
);
