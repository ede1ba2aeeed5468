import type { Asset, Curve, LayerJson, LottieDocument } from './format';
import { property } from './motion';
import { stack, transform, type Drawing, type Placement } from './shapes';

export interface LayerOptions extends Placement {
  name?: string;
  /** Frames between which the layer shows; the whole composition when left out. */
  from?: number;
  until?: number;
  /** Frame of the parent composition at which a composition's own time begins. */
  start?: number;
  parent?: Layer;
  /** Shows the layer only where the other is opaque, or only where it is clear. */
  inside?: Layer;
  outside?: Layer;
  /** Shows only what lies within the outline. */
  mask?: Curve;
  tilted?: boolean;
}

export interface Composition {
  id: string;
  name?: string;
  rate?: number;
  width: number;
  height: number;
  frames: number;
  /** From the bottom up. */
  layers: readonly Layer[];
}

export interface Picture {
  id: string;
  width: number;
  height: number;
  /** The whole file as a data address. */
  data: string;
}

export interface Layer {
  options: LayerOptions;
  content:
    | { kind: 'shapes'; drawing: Drawing }
    | { kind: 'empty' }
    | { kind: 'picture'; picture: Picture }
    | { kind: 'composition'; composition: Composition };
}

export const drawn = (options: LayerOptions, ...drawing: Drawing[]): Layer => ({
  options,
  content: { kind: 'shapes', drawing },
});

/** Draws nothing; other layers hang on it. */
export const handle = (options: LayerOptions): Layer => ({ options, content: { kind: 'empty' } });

export const pictured = (picture: Picture, options: LayerOptions): Layer => ({
  options,
  content: { kind: 'picture', picture },
});

export const staged = (composition: Composition, options: LayerOptions = {}): Layer => ({
  options,
  content: { kind: 'composition', composition },
});

const contentJson = ({ content }: Layer) => {
  if (content.kind === 'shapes') return { ty: 4, shapes: stack(content.drawing) } as const;
  if (content.kind === 'empty') return { ty: 3 } as const;
  if (content.kind === 'picture') return { ty: 2, refId: content.picture.id } as const;
  const { id, width, height } = content.composition;
  return { ty: 0, refId: id, w: width, h: height } as const;
};

const matteOf = ({ options }: Layer) => options.inside ?? options.outside;

/** A layer's matte has to lie right above it. */
const withMattes = (layers: readonly Layer[]) =>
  layers.flatMap((layer) => [layer, matteOf(layer)]).filter((layer) => layer !== undefined);

const layersJson = (layers: readonly Layer[], frames: number): LayerJson[] => {
  const fromTop = withMattes(layers).reverse();
  const numberOf = (layer: Layer) => fromTop.indexOf(layer) + 1;
  return fromTop.map((layer, index) => {
    const {
      name,
      from = 0,
      until = frames,
      start = 0,
      parent,
      inside,
      outside,
      mask,
      tilted,
    } = layer.options;
    const isMatte = layers.some((other) => matteOf(other) === layer);
    return {
      ...contentJson(layer),
      ind: index + 1,
      ...(name && { nm: name }),
      ...(parent && { parent: numberOf(parent) }),
      ks: transform(layer.options),
      ip: from,
      op: until,
      st: start,
      ...(tilted && { ddd: 1 }),
      ...(isMatte && { td: 1 }),
      ...(inside && { tt: 1 }),
      ...(outside && { tt: 2 }),
      ...(mask && {
        hasMask: true,
        masksProperties: [{ mode: 'a', inv: false, pt: property(mask), o: { k: 100 }, x: { k: 0 } }],
      }),
    } satisfies LayerJson;
  });
};

/** What the layers refer to, each thing once, with what it refers to in turn. */
const assetsOf = (layers: readonly Layer[], found = new Map<string, Asset>()) => {
  for (const { content } of withMattes(layers)) {
    if (content.kind === 'picture') {
      const { id, width, height, data } = content.picture;
      found.set(id, { id, w: width, h: height, u: '', p: data, e: 1 });
    } else if (content.kind === 'composition' && !found.has(content.composition.id)) {
      const { id, name, rate, frames, layers: inner } = content.composition;
      found.set(id, {
        id,
        ...(name && { nm: name }),
        ...(rate && { fr: rate }),
        layers: layersJson(inner, frames),
      });
      assetsOf(inner, found);
    }
  }
  return found;
};

export interface Film {
  width: number;
  height: number;
  frames: number;
  /** Frames per second. */
  rate?: number;
  /** First frame shown. */
  from?: number;
  name?: string;
  version?: string;
  /** Layers may be tilted in space. */
  spatial?: boolean;
}

export const film = (
  { width, height, frames, rate = 30, from = 0, name, version = '5.7.0', spatial }: Film,
  ...layers: Layer[]
): LottieDocument => ({
  v: version,
  fr: rate,
  ip: from,
  op: frames,
  w: width,
  h: height,
  ...(name && { nm: name }),
  ddd: spatial ? 1 : 0,
  assets: [...assetsOf(layers).values()],
  layers: layersJson(layers, frames),
  markers: [],
});

/** An animation of a single layer. */
export const scene = (shape: Film, ...drawing: Drawing[]) => film(shape, drawn({}, ...drawing));
