/** How a screen sends a user to sign in and gets them back. It is the parameter `passThrough` of "AppLogin". */
export interface LoginPassThrough {
  /** Runs first. Usually it leads back to what the user had begun. */
  callback?: () => void;
  /** Opens in place of the login screen. */
  screenName?: string;
  /** The parameters for `screenName`. */
  params?: {
    /** Leads back to the screen below the login screen, whatever `screenName` says. */
    goToPrevScreen?: boolean;
    /** The campaign that brought the user here. */
    campaign?: string;
    [name: string]: unknown;
  } | null;
}
