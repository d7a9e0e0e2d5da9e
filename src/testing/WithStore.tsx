import { type ReactNode, useState } from 'react';
import { Provider } from 'react-redux';
import { createStore } from '@/app/store';

/** For a component drawn without the app: `render(<Modal />, { wrapper: WithStore })`. */
export function WithStore({ children }: { children: ReactNode }) {
  const [store] = useState(() => createStore([]));
  return <Provider store={store}>{children}</Provider>;
}
