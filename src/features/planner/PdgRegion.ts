export interface PdgRegion {
  /** The text that is listed, and matched by the search. */
  readonly search: string;
  /** The region's name. */
  readonly region: string;
  readonly regionCode: string;
  readonly active: boolean;
  readonly pills?: readonly {
    readonly name: string;
    readonly textColor: string;
    readonly backgroundColor: string;
  }[];
}

export interface PdgRegions {
  readonly topRegions?: readonly PdgRegion[];
  readonly allRegions?: readonly PdgRegion[];
}
