import { render, screen } from '@testing-library/react-native';
import type { ReactTestRendererNode } from 'react-test-renderer';

import { sampleGroups } from './sampleGroups';

const samples = Object.values(sampleGroups)
  .flatMap((components) => Object.entries(components))
  .flatMap(([component, titles]) =>
    Object.entries(titles).map(([title, Sample]) => ({ component, title, Sample })),
  );

/** Texts outside a text element, such as the 0 of a failed condition. A phone crashes on them. */
function findBareTexts(drawn: ReactTestRendererNode | ReactTestRendererNode[] | null): string[] {
  if (Array.isArray(drawn)) return drawn.flatMap(findBareTexts);
  if (drawn === null || typeof drawn === 'string') return drawn === null ? [] : [drawn];
  return drawn.type === 'Text' ? [] : findBareTexts(drawn.children);
}

it.each(samples)(
  '$component: "$title" can be drawn on a phone, and every control has a name',
  ({ Sample }) => {
    render(<Sample />);
    expect(findBareTexts(screen.toJSON())).toEqual([]);

    for (const role of ['button', 'link', 'checkbox', 'radio', 'switch', 'tab'] as const) {
      screen.queryAllByRole(role).forEach((control) => expect(control).toHaveAccessibleName());
    }
  },
);
