/** The part of the Lottie format that the app's animations use. */

export type Point = readonly [x: number, y: number];

/** Tangents are relative to their vertex. */
export interface Curve {
  v: Point[];
  i: Point[];
  o: Point[];
  c: boolean;
}

export type Value = number | Curve;

export interface Keyframe {
  t: number;
  s?: Value[];
  e?: Value[];
  i?: { x: number; y: number };
  o?: { x: number; y: number };
  h?: 1;
}

export interface Property {
  k: number | readonly number[] | Curve | Keyframe[];
}

export interface Transform {
  a?: Property;
  p?: Property;
  s?: Property;
  r?: Property;
  o?: Property;
}

export interface Dash {
  n: 'd' | 'g' | 'o';
  v: Property;
}

export type Shape =
  | { ty: 'gr'; it: Shape[] }
  | ({ ty: 'tr' } & Transform)
  | { ty: 'sh'; ks: Property }
  | { ty: 'el'; p: Property; s: Property }
  | { ty: 'rc'; p: Property; s: Property; r: Property }
  | { ty: 'fl'; c: Property; o: Property; r?: 1 | 2 }
  | { ty: 'gf'; t: 1 | 2; s: Property; e: Property; g: { p: number; k: Property }; o: Property }
  | { ty: 'st'; c: Property; o: Property; w: Property; lc: 1 | 2; lj: 1 | 2; ml?: number; d?: Dash[] }
  | { ty: 'tm'; s: Property; e: Property; o: Property; m: 1 }
  | { ty: 'rp'; c: Property; o: Property; m: 1; tr: Transform & { so: Property; eo: Property } };

export interface Mask {
  mode: 'a';
  inv: false;
  pt: Property;
  o: Property;
  x: Property;
}

export interface LayerJson {
  ty: 0 | 2 | 3 | 4;
  ind: number;
  nm?: string;
  parent?: number;
  refId?: string;
  w?: number;
  h?: number;
  ks: Transform;
  ip: number;
  op: number;
  st: number;
  ddd?: 1;
  /** Shows only where the layer above is opaque (1) or clear (2). */
  tt?: 1 | 2;
  /** This layer is only there for the `tt` of the layer below it, and isn't drawn itself. */
  td?: 1;
  hasMask?: true;
  masksProperties?: Mask[];
  shapes?: Shape[];
}

export type Asset =
  | { id: string; nm?: string; fr?: number; layers: LayerJson[] }
  | { id: string; w: number; h: number; u: ''; p: string; e: 1 };

export interface LottieDocument {
  v: string;
  fr: number;
  ip: number;
  op: number;
  w: number;
  h: number;
  nm?: string;
  ddd: 0 | 1;
  assets: Asset[];
  layers: LayerJson[];
  markers: [];
}
