import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import type { World } from '#sandbox/world/createWorld';
import type { Language, Person } from '#sandbox/world/people';

interface Phone {
  countryPhoneCode: string;
  mobileNumber: string;
}

interface TypedPassword extends Partial<Phone> {
  id?: string;
  otp: string;
}

const languages: Language[] = [
  'English',
  'Hindi',
  'Tamil',
  'Kannada',
  'Malayalam',
  'Telugu',
  'Bengali',
  'Odia',
  'Punjabi',
  'Marathi',
].map((name) => ({ key: name.toLowerCase(), name }));

const wrongPassword = {
  status: 'VERIFICATION_FAILED',
  message: 'This code is wrong or too old. Please try again.',
};
const emailExists = {
  status: 'EMAIL_EXISTS',
  message: 'There is an account with this e-mail address already.',
};
const mobileExists = { status: 'MOBILE_EXISTS', message: 'There is an account with this number already.' };

const isTaken = (owner: Person | undefined, user: Person) => owner !== undefined && owner !== user;

/**
 * The owner of the number or address to which the password was sent. Without an owner, a new account is made.
 */
function signIn({ oneTimePasswords, people }: World, typed: TypedPassword) {
  const recipient = oneTimePasswords.check(typed);
  if (!recipient) return undefined;
  const { name = '', email = '', countryPhoneCode = '', mobileNumber = '' } = recipient;
  return (
    people.byEmail(email) ??
    people.byPhone(countryPhoneCode, mobileNumber) ??
    people.addUser({ name, email, countryPhoneCode, mobileNumber })
  );
}

export function sessionRoutes({ api }: RouteTable) {
  api.post('authentication/guestsession', ({ user, world }) =>
    success({ authToken: user.token || world.people.addGuest().token }),
  );

  api.post(
    'user/otplogin',
    ({ world }, { countryPhoneCode, mobileNumber, name }: Phone & { name?: string }) => {
      const known = world.people.byPhone(countryPhoneCode, mobileNumber);
      return success({
        id: world.oneTimePasswords.send({ countryPhoneCode, mobileNumber, name }),
        countryPhoneCode,
        mobileNumber,
        name: known?.name || name || null,
        preferredLanguage: known?.preferredLanguage ?? null,
      });
    },
  );

  api.post(
    'user/verifyotplogin',
    ({ user: caller, world }, typed: TypedPassword & { preferredLanguage?: Language }) => {
      const user = signIn(world, typed);
      if (!user) return wrongPassword;
      world.savedItineraries.takeOver(caller, user);
      if (typed.preferredLanguage) user.preferredLanguage = typed.preferredLanguage;
      return { status: 'VERIFIED', data: { authToken: user.token } };
    },
  );

  api.get(
    'authentication/user',
    ({ query: { email = '', countryPhoneCode = '', mobileNumber = '' }, world }) => {
      const known = world.people.byEmail(email) ?? world.people.byPhone(countryPhoneCode, mobileNumber);
      const asked = email ? { email } : { countryPhoneCode, mobileNumber };
      return { status: known ? 'SUCCESS' : 'USER_UNAVAILABLE', data: asked };
    },
  );

  api.post('authentication/otp', ({ world }, { email }: { email: string }) =>
    success({ otpDetailsId: world.oneTimePasswords.send({ email }) }),
  );

  api.post(
    'user/homePage/signup',
    ({ world: { people } }, account: Partial<Phone> & { userName: string; email?: string }) => {
      const { userName: name, email = '', countryPhoneCode = '', mobileNumber = '' } = account;
      if (people.byEmail(email)) return emailExists;
      if (people.byPhone(countryPhoneCode, mobileNumber)) return mobileExists;
      people.addUser({ name, email, countryPhoneCode, mobileNumber });
      return success();
    },
  );

  api.get('misc/preferredlanguages', () => success(languages));

  api.post('itinerary/requestcallbackuser', ({ user, world }, typed: TypedPassword & { name: string }) => {
    if (!user.isGuest) return success();
    const verified = signIn(world, typed);
    if (!verified) return wrongPassword;
    world.savedItineraries.takeOver(user, verified);
    return success({ authToken: verified.token });
  });

  api.post('user/update/otpRequest', ({ user, world }, { newEmail }: { newEmail: string }) => {
    if (isTaken(world.people.byEmail(newEmail), user)) return emailExists;
    return success({
      id: world.oneTimePasswords.send({ email: newEmail }),
      status: 'SENT',
      statusMessage: `We have sent a code to ${newEmail}.`,
    });
  });

  api.post('user/update/verifyotp', ({ user, world }, typed: TypedPassword) => {
    const email = world.oneTimePasswords.check(typed)?.email;
    if (!email) return wrongPassword;
    if (isTaken(world.people.byEmail(email), user)) return emailExists;
    user.email = email;
    return { ...success(), message: 'Your e-mail address is verified.' };
  });
}
