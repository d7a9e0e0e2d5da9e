import { openFromAnywhere, type Routes } from '@/core/navigation';
import { phone } from '@/platform/phone';

// People at a browser, and pictures of the app, open any screen by its name.
phone.open = (name, params) => openFromAnywhere(name as keyof Routes, params as never);

async function enlargeTexts() {
  // What loads further code is itself only there once the app has started.
  await undefined;
  const { LARGEST, scaleTexts } = await import('@/gallery/scaleTexts');
  scaleTexts(LARGEST);
}

if (location.search.includes('large')) enlargeTexts();

/** In the browser, `/kit` shows the component gallery in place of the app. */
export function openGallery(): boolean {
  const wanted = /^\/kit(\/|$)/.test(location.pathname);
  if (wanted) import('@/gallery/start');
  return wanted;
}
