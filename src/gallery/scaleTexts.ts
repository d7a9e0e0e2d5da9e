type Sized = { element: HTMLElement; fontSize: number; lineHeight: number };

let observer: MutationObserver | undefined;

/**
 * Enlarges the page's texts as the phone's own setting would, since a browser has none for pages.
 * Limits that a single text sets itself are not known here.
 */
export function scaleTexts(factor: number) {
  observer?.disconnect();
  resize(factor);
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
  for (const { element, fontSize, lineHeight } of texts) {
    element.dataset.scaled = `${element.style.fontSize};${element.style.lineHeight}`;
    element.style.fontSize = `${fontSize * factor}px`;
    if (lineHeight) element.style.lineHeight = `${lineHeight * factor}px`;
  }
}

function restore(element: HTMLElement) {
  const [fontSize = '', lineHeight = ''] = element.dataset.scaled?.split(';') ?? [];
  Object.assign(element.style, { fontSize, lineHeight });
  delete element.dataset.scaled;
}

const hasText = (element: Element) =>
  element.matches('input, textarea') ||
  [...element.childNodes].some((node) => node.nodeType === Node.TEXT_NODE);

function measured(element: HTMLElement): Sized {
  const { fontSize, lineHeight } = getComputedStyle(element);
  return {
    element,
    fontSize: Number.parseFloat(fontSize),
    lineHeight: Number.parseFloat(lineHeight) || 0,
  };
}
