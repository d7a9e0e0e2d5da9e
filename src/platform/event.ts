export interface Event<Args extends unknown[], Answer = void> {
  /** Returns what ends the listening; ending twice is harmless. */
  on(listener: (...args: Args) => Answer): () => void;
  /** Tells everyone, oldest first, and returns what the newest listener answers. */
  emit(...args: Args): Answer | undefined;
}

let noteFault: (error: unknown) => void = (error) => console.error(error);

export function noteFaultsBy(note: (error: unknown) => void) {
  noteFault = note;
}

/** A listener's fault is its own: it is noted, and the others still hear of the event. */
export function tell<Args extends unknown[], Answer>(
  listener: (...args: Args) => Answer,
  ...args: Args
): Answer | undefined {
  try {
    return listener(...args);
  } catch (error) {
    noteFault(error);
  }
}

export function createEvent<Args extends unknown[], Answer = void>(): Event<Args, Answer> {
  let listeners: { listener: (...args: Args) => Answer }[] = [];
  return {
    on(listener) {
      const entry = { listener };
      listeners = [...listeners, entry];
      return () => {
        listeners = listeners.filter((other) => other !== entry);
      };
    },
    emit(...args) {
      const answers = listeners.map(({ listener }) => tell(listener, ...args));
      return answers.at(-1);
    },
  };
}
