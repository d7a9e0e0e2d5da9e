import { type ComponentType, use } from 'react';

/** Screens whose code could not be loaded. They stay so until the member tries again. */
let failed: (() => void)[] = [];

export function forgetFailures() {
  for (const forget of failed) forget();
  failed = [];
}

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
) {
  let loading: Promise<ComponentType> | undefined;

  const loadOnce = () => {
    if (loading) return loading;
    loading = load().then((module) => module[name]);
    loading.catch(() => {
      failed.push(() => {
        loading = undefined;
      });
    });
    return loading;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once per route, as the app loads
  return function LazyScreen() {
    const Screen = use(loadOnce());
    return <Screen />;
  };
}
