/** With "denied" the user may still be asked, with "blocked" no more. */
export type PermissionStatus = 'unavailable' | 'denied' | 'granted' | 'blocked';

export interface RuntimePermission {
  /** The platform's name for the permission. */
  type: string;
  check(): Promise<PermissionStatus>;
  /** Shows the system's dialog, and resolves to whether the user agreed. */
  request(): Promise<boolean>;
}
