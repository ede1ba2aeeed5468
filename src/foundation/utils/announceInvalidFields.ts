import { announce } from '#/platform/notices/announce';

/** For a form that marks its missing and wrong fields by colour alone. Each field also says so when it is reached. */
export const announceInvalidFields = () => announce('Some fields are missing or invalid');
