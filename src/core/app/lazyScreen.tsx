import { type ComponentType, use } from 'react';

/** A screen whose code is loaded when it is first opened, and again if that failed. */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) {
  let loading: Promise<ComponentType> | undefined;

  const loadOnce = () => {
    loading ??= load().then(
      (module) => module[name],
      (error) => {
        loading = undefined;
        throw error;
      },
    );
    return loading;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once per route, as the app loads
  return function LazyScreen() {
    const Screen = use(loadOnce());
    return <Screen />;
  };
}
