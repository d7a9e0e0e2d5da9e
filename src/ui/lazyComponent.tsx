import { type ComponentProps, type ComponentType, use } from 'react';
import { awaited } from '@/core/calm';
import { clock } from '@/platform/clock';

// biome-ignore lint/suspicious/noExplicitAny: each component has its own props
type AnyComponent = ComponentType<any> & { preload?: () => Promise<void> };

/** A `Boundary` that waits for the code has shown the failure by then. */
const SEEN_BY_THEN = 1000;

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

  const loadOnce = () => {
    if (loading) return loading;
    const began = awaited(loadNow());
    const forget = () => {
      if (loading === began) loading = undefined;
    };
    loading = began;
    began.catch(() => {
      failed.push(forget);
      // Whoever has left its screen meanwhile finds it as if nothing had been tried.
      clock.after(SEEN_BY_THEN, forget);
    });
    return began;
  };

  // biome-ignore lint/correctness/noComponentHookFactories: called once per component, as the app loads
  function LazyComponent(props: ComponentProps<Component>) {
    // Whoever has to wait, waits for a third of a second: React spares members a flicker.
    const Component = loaded ?? use(loadOnce());
    return <Component {...props} />;
  }
  /** Loads the code ahead, so that the component shows at once. A failure leaves no trace. */
  LazyComponent.preload = async () => {
    const component = await loadNow().catch(() => undefined);
    // One feature's lazy component may be another's.
    await component?.preload?.();
  };
  return LazyComponent;
}
