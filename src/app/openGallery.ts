/** In the browser, `/kit` shows the component gallery in place of the app. */
export function openGallery(): boolean {
  const wanted = /^\/kit(\/|$)/.test(location.pathname);
  if (wanted) import('@/gallery/start');
  return wanted;
}
