import { type ComponentProps, type ComponentType, use } from 'react';
import { awaited } from '@/core/calm';

// biome-ignore lint/suspicious/noExplicitAny: each component has its own props
type AnyComponent = ComponentType<any>;

/** Components whose code could not be loaded. They stay so until a `Boundary` has seen it. */
let failed: (() => void)[] = [];

export function forgetFailures() {
  for (const forget of failed) forget();
  failed = [];
}

/** Tells a script that did not arrive from one that threw as it ran; see `asyncRequire.js`. */
export const isNotLoaded = (error: unknown) =>
  error instanceof Error && error.name === 'AsyncRequireError';

/** A component whose code is loaded when it is first drawn, inside a `Boundary`. */
export function lazyComponent<Name extends string, Component extends AnyComponent>(
  load: () => Promise<Record<Name, Component>>,
  name: Name,
) {
  let loading: Promise<AnyComponent> | undefined;
  let loaded: AnyComponent | undefined;

  const loadNow = async () => {
    loaded = (await load())[name];
    return loaded;
  };

  const forget = () => {
    loading = undefined;
  };

  const loadOnce = () => {
    if (loading) return loading;
    loading = awaited(loadNow());
    loading.catch(() => failed.push(forget));
    return loading;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, as the app loads
  function LazyComponent(props: ComponentProps<Component>) {
    // Whoever has to wait, waits for a third of a second: React spares members a flicker.
    const Component = loaded ?? use(loadOnce());
    return <Component {...props} />;
  }
  /** Loads the code ahead, so that the component shows at once. A failure leaves no trace. */
  LazyComponent.preload = async () => void (await loadNow().catch(() => {}));
  return LazyComponent;
}
