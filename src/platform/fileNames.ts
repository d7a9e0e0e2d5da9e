/** What the app knows about file names and the media types that go with their endings. */
const TYPES: Record<string, string> = {
  pdf: 'application/pdf',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
  png: 'image/png',
  gif: 'image/gif',
  webp: 'image/webp',
  mp3: 'audio/mpeg',
  m4a: 'audio/mp4',
  wav: 'audio/wav',
  ogg: 'audio/ogg',
  mp4: 'video/mp4',
  mov: 'video/quicktime',
  webm: 'video/webm',
  ics: 'text/calendar',
  txt: 'text/plain',
};

/** What a file picker offers for each kind of file. */
export const KIND_TYPES = {
  image: 'image/*',
  pdf: 'application/pdf',
  video: 'video/*',
  audio: 'audio/*',
};

export function extensionOf(name: string): string {
  return /[^.]\.([^.]+)$/.exec(name)?.[1]?.toLowerCase() ?? '';
}

export function typeOf(name: string): string {
  return TYPES[extensionOf(name)] ?? 'application/octet-stream';
}

/** The usual ending of a media type; nothing for one that the app doesn't know. */
export const endingFor = (type: string): string | undefined =>
  Object.keys(TYPES).find((ending) => TYPES[ending] === type.toLowerCase());

/** The name with the ending that belongs to its type: photos change their format on the way in. */
export function withExtension(name: string, extension: string): string {
  return `${name.replace(/(?<=[^.])\.[^.]+$/, '')}.${extension}`;
}

/** Names come from servers and chats: only a plain file name may reach the disk. */
export function safeName(name: string): string {
  const plain = decoded(name)
    .replace(/^.*[/\\]/s, '')
    .replace(/[\p{Cc}\p{Cf}<>:"|?*#^]/gu, '')
    // Android takes a file's address with square brackets for a malformed one.
    .replaceAll('[', '(')
    .replaceAll(']', ')')
    .replace(/^[.\s]+/, '')
    .trim();
  return shortened(plain || 'arquivo');
}

/** In bytes, of which an accent takes two and an emoji four. */
const LONGEST_NAME = 255;

/** No phone takes a longer name. The ending stays, for it says what the file is. */
function shortened(name: string): string {
  const bytes = new TextEncoder().encode(name);
  if (bytes.length <= LONGEST_NAME) return name;
  const ending = /\.\w{1,10}$/.exec(name)?.[0] ?? '';
  const begin = new TextDecoder().decode(bytes.subarray(0, LONGEST_NAME - ending.length));
  // What is left of a character that was cut through.
  return begin.replace(/\ufffd+$/, '') + ending;
}

function decoded(name: string): string {
  try {
    return decodeURIComponent(name);
  } catch {
    return name;
  }
}
