import type { ComponentType } from 'react';
import { createStack, useParams } from '@/core/navigation';

interface FlowProps {
  /** By route name, in the order in which the member passes them. */
  steps: Record<string, ComponentType>;
}

const Stack = createStack<Record<string, object | undefined>>();

/** An identity check as a stack of steps. Each begins with what the flow was opened with. */
export function Flow({ steps }: FlowProps) {
  const { screen, ...params } = useParams<Record<string, { screen?: string }>, string>();

  return (
    <Stack.Navigator>
      {Object.entries(steps).map(([name, component]) => (
        <Stack.Screen component={component} initialParams={params} key={name} name={name} />
      ))}
    </Stack.Navigator>
  );
}
