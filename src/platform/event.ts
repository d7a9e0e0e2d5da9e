export interface Event<Args extends unknown[], Answer = void> {
  /** Returns what ends the listening; ending twice is harmless. */
  on(listener: (...args: Args) => Answer): () => void;
  /** Tells everyone, oldest first, and returns what the newest listener answers. */
  emit(...args: Args): Answer | undefined;
}

export function createEvent<Args extends unknown[], Answer = void>(): Event<Args, Answer> {
  let listeners: { tell: (...args: Args) => Answer }[] = [];
  return {
    on(listener) {
      const entry = { tell: listener };
      listeners = [...listeners, entry];
      return () => {
        listeners = listeners.filter((other) => other !== entry);
      };
    },
    emit(...args) {
      let answer: Answer | undefined;
      for (const listener of listeners) {
        try {
          answer = listener.tell(...args);
        } catch (error) {
          console.error(error);
        }
      }
      return answer;
    },
  };
}
