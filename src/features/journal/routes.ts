/*
 * Declares the journal's screens twice over: once as types, for the params each route takes, and
 * once as a table that tells how to load each screen. The names in both have to agree, since a
 * screen reads its params under the name it is registered with.
 */
import type { FeatureRoutes } from '#/foundation/navigation/RouteTable';

/** The day of a story, and the story itself unless it is still to be created. */
export interface StoryParams {
  /**
   * Both ids are optional, so a screen has to cope with either one missing.
   */
  activePage?: string;
  activeStory?: string;
}

/**
 * Merges these routes into the shared `RouteParams` interface. That is how a screen gets typed
 * params from a name, as in `ScreenProps<'JournalPublish'>`.
 */
declare module '#/foundation/navigation/RouteParams' {
  interface RouteParams {
    JournalHome: undefined;
    JournalStart: { isEditing?: boolean } | undefined;
    JournalSetup: undefined;
    /**
     * The four names return in the `openToPushes` list of this route below, so a renamed param has
     * to be changed in both places.
     */
    JournalDaySelector:
      { activePage?: string; pageTitle?: string; title?: string; info?: string } | undefined;
    JournalImagePicker: StoryParams | undefined;
    JournalTextEditor: StoryParams | undefined;
    /**
     * Adds the mode to the ids of a story. Without params the publishing screen takes the journal
     * as a whole.
     */
    JournalPublish: (StoryParams & { isStoryMode?: boolean }) | undefined;
    JournalShare: undefined;
  }
}

/**
 * Each `load` imports its module only when called, so a screen's code isn't evaluated before it is
 * needed. The modules use named exports, which is why every loader picks the component out of the
 * imported module.
 */
export const journalRoutes: FeatureRoutes = {
  ofTrip: true,
  root: {
    JournalHome: {
      load: async () => (await import('./home/JournalHomeScreen')).JournalHomeScreen,
      openToLinks: [],
    },
    JournalStart: {
      load: async () => (await import('./start/JournalStartScreen')).JournalStartScreen,
      openToPushes: [],
    },
    JournalSetup: {
      load: async () => (await import('./days/JournalSetupScreen')).JournalSetupScreen,
      openToPushes: [],
    },
    JournalDaySelector: {
      load: async () => (await import('./days/JournalDaySelectorScreen')).JournalDaySelectorScreen,
      openToPushes: ['activePage', 'pageTitle', 'title', 'info'],
    },
    JournalImagePicker: {
      load: async () => (await import('./picker/JournalImagePickerScreen')).JournalImagePickerScreen,
    },
    JournalTextEditor: {
      load: async () => (await import('./editor/JournalTextEditorScreen')).JournalTextEditorScreen,
    },
    JournalPublish: {
      load: async () => (await import('./publish/JournalPublishScreen')).JournalPublishScreen,
    },
    JournalShare: {
      load: async () => (await import('./publish/JournalShareScreen')).JournalShareScreen,
      openToPushes: [],
    },
  },
};
