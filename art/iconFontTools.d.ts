/**
 * Gives types to the font converter and to PathKit, covering the calls needed to get from drawn
 * paths to a font file. PathKit's enum values are typed `unknown` because they are merely handed
 * back to it.
 */
declare module 'svg2ttf' {
  type Options = { ts?: number; version?: string; description?: string; url?: string };
  export default function svg2ttf(svgFont: string, options?: Options): { buffer: Uint8Array };
}

declare module 'pathkit-wasm/bin/pathkit.js' {
  /** Verb and coordinates, as in `[PathKit.MOVE_VERB, x, y]`. */
  export type Command = number[];

  export interface Path {
    transform(...matrix: number[]): Path;
    stroke(options: { width: number; cap: unknown; join: unknown }): Path;
    op(other: Path, operation: unknown): Path;
    simplify(): boolean;
    toCmds(): Command[];
    /**
     * Frees memory on the WebAssembly side, which garbage collection does not reach. The path must
     * not be used afterwards.
     */
    delete(): void;
  }

  export interface PathKit {
    NewPath(): Path;
    /**
     * Null has to be ruled out before the path is used.
     */
    FromSVGString(path: string): Path | null;
    PathOp: Record<'UNION' | 'DIFFERENCE' | 'INTERSECT', unknown>;
    StrokeCap: Record<'BUTT' | 'ROUND' | 'SQUARE', unknown>;
    StrokeJoin: Record<'MITER' | 'ROUND' | 'BEVEL', unknown>;
    MOVE_VERB: number;
    LINE_VERB: number;
    QUAD_VERB: number;
    CONIC_VERB: number;
    CUBIC_VERB: number;
    CLOSE_VERB: number;
  }

  export default function PathKitInit(options: { wasmBinary: Uint8Array }): Promise<PathKit>;
}
