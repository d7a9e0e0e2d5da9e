import { openFromAnywhere, type Routes } from '@/core/navigation';
import { phone } from '@/platform/phone';

// People at a browser, and pictures of the app, open any screen by its name.
phone.open = (name, params) => openFromAnywhere(name as keyof Routes, params as never);

if (location.search.includes('large')) {
  import('@/gallery/scaleTexts').then(({ LARGEST, scaleTexts }) => scaleTexts(LARGEST));
}

/** In the browser, `/kit` shows the component gallery in place of the app. */
export function openGallery(): boolean {
  const wanted = /^\/kit(\/|$)/.test(location.pathname);
  if (wanted) import('@/gallery/start');
  return wanted;
}
