import jsQR from 'jsqr';
import type { Page } from 'playwright-core';

/** What a scanner reads off the screen, from the QR code of that name. */
export async function scan(page: Page, name: string) {
  const picture = await page.getByLabel(name).last().screenshot();
  const { data, width, height } = await page.evaluate(pixelsOf, picture.toString('base64'));
  return jsQR(Uint8ClampedArray.from(data), width, height)?.data;
}

/** Runs in the page, which can read pictures. */
async function pixelsOf(png: string) {
  const file = await fetch(`data:image/png;base64,${png}`);
  const image = await createImageBitmap(await file.blob());
  const { width, height } = image;
  const canvas = new OffscreenCanvas(width, height).getContext('2d');
  canvas?.drawImage(image, 0, 0);
  return { width, height, data: [...(canvas?.getImageData(0, 0, width, height).data ?? [])] };
}
