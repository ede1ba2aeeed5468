import { theme } from '#/ui/tokens/colors';

export const HUNT_BACKGROUND = 'purple009';

export const huntLoginLook = {
  backgroundGradient: [theme.colors.purple012, theme.colors.purple009],
  textColor: theme.colors.textInverse,
} as const;
