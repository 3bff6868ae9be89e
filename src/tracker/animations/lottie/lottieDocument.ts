// Our animations are written in code and become documents when the tracker is loaded: some lines each, in one style.

export interface LottieDocument {
  v: string;
  /** Frames per second. */
  fr: number;
  /** The first frame, and the one at which it ends. */
  ip: number;
  op: number;
  /** The size of the frame. */
  w: number;
  h: number;
  assets: readonly never[];
  layers: readonly object[];
}

type Vector = readonly number[];
/** A value that stays, or its values at some frames; between them it moves gently. */
export type Animated = number | Vector | readonly (readonly [frame: number, value: number | Vector])[];

const FRAMES_PER_SECOND = 30;
const EASE = { o: { x: [0.33], y: [0] }, i: { x: [0.67], y: [1] } };

const isMoving = (value: Animated): value is readonly (readonly [number, number | Vector])[] =>
  Array.isArray(value) && Array.isArray(value[0]);
const asVector = (value: number | Vector) => (typeof value === 'number' ? [value] : value);

export const animated = (value: Animated) =>
  isMoving(value) ? { a: 1, k: value.map(([t, s]) => ({ t, s: asVector(s), ...EASE })) } : { a: 0, k: value };

/** Each step: the frame, then what the value is there. */
export const over = (...steps: readonly (readonly [frame: number, ...value: number[]])[]): Animated =>
  steps.map(([frame, ...value]) => [frame, value] as const);

interface Look {
  fill?: string;
  stroke?: string;
  strokeWidth?: number;
  /** How much of the outline is drawn, in percent. */
  drawn?: Animated;
}

export interface Placement {
  position?: Animated;
  /** In percent. */
  scale?: Animated;
  /** In degrees. */
  rotation?: Animated;
  /** In percent. */
  opacity?: Animated;
}

/** From "#RRGGBB". */
const toColor = (hex: string) =>
  [1, 3, 5].map((start) => Number.parseInt(hex.slice(start, start + 2), 16) / 255).concat(1);

const place = ({ position = [0, 0], scale = [100, 100], rotation = 0, opacity = 100 }: Placement) => ({
  a: animated([0, 0]),
  p: animated(position),
  s: animated(scale),
  r: animated(rotation),
  o: animated(opacity),
});

/** An open or closed line through points; with handles it is a curve. */
export interface Line {
  points: readonly Vector[];
  /** Relative to their points. */
  handlesIn?: readonly Vector[];
  handlesOut?: readonly Vector[];
  isClosed?: boolean;
}

export const line = ({ points, handlesIn, handlesOut, isClosed = false }: Line) => {
  const none = points.map(() => [0, 0]);
  return { ty: 'sh', ks: { a: 0, k: { v: points, i: handlesIn ?? none, o: handlesOut ?? none, c: isClosed } } };
};
export const ellipse = (width: number, height = width) => ({
  ty: 'el',
  p: animated([0, 0]),
  s: animated([width, height]),
});
export const rectangle = (width: number, height: number, radius = 0) => ({
  ty: 'rc',
  p: animated([0, 0]),
  s: animated([width, height]),
  r: animated(radius),
});

/** Shapes that share a look and move together. Of several groups the first lies on top. */
export function group(shapes: readonly object[], look: Look, placement: Placement = {}) {
  const { fill, stroke, strokeWidth = 8, drawn } = look;
  return {
    ty: 'gr',
    it: [
      ...shapes,
      ...(drawn === undefined ? [] : [{ ty: 'tm', s: animated(0), e: animated(drawn), o: animated(0), m: 1 }]),
      ...(stroke
        ? [{ ty: 'st', c: animated(toColor(stroke)), o: animated(100), w: animated(strokeWidth), lc: 2, lj: 2 }]
        : []),
      ...(fill ? [{ ty: 'fl', c: animated(toColor(fill)), o: animated(100), r: 1 }] : []),
      { ty: 'tr', ...place(placement) },
    ],
  };
}

/** A document of so many seconds. Its groups are placed from its middle. */
export function lottieDocument(
  seconds: number,
  [w, h]: readonly [number, number],
  groups: readonly object[],
): LottieDocument {
  const op = seconds * FRAMES_PER_SECOND;
  const layer = {
    ddd: 0,
    ind: 1,
    ty: 4,
    nm: '',
    sr: 1,
    ks: place({ position: [w / 2, h / 2] }),
    ao: 0,
    shapes: groups,
    ip: 0,
    op,
    st: 0,
    bm: 0,
  };
  return { v: '5.5.2', fr: FRAMES_PER_SECOND, ip: 0, op, w, h, assets: [], layers: [layer] };
}

/** In ms. */
export const getLottieDurationInMs = ({ op, ip, fr }: LottieDocument) => ((op - ip) / fr) * 1000;
