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
  let loaded: AnyComponent | undefined;

  const loadOnce = () => {
    if (loading) return loading;
    loading = load().then((module) => module[name]);
    loading.then(
      (component) => {
        loaded = component;
      },
      () => {
        failed.push(() => {
          loading = undefined;
        });
      },
    );
    return loading;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, as the app loads
  function LazyComponent(props: ComponentProps<Component>) {
    // Whoever has to wait, waits for a third of a second: React spares members a flicker.
    const Component = loaded ?? use(loadOnce());
    return <Component {...props} />;
  }
  /** Loads the code ahead, so that the component shows at once. */
  LazyComponent.preload = () => void loadOnce();
  return LazyComponent;
}
