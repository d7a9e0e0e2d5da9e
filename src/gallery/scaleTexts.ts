import { Dimensions } from 'react-native';

/** As far as most phones enlarge their texts. */
export const LARGEST = 1.5;

interface Sized {
  element: HTMLElement;
  fontSize: number;
  lineHeight: number;
  limit: number;
}

let observer: MutationObserver | undefined;

/** Enlarges the page's texts as the phone's own setting would, since a browser has none for pages. */
export function scaleTexts(factor: number) {
  observer?.disconnect();
  // What is drawn from now on makes room for them.
  Object.assign(Dimensions.get('window'), { fontScale: factor });
  resize(factor);
  if (factor === 1) return;
  observer = new MutationObserver(() => scaleTexts(factor));
  observer.observe(document.body, { childList: true, subtree: true, characterData: true });
}

function resize(factor: number) {
  const elements = [...document.querySelectorAll<HTMLElement>('#root *, #root ~ div *')];
  for (const element of elements) {
    if (element.dataset.scaled) restore(element);
  }
  // Measured first, written afterwards: a text inside a text inherits the size of the outer one.
  const texts = elements.filter(hasText).map(measured);
  for (const { element, fontSize, lineHeight, limit } of texts) {
    // Some of these are moving, and would be held fast at their present size.
    if (limit === 1) continue;
    const scale = Math.min(factor, limit);
    element.dataset.scaled = `${element.style.fontSize};${element.style.lineHeight}`;
    element.style.fontSize = `${fontSize * scale}px`;
    if (lineHeight) element.style.lineHeight = `${lineHeight * scale}px`;
  }
}

function restore(element: HTMLElement) {
  const [fontSize = '', lineHeight = ''] = element.dataset.scaled?.split(';') ?? [];
  Object.assign(element.style, { fontSize, lineHeight });
  delete element.dataset.scaled;
}

/** Phones leave the texts of a drawing as they are. */
const hasText = (element: Element) =>
  element.matches('input, textarea') ||
  (!(element instanceof SVGElement) &&
    [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE));

function measured(element: HTMLElement): Sized {
  const { fontSize, lineHeight } = getComputedStyle(element);
  return {
    element,
    fontSize: Number.parseFloat(fontSize),
    lineHeight: Number.parseFloat(lineHeight) || 0,
    limit: limitOf(element),
  };
}

interface Fiber {
  return?: Fiber;
  type?: unknown;
  memoizedProps?: { allowFontScaling?: boolean; maxFontSizeMultiplier?: number };
}

/** How far a text lets itself be enlarged: phones read it, browsers drop it from the page. */
function limitOf(element: HTMLElement): number {
  const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$'));
  let fiber = (element as unknown as Record<string, Fiber | undefined>)[key ?? '']?.return;
  while (fiber && typeof fiber.type !== 'string') {
    const { allowFontScaling, maxFontSizeMultiplier } = fiber.memoizedProps ?? {};
    if (allowFontScaling === false) return 1;
    if (maxFontSizeMultiplier) return maxFontSizeMultiplier;
    fiber = fiber.return;
  }
  return Number.POSITIVE_INFINITY;
}
