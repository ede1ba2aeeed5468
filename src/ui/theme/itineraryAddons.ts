/*
 * Styles an add-on card in three looks, each split into header, content and footer parts that nest
 * the props of their own children. Fragments that recur are constants above the table: some are
 * placed as they are, while the outline button is spread so that a look can add its own size. The
 * looks don't inherit from one another, so a value that `transfer` or `v1` leaves out is not
 * filled in from `default` here. Colours come both as hex values and as names such as
 * `primary001`.
 */
import { CONSTANT_primarySemiBold } from '#/ui/tokens/fonts';

import type { LookTable } from './Look';

/**
 * The `default` and `v1` headers hold this very object, not a copy. `as const` guards it at
 * compile time only, so a write at run time would show in both.
 */
const iconTile = {
  backgroundColor: '#E5F9F3',
  iconProps: { width: 18, height: 18, fill: '#006342' },
} as const;

/**
 * Sets weight but no size or colour, and serves the view-more toggles of `default` and `v1`.
 */
const toggleText = { variant: 'semiBold', fontWeight: '600' } as const;

/**
 * White label text, for the `default` button of the first look and the `selected` button of `v1`.
 * Neither button sets a background here, so the fill that makes white readable has to come from
 * elsewhere.
 */
const boldLabel = {
  variant: 'semiBold',
  fontWeight: '600',
  fontSize: 14,
  lineHeight: 18,
  color: '#FFFFFF',
} as const;

/**
 * Leaves out the height because the two users differ: `default` spreads it with height 47 and a
 * right margin of 6, `v1` with height 40. Border and label share one green, so change both colours
 * together.
 */
const outline = {
  borderWidth: 1,
  borderColor: '#00B277',
  borderRadius: 8,
  backgroundColor: '#FFFFFF',
  textProps: {
    fontFamily: CONSTANT_primarySemiBold,
    fontWeight: '600',
    fontSize: 15,
    lineHeight: 19,
    color: '#00B277',
  },
} as const;

/** `buttonProps` holds the looks of the action buttons, by the buttons' names. */
export const itineraryAddons = {
  default: {
    headerProps: {
      borderBottomColor: '#F0F0F0',
      titleProps: { variant: 'semiBold', fontSize: 17, lineHeight: 21 },
      iconWrapperProps: iconTile,
      imageProps: {},
    },
    contentProps: {
      contentTitleProps: { fontWeight: '400', fontSize: 14, lineHeight: 19, color: '#333333' },
      contentTextProps: { fontSize: 14, lineHeight: 19, color: '#333333' },
      contentListItemProps: { marginBottom: 4, labelProps: { fontSize: 14, color: '#555555' } },
      viewMoreToggleProps: {
        viewMoreToggleTextProps: toggleText,
        viewMoreToggleIconProps: { fill: '#555555' },
      },
    },
    footerProps: {
      buttonProps: {
        default: { height: 47, textProps: boldLabel },
        outline: { ...outline, height: 47, marginRight: 6 },
      },
    },
  },
  transfer: {
    headerProps: {
      flexDirection: 'column',
      alignItems: 'stretch',
      gap: 24,
      padding: 0,
      borderBottomWidth: 0,
      titleProps: { paddingHorizontal: 16, color: '#333333' },
      imageProps: { height: 160 },
    },
    contentProps: {
      contentTitleProps: { color: '#777777' },
      contentTextProps: { color: '#333333' },
      contentListItemProps: {
        marginBottom: 4,
        iconProps: { width: 14, height: 14, fill: 'grey' },
        labelProps: { fontSize: 14, color: '#333333' },
      },
      inclusionProps: {
        marginTop: 8,
        paddingTop: 20,
        borderTopWidth: 1,
        borderTopColor: '#F0F0F0',
        inclusionTitleProps: { color: '#333333' },
        inclusionIconProps: {
          color: '#333333',
          iconProps: { width: 16, height: 16, fill: '#00B277' },
          labelProps: { fontSize: 14, lineHeight: 18 },
        },
      },
    },
    footerProps: {
      buttonProps: {
        default: {
          justifyContent: 'space-between',
          height: 50,
          backgroundColor: '#F7F7F7',
          textProps: { fontSize: 15, lineHeight: 19, color: 'neutral007' },
        },
      },
    },
  },
  v1: {
    headerProps: {
      borderColor: '#F0F0F0',
      borderTopLeftRadius: 12,
      borderTopRightRadius: 12,
      backgroundColor: 'primary001',
      iconWrapperProps: iconTile,
    },
    contentProps: {
      gap: 12,
      contentTitleProps: {
        variant: 'semiBold',
        paddingTop: 6,
        paddingBottom: 4,
        fontWeight: '600',
        fontSize: 15,
        lineHeight: 20,
        color: 'neutral005',
      },
      contentTextProps: { fontSize: 14, lineHeight: 20, color: 'neutral006' },
      contentListItemProps: {
        marginBottom: 4,
        labelProps: { fontSize: 15, lineHeight: 19, color: '#555555' },
      },
      viewMoreToggleProps: {
        paddingTop: 4,
        viewMoreToggleTextProps: toggleText,
        viewMoreToggleIconProps: { fill: '#555555' },
      },
    },
    footerProps: {
      borderTopWidth: 1,
      borderTopColor: '#F6F6F6',
      buttonProps: {
        default: { height: 47 },
        outline: { ...outline, height: 40 },
        selected: { height: 40, textProps: boldLabel },
      },
    },
  },
} as const satisfies LookTable;
