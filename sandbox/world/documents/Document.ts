/** A paper that is drawn when somebody opens it. */
export interface Document {
  title: string;
  subtitle: string;
  sections: readonly {
    title: string;
    rows: readonly (readonly [name: string, value: string])[];
    text?: string;
  }[];
}
