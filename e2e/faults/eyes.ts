/** What stands on the screen. */
export interface Sight {
  /** Spinners, skeletons and the like. */
  waits: string[];
  isBlank: boolean;
  /** All that can be read. */
  texts: string[];
  /** Also what can't: a banner's turn may come later, and a page lies beneath another. */
  hidden: string[];
}

declare global {
  var eyes: {
    /** Grows whenever something comes, goes or is touched. */
    changes: number;
    /** Every text, with the moment from which it could be read. */
    read: { text: string; at: number }[];
    look(): Sight;
  };
}

/**
 * Runs in the page before the app, and sees nothing of this file but itself. A text counts only
 * once a member could read it: not off the screen, not faded out, not under another page.
 */
export function openEyes() {
  const HEADER_HEIGHT = 90;
  const GLANCE = 100;

  function isInView(element: Element, box = element.getBoundingClientRect()) {
    const front = document
      .elementsFromPoint(box.left + box.width / 2, box.top + box.height / 2)
      // A button takes presses beside it too, and hides nothing there.
      .find((each) => !each.matches('[data-testid=slop]'));
    if (!box.width || !front) return false;
    if (!element.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    // What lets touches through is never found in front, also where no dialog covers it.
    if (getComputedStyle(element).pointerEvents === 'none') {
      const dialog = [...document.querySelectorAll('[aria-modal=true]')].at(-1);
      return !dialog || dialog.contains(element);
    }
    return element.contains(front) || front.contains(element);
  }

  function boxOf(text: Text) {
    const range = document.createRange();
    range.selectNodeContents(text);
    return range.getBoundingClientRect();
  }

  const isReadable = (text: Text) =>
    !!text.parentElement && isInView(text.parentElement, boxOf(text));

  function textsIn(node: Node): Text[] {
    if (node instanceof Text) return node.data.trim() ? [node] : [];
    return [...node.childNodes].flatMap(textsIn);
  }

  const inView = (selector: string) =>
    [...document.querySelectorAll(selector)].filter((element) => isInView(element));

  function look(): Sight {
    const all = textsIn(document.body);
    const texts = all.filter(isReadable);
    const wordsOf = (nodes: Text[]) => nodes.map(({ data }) => data.trim());
    const things = inView('input, textarea, img, svg, canvas, video');
    const boxes = [...texts.map(boxOf), ...things.map((thing) => thing.getBoundingClientRect())];
    const signs = inView('[role=progressbar], [aria-busy=true]');
    return {
      waits: [
        ...signs.map((sign) => sign.ariaLabel || sign.textContent || 'a spinner'),
        // What people still have to decide takes days, and the app doesn't wait for it.
        ...texts
          .map(({ data }) => data)
          .filter((text) => /^aguarde(?! a (an|disp|resp))/i.test(text)),
      ],
      // A page in a frame begins right under the header, and can't be looked into.
      isBlank: inView('iframe').length === 0 && boxes.every(({ top }) => top <= HEADER_HEIGHT),
      texts: wordsOf(texts),
      hidden: wordsOf(all.filter((text) => !texts.includes(text))),
    };
  }

  globalThis.eyes = { changes: 0, read: [], look };
  const unread = new Set<Text>();

  new MutationObserver((changes) => {
    for (const { type, target, addedNodes } of changes) {
      // A text that only changes, as a countdown does for ever, leaves the screen at rest.
      if (type === 'childList') eyes.changes++;
      const nodes = type === 'childList' ? [...addedNodes] : [target];
      for (const text of nodes.flatMap(textsIn)) unread.add(text);
    }
  }).observe(document, { childList: true, characterData: true, subtree: true });

  for (const touch of ['pointerdown', 'input']) addEventListener(touch, () => eyes.changes++, true);

  setInterval(() => {
    for (const text of unread) {
      if (isReadable(text)) eyes.read.push({ text: text.data.trim(), at: Date.now() });
      else if (text.isConnected) continue;
      unread.delete(text);
    }
  }, GLANCE);
}
