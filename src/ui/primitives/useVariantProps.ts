/** The looks of one kind of component, by the name of the variant. */
type VariantTable = Readonly<Record<string, object>>;

type KeyOfAny<Union> = Union extends unknown ? keyof Union : never;
type ValueOfAny<Union, Key> = Union extends unknown ? (Key extends keyof Union ? Union[Key] : never) : never;

/** What any of the variants may hold. A part that one of them lacks must not make the component fail. */
type AnyOf<Variant> = [Variant] extends [readonly unknown[]]
  ? Variant
  : [Variant] extends [object]
    ? { readonly [Key in KeyOfAny<Variant>]?: AnyOf<ValueOfAny<Variant, Key>> }
    : Variant;

export type VariantProps<Table extends VariantTable> = AnyOf<Table[keyof Table]>;

/** The names of a table, for the `variant` prop of its component. Others are allowed and have no look. */
export type VariantName<Table extends VariantTable> = (keyof Table & string) | (string & {});

const noLook = Object.freeze({});

/** The look that a component's table holds for a variant. */
export function useVariantProps<Table extends VariantTable>(
  table: Table,
  variant: VariantName<Table> = 'default',
): VariantProps<Table> {
  return (Object.hasOwn(table, variant) ? table[variant] : noLook) as VariantProps<Table>;
}
