import { Map as Engine } from 'maplibre-gl';
import { type Camera, MAX_ZOOM, MIN_ZOOM } from '@/platform/mapGeometry';

export interface Ground {
  travel(to: Camera, ms: number): void;
  remove(): void;
}

export interface GroundEvents {
  /** At every frame of a move. */
  onMove(camera: Camera): void;
  onArrive(camera: Camera): void;
}

/** The engine's tiles are twice as large as the phones', so it counts one zoom less. */
const toEngine = ({ latitude, longitude, zoom }: Camera) => ({
  center: { lat: latitude, lng: longitude },
  zoom: zoom - 1,
});

/** Blocks that show how the map moves, too even to be taken for real streets. */
function blocks() {
  const side = 128;
  const pen = new OffscreenCanvas(side, side).getContext('2d');
  if (!pen) return new ImageData(side, side);
  pen.fillStyle = '#FAFBF9';
  pen.fillRect(0, 0, side, side);
  pen.fillStyle = '#E9EEE8';
  for (const x of [3, 65]) for (const y of [3, 65]) pen.roundRect(x, y, 60, 60, 4);
  pen.fill();
  return pen.getImageData(0, 0, side, side);
}

/**
 * Lays the ground under the markers and makes it follow fingers, wheel and keys. It asks no server
 * for anything. Throws in a browser without WebGL.
 */
export function layGround(marks: HTMLElement, start: Camera, events: GroundEvents): Ground {
  const frame = marks.parentElement as HTMLElement;
  const container = document.createElement('div');
  container.style.cssText = 'position: absolute; inset: 0; touch-action: none; cursor: grab';
  frame.append(container);

  let engine: Engine;
  try {
    engine = new Engine({
      container,
      ...toEngine(start),
      minZoom: MIN_ZOOM - 1,
      maxZoom: MAX_ZOOM - 1,
      maxPitch: 0,
      dragRotate: false,
      renderWorldCopies: false,
      attributionControl: false,
      // The ground has no fine lines, and a cheap phone fills a ninth of the pixels.
      pixelRatio: 1,
      locale: { 'Map.Title': 'Mapa' },
      style: {
        version: 8,
        sources: {},
        layers: [{ id: 'ground', type: 'background', paint: { 'background-pattern': 'blocks' } }],
      },
    });
  } catch (error) {
    container.remove();
    throw error;
  }
  engine.touchZoomRotate.disableRotation();
  engine.keyboard.disableRotation();
  engine.once('style.load', () => engine.addImage('blocks', blocks()));

  function camera(): Camera {
    const { lat, lng } = engine.getCenter();
    return { latitude: lat, longitude: lng, zoom: engine.getZoom() + 1 };
  }
  engine.on('move', () => events.onMove(camera()));
  engine.on('moveend', () => events.onArrive(camera()));
  // In there, a drag that begins on a marker moves the map too.
  engine.getCanvasContainer().append(marks);
  // Painted once and then only moved, however many markers there are.
  marks.style.willChange = 'transform';

  return {
    travel: (to, ms) => void engine.easeTo({ ...toEngine(to), duration: ms }),
    remove() {
      frame.append(marks);
      engine.remove();
      container.remove();
    },
  };
}
