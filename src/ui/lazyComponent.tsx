import { type ComponentProps, type ComponentType, use } from 'react';

// biome-ignore lint/suspicious/noExplicitAny: each component has its own props
type AnyComponent = ComponentType<any>;

/** Components whose code could not be loaded. They stay so until the member tries again. */
let failed: (() => void)[] = [];

export function forgetFailures() {
  for (const forget of failed) forget();
  failed = [];
}

/** A component whose code is loaded when it is first drawn, inside a `Suspense`. */
export function lazyComponent<Name extends string, Component extends AnyComponent>(
  load: () => Promise<Record<Name, Component>>,
  name: Name,
) {
  let loading: Promise<AnyComponent> | undefined;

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

  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, as the app loads
  return function LazyComponent(props: ComponentProps<Component>) {
    const Component = use(loadOnce());
    return <Component {...props} />;
  };
}
