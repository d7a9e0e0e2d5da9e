import { openFromAnywhere, type Routes } from '@/core/navigation';
import { phone } from '@/platform/phone';
import { dropClick } from '@/ui/kit/dropClick';

// People at a browser, and pictures of the app, open any screen by its name.
phone.open = (name, params) => openFromAnywhere(name as keyof Routes, params as never);

async function enlargeTexts() {
  // What loads further code is itself only there once the app has started.
  await undefined;
  const { LARGEST, scaleTexts } = await import('@/gallery/scaleTexts');
  scaleTexts(LARGEST);
}

if (location.search.includes('large')) enlargeTexts();

/** The history's entry in which the app is used, above the one that it was opened with. */
const IN_USE = 'in use';

/** The browser's way back is the phone's, and leaves the app only where that does. */
function followHistory() {
  // Not before a press: browsers pass over entries that a page has made by itself.
  const begin = () => history.state !== IN_USE && history.pushState(IN_USE, '');
  window.addEventListener('click', begin, true);
  window.addEventListener('popstate', () => {
    if (history.state === IN_USE) return;
    if (phone.emit('appEvents.onBack')) history.forward();
    else history.back();
  });
}

/** Pixels that a hand may tremble in a press. */
const TREMBLE = 5;

function isRow(element: Element) {
  const { overflowX } = getComputedStyle(element);
  return /auto|scroll/.test(overflowX) && element.scrollWidth > element.clientWidth;
}

/** A mouse drags what goes on to the side, as a finger does. */
function dragRow({ target, pointerType, button, clientX }: PointerEvent) {
  let row = target instanceof Element && !target.closest('input, textarea') ? target : null;
  while (row && !isRow(row)) row = row.parentElement;
  if (!row || pointerType !== 'mouse' || button !== 0) return;

  const held = row;
  const { scrollLeft } = held;
  const released = new AbortController();
  const until = { signal: released.signal };
  let isDragged = false;
  function drag(event: PointerEvent) {
    const way = event.clientX - clientX;
    isDragged ||= Math.abs(way) > TREMBLE;
    if (isDragged) held.scrollLeft = scrollLeft - way;
  }
  function release() {
    released.abort();
    if (isDragged) dropClick();
  }
  window.addEventListener('pointermove', drag, until);
  window.addEventListener('pointerup', release, until);
  window.addEventListener('pointercancel', release, until);
  // Browsers would mark its texts, and carry its pictures away.
  const prevent = (event: Event) => event.preventDefault();
  window.addEventListener('selectstart', prevent, until);
  window.addEventListener('dragstart', prevent, until);
}

window.addEventListener('pointerdown', dragRow);

/** In the browser, `/kit` shows the component gallery in place of the app. */
export function openGallery(): boolean {
  const wanted = /^\/kit(\/|$)/.test(location.pathname);
  if (wanted) import('@/gallery/start');
  else followHistory();
  return wanted;
}
