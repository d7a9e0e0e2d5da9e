export interface Size {
  width: number;
  height: number;
}

export interface Picture {
  uri: string;
  name: string;
  type: 'image/jpeg';
  width: number;
  height: number;
}

/** The largest size of the same shape within a square; small pictures stay as they are. */
export function fitInto({ width, height }: Size, square: number): Size {
  const scale = Math.min(1, square / Math.max(width, height));
  return {
    width: Math.max(1, Math.round(width * scale)),
    height: Math.max(1, Math.round(height * scale)),
  };
}
