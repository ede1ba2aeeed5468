/*
 * Builds the looks of a flight card from shared pieces: a header, a route, a lay-over and a
 * footer. The variants differ in how they combine these, so a colour changed in a piece reaches
 * each variant that uses it.
 */
import type { LookTable } from './Look';

const header = {
  nameProps: { nameTextProps: { color: '#888888' } },
  durationProps: { durationTextProps: { color: '#333333' } },
} as const;

const route = {
  departureProps: {
    departureCityProps: { color: '#333333' },
    departureCityCodeProps: { color: '#777777' },
    departureDateProps: { color: '#777777' },
  },
  arrivalProps: {
    arrivalCityProps: { color: '#333333' },
    arrivalCityCodeProps: { color: '#777777' },
    arrivalDateProps: { color: '#777777' },
  },
  refundableProps: {
    flightIconProps: { fill: '#D4D4D4' },
    refundableTexProps: { color: '#008B5C' },
    nonRefundableTextProps: { color: '#A72F41' },
  },
} as const;

/**
 * The spread copies only the top level; the nested parts remain the same objects as in `route`.
 */
const underlinedRoute = {
  ...route,
  paddingBottom: 16,
  borderBottomWidth: 1,
  borderBottomColor: '#F7F7F7',
} as const;

const layOver = {
  backgroundColor: '#F1F8F6',
  layOverIconProps: { fill: '#00774F', opacity: 0.6 },
  layOverTextProps: { color: '#00774F' },
} as const;

const footer = { flexDirection: 'row', footerIconProps: { labelProps: { color: '#333333' } } } as const;

/**
 * `flightSummary` keeps the padding below the route but not the line, and `alternate` spreads out
 * its footer. `alternate` also has no `layOverProps`, so code that reads this part through
 * `VariantProps` must allow for undefined.
 */
export const flightCard = {
  default: {
    borderRadius: 12,
    headerProps: header,
    contentProps: underlinedRoute,
    layOverProps: layOver,
    footerProps: footer,
  },
  flightSummary: {
    borderRadius: 12,
    headerProps: header,
    contentProps: { ...route, paddingBottom: 16 },
    layOverProps: layOver,
    footerProps: footer,
  },
  alternate: {
    borderRadius: 12,
    headerProps: header,
    contentProps: underlinedRoute,
    footerProps: { ...footer, justifyContent: 'space-between' },
  },
} as const satisfies LookTable;
