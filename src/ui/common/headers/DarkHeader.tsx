import { Header, type HeaderProps } from './Header';

/** The header of a dark screen, whose background shows through. */
export function DarkHeader(props: HeaderProps) {
  return (
    <Header
      backgroundColor="transparent"
      titleProps={{ color: 'textInverse' }}
      backIconProps={{ fill: 'textInverse' }}
      {...props}
    />
  );
}
