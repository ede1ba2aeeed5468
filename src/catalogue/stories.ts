import type { ComponentType } from 'react';

/** The samples of one component by title. Each is a component, made anew whenever it is shown. */
export type Samples = Readonly<Record<string, ComponentType>>;

/** The samples of several components, by the component's name. */
export type SampleGroup = Readonly<Record<string, Samples>>;

export type SampleGroups = Readonly<Record<string, SampleGroup>>;

/** What is shown: one sample, or all of a component when no title is given. */
export interface Selection {
  group: string;
  component: string;
  title?: string;
}

export interface StoryGroup {
  title: string;
  stories: Required<Selection>[];
}

/** The groups that a filter leaves: whole when their title matches, otherwise with the matching stories. */
export function filterStories(groups: SampleGroups, filter: string): StoryGroup[] {
  const wanted = filter.trim().toLowerCase();
  const matches = (text: string) => text.toLowerCase().includes(wanted);

  return Object.entries(groups)
    .map(([group, components]) => ({
      title: group,
      stories: Object.entries(components).flatMap(([component, samples]) =>
        Object.keys(samples)
          .filter((title) => matches(group) || matches(component) || matches(title))
          .map((title) => ({ group, component, title })),
      ),
    }))
    .filter(({ stories }) => stories.length > 0);
}

/** The component that a developer asks for by name, in any case. */
export function findComponent(groups: SampleGroups, name: string): Selection | undefined {
  for (const [group, components] of Object.entries(groups)) {
    const component = Object.keys(components).find((key) => key.toLowerCase() === name.toLowerCase());
    if (component) return { group, component };
  }
}
