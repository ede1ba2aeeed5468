/*
 * Styles a configuration panel with one look: a tinted title bar, a container with rounded top
 * corners, and the text inside it.
 */
import type { LookTable } from './Look';

/**
 * The title bar has a fixed height of 54 and centres its content, so taller text does not stretch
 * it.
 */
export const paxConfig = {
  default: {
    contentWrapper: { paddingHorizontal: 23, paddingTop: 16 },
    titleProps: { variant: 'semiBold', fontWeight: '600', fontSize: 17, lineHeight: 16, color: '#333333' },
    configTitleContainer: {
      alignItems: 'center',
      justifyContent: 'center',
      height: 54,
      backgroundColor: '#E5F9F3',
    },
    configContainerProps: { borderTopLeftRadius: 12, borderTopRightRadius: 12 },
    configSubTitleProps: {
      variant: 'semiBold',
      fontWeight: '600',
      fontSize: 15,
      lineHeight: 19,
      color: '#00774F',
    },
    configTextProps: { fontSize: 17, lineHeight: 21, color: '#333333' },
  },
} as const satisfies LookTable;
