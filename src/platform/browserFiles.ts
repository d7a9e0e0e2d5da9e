/** Files as a browser knows them: contents in memory, each at an address that ends in its name. */
const contents = new Map<string, Blob>();

/** Component tests have no page around them. */
export const inBrowser = typeof document !== 'undefined';

export function addressFor(content: Blob, name: string): string {
  const place = inBrowser ? URL.createObjectURL(content) : `blob:${contents.size}`;
  const address = `${place}#${encodeURIComponent(name)}`;
  contents.set(address, content);
  return address;
}

export async function contentAt(address: string): Promise<Blob> {
  return contents.get(address) ?? (await fetch(address)).blob();
}

/** The file's name, which is also what its address ends in. */
export function nameAt(address: string): string {
  const name = address.split('#')[1] ?? address.split('?')[0]?.split('/').at(-1) ?? '';
  return decodeURIComponent(name);
}

/** Puts a file among the person's downloads. */
export function saveDownload(address: string, name: string) {
  if (!inBrowser) return;
  const link = document.createElement('a');
  link.href = address;
  link.download = name;
  link.click();
}

const CHUNK = 0x8000;

export function toBase64(bytes: Uint8Array): string {
  let text = '';
  for (let start = 0; start < bytes.length; start += CHUNK) {
    text += String.fromCharCode(...bytes.subarray(start, start + CHUNK));
  }
  return btoa(text);
}

export const fromBase64 = (text: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(text), (character) => character.charCodeAt(0));
