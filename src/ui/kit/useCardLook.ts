import type { IconProps } from '#/ui/primitives/Icon';
import { useVariantProps, type VariantName } from '#/ui/primitives/useVariantProps';
import type { Look, LookTable } from '#/ui/theme/Look';

type StyleValues = Pick<Look, Exclude<keyof Look, `${string}Props`>>;
type IconLook = Omit<StyleValues, 'width' | 'height'> & Partial<Pick<IconProps, 'width' | 'height'>>;

/** How one element of a card looks, with the props of the primitive that draws it. */
export type PartLook<Name = ''> = (Name extends `${string}IconProps` | 'iconProps'
  ? IconLook
  : StyleValues) & {
  textProps?: StyleValues;
  labelProps?: StyleValues;
  iconProps?: IconLook;
};

/** Names that belong to the primitives. All others that end in "Props" are elements of a card. */
const PRIMITIVE_PROPS = ['textProps', 'labelProps', 'iconProps'] as const;

type PartName<Looks> = Looks extends object
  ? { [Key in keyof Looks]: Key extends `${string}Props` ? Key | PartName<Looks[Key]> : never }[keyof Looks]
  : never;

/** The looks of a card's elements by name, however deep a variant holds them. */
export type PartLooks<Table extends LookTable> = {
  [Name in Exclude<PartName<Table[keyof Table]>, (typeof PRIMITIVE_PROPS)[number]>]?: PartLook<Name>;
};

interface CardLook {
  box: StyleValues;
  parts: Record<string, StyleValues>;
}

type Parts<Given> = { [Name in keyof Given as Name extends `${string}Props` ? Name : never]: Given[Name] };

const variantLooks = new WeakMap<object, CardLook>();

/**
 * How a card and the elements in it look: as the variant says, with the caller's props over it. A part that the
 * caller gives is laid over the variant's, or takes its place when `replacesParts` is set.
 */
export function useCardLook<Table extends LookTable, Given extends PartLooks<Table>>(
  table: Table,
  variant: VariantName<Table> | undefined,
  given: Given,
  { replacesParts = false } = {},
) {
  const variantLook = useVariantProps(table, variant);
  if (!variantLooks.has(variantLook)) variantLooks.set(variantLook, takeApart(variantLook));
  const look = variantLooks.get(variantLook)!;

  const caller = takeApart(given);
  const parts = { ...look.parts };
  for (const [name, part] of Object.entries(caller.parts)) {
    parts[name] = replacesParts ? part : { ...parts[name], ...part };
  }
  return {
    box: { ...look.box, ...caller.box } as StyleValues & Omit<Given, keyof StyleValues | `${string}Props`>,
    parts: parts as PartLooks<Table> & Parts<Given>,
  };
}

function takeApart(look: object): CardLook {
  const box: Record<string, unknown> = {};
  const parts: CardLook['parts'] = {};
  for (const [name, value] of Object.entries(look)) {
    if (value === undefined || value === null) continue;
    if (!name.endsWith('Props') || PRIMITIVE_PROPS.some((known) => known === name)) {
      box[name] = value;
    } else {
      const part = takeApart(value);
      Object.assign(parts, part.parts, { [name]: part.box });
    }
  }
  return { box, parts };
}
