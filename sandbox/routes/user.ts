import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { countries, domesticRegions } from '#sandbox/world/destinations';
import type { Person } from '#sandbox/world/people';

type Details = Pick<Person, 'name' | 'email' | 'cityOfDeparture' | 'dateOfBirth'>;

const questions = {
  maritalStatus: {
    values: ['COUPLE', 'FAMILY', 'FRIENDS', 'SOLO'],
    travellingWith: ['Infants', 'Children', 'Teenagers', 'Parents', 'Grandparents'],
  },
  tripIntensity: ['LAID_BACK', 'MODERATE', 'PACKED'],
  budgetRange: ['DEAL_HUNTER', 'VALUE_FOR_MONEY', 'FLEXIBLE'],
};

const displayDetails = (user: Person) => ({
  userId: user.isGuest ? undefined : user.userId,
  name: user.name,
  email: user.email,
  countryPhoneCode: user.countryPhoneCode,
  mobileNumber: user.mobileNumber,
  cityOfDeparture: user.cityOfDeparture,
  dateOfBirth: user.dateOfBirth || undefined,
  loggedIn: !user.isGuest,
  permissions: user.permissions,
});

export function userRoutes({ api }: RouteTable) {
  api.get('user/getUserDetails', ({ user }) => success(displayDetails(user)));

  api.patch(
    'user/userDetails',
    ({ user }, { name, email, cityOfDeparture, dateOfBirth }: Partial<Details>) => {
      Object.assign(user, given({ name, email, cityOfDeparture, dateOfBirth }));
      return success();
    },
  );

  api.post('mobile/userdetails', ({ user: { name, email, countryPhoneCode, mobileNumber } }) =>
    success({ name, email, ccode: countryPhoneCode, mob_num: mobileNumber }),
  );

  api.get('user/travellerprofile', ({ user }) => success(user.travellerProfile));

  api.patch('user/travellerprofile', ({ user }, changes: Partial<Person['travellerProfile']>) => {
    Object.assign(user.travellerProfile, changes);
    return success();
  });

  api.get('user/state', ({ user }) => success([{ state: user.welcomeState }]));

  api.put('user/state', ({ user }, change: Person['welcomeState']) => {
    Object.assign(user.welcomeState, change);
    return success();
  });

  api.get('userprofile/userprofileinfo', () => success(questions));

  api.get('userprofile', ({ user }) => success(user.travelProfile));

  api.patch('userprofile', ({ user }, profile: Person['travelProfile']) => {
    user.travelProfile = profile;
    return success();
  });

  api.get('data/domesticRegions', () => success(domesticRegions));

  api.get('data/country', () => success(countries));
}

const given = (changes: Partial<Details>) =>
  Object.fromEntries(Object.entries(changes).filter(([, value]) => value !== undefined));
