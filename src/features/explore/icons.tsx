/*
 * Makes icon components from SVG paths: `icon` takes the path data once and returns a component
 * that needs only a colour and, if 20 doesn't suit, a size.
 */
import { Path, Svg } from 'react-native-svg';

interface IconProps {
  size?: number;
  color: string;
}

/** Drawings that the icon fonts don't have, on their grid of 24. */
const icon = (outline: string, filling?: string) =>
  function DrawnIcon({ size = 20, color }: IconProps) {
    // The filling gets the same stroke as the outline, and is drawn first so that the outline lies
    // on top.
    const line = { stroke: color, strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;
    return (
      <Svg width={size} height={size} viewBox="0 0 24 24">
        {filling && <Path {...line} d={filling} fill={color} />}
        <Path {...line} d={outline} fill="none" />
      </Svg>
    );
  };

/** One of the bottom bar's icons: filled on the tab that is open. */
export interface TabIcon {
  Outline: ReturnType<typeof icon>;
  Filled: ReturnType<typeof icon>;
}

const house = 'M3 11.5L12 3.8l9 7.7M5.5 9.5v11h13v-11';
const heart = 'M12 20.3L4.1 12.5a4.95 4.95 0 0 1 7-7l.9.9.9-.9a4.95 4.95 0 0 1 7 7z';
const bell = 'M6 10a6 6 0 0 1 12 0c0 4 1.1 5.7 2.2 7H3.8C4.9 15.7 6 14 6 10z';
const clapper = 'M12 2.4V4M9.8 20.6a2.6 2.6 0 0 0 4.4 0';

/**
 * The filled shape leaves its own opening, 5 wide and 5 high, at the bottom edge, so the outline's
 * extra path isn't needed there.
 */
export const homeIcon: TabIcon = {
  Outline: icon(`${house}M10 20.5v-6h4v6`),
  Filled: icon(house, 'M5.5 10.5L12 4.8l6.5 5.7v10h-4v-5h-5v5h-4z'),
};
export const heartIcon: TabIcon = { Outline: icon(heart), Filled: icon(heart, heart) };
export const bellIcon: TabIcon = { Outline: icon(bell + clapper), Filled: icon(clapper, bell) };

export const TilesIcon = icon('M4 4h6.5v6.5H4zM13.5 4H20v6.5h-6.5zM4 13.5h6.5V20H4zM13.5 13.5H20V20h-6.5z');
