// For every route: from where it is opened, what it then shows of the sandbox's data, and how it is opened.
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';

import type { RouteKey, RouteParams } from '#/foundation/navigation/RouteParams';
import { buildSettings } from '#/platform/buildSettings';
import { rootStore } from '#/stores/rootStore';
import { staffPicks } from '#sandbox/world/explore/staffPicks';

import { press } from './controls';
import { openItinerary, savedItinerary } from './openItinerary';
import { goTo, openRoute } from './openRoute';
import { makeItEvening, sandbox } from './sandboxFetch';
import { choosePeriod } from './staySteps';

/**
 * A string stands for a whole text, while a pattern fixes only the part that matters. /^Pay INR/
 * leaves the amount open, and /^Sydney$/ refuses any longer text.
 */
type Words = string | RegExp;

/**
 * The parameters come from a function, so that values such as itineraries.flights[0] are read when
 * it is called and not while this module loads, when the stores hold no trip yet. An empty list
 * and a missing third entry differ: Splash has [], since its start is the route itself, while
 * Starter leaves the entry out and has nothing to pass. Params ties what the function returns to
 * the route's own parameters.
 */
export type RouteCase<Params = object | undefined> = [
  from: () => Promise<unknown>,
  shows: Words,
  /** The parameters to navigate with, or what to press instead: nothing, if the route is already there. */
  by?: (() => Params) | Words[],
];

/**
 * Only the store objects are picked out at load. Their contents must be read inside a function,
 * after a case has opened its trip or journal.
 */
const { feedbackPrompt, itineraries, journalStore } = rootStore;
/**
 * Fills the callbacks that some routes take as parameters, such as applyCoupon and cta. The cases
 * only look at what is shown, so no callback has to do anything.
 */
const nothing = async () => {};

/**
 * No user is named here, in contrast to meera below. Cases that start here must not count on a
 * person's own data.
 */
const guest = () => openRoute('Splash');
/**
 * The questions about how someone likes to travel start from the welcome page instead of Splash.
 */
const welcomed = () => openRoute('TravelProfileWelcome');
const meera = () => openRoute('Splash', { as: 'meera' });
/**
 * Returns a function and opens nothing itself, so the constants below can be made at load while
 * each case still gets a fresh start. The trip has to be one of meera's; kabir's has a start of
 * its own.
 */
const trip = (id: string) => () => openRoute('Splash', { as: 'meera', trip: id });
const europe = trip('meera-europe');
/**
 * Serves the cases about the refund and the bank details. EditBankDetailsScreen names the same
 * trip itself, because it must begin on BankDetailsScreen to find the Edit button.
 */
const cancelledTrip = trip('meera-paris');
const kabirsTrip = () => openRoute('Splash', { as: 'kabir', trip: 'kabir-alps' });
/**
 * Passes on what openItinerary resolves to, since hotelDetail takes the id of the opened itinerary
 * from it.
 */
const itinerary = () => openItinerary();

/**
 * This itinerary is meera's, as the lookup in savedParis shows, so a case that passes the id
 * should also start as meera.
 */
const itineraryId = 'meera-saved-paris';
/**
 * Reads the itinerary straight from the sandbox's world rather than from the app's stores.
 * ApplyCoupons needs its cost, but starts on Splash, where no itinerary has been opened.
 */
const savedParis = () => {
  const { savedItineraries, people } = sandbox.world;
  return savedItineraries.detailsOf(savedItineraries.one(people.meera, itineraryId));
};
/**
 * LivePriceSceen needs nothing more than this start, and ItineraryPaymentDetails is one press
 * further on.
 */
const booking = () => openRoute('ItineraryBookingScreen', { as: 'meera', params: { itineraryId } });

/**
 * The gateway and the polls are set before the booking opens, so that they hold for the whole
 * flow. Infinity is a number of polls that no amount of asking uses up, so a case need not hurry
 * to see the payment under way. The buttons must be pressed in this order, as each belongs to a
 * later step. With PAGE that is enough to reach PaymentScreen; with RAZORPAY_V2 the case itself
 * still presses /^Pay INR/.
 */
const paying = (gateway: 'RAZORPAY_V2' | 'PAGE') => async () => {
  sandbox.world.settings.paymentGateway = gateway;
  sandbox.world.transactions.setWaitingPolls(Infinity);
  await booking();
  await press('Proceed to book', '100% payment', 'Proceed to payment');
};

/**
 * The package is opened by its slug and has no price for kabir yet. Pressing for one brings up the
 * wizard at the departure date, which is why the cases that start here have an empty list to
 * press.
 */
async function uncostedPackage() {
  await openRoute('Itinerary', { as: 'kabir', params: { slug: 'paris-for-two' } });
  await press('View latest price');
}
/**
 * Opens the wizard directly at a later step, on top of an open itinerary, so the case needn't
 * answer the steps before it. The itinerary has to come first, because only the name of the step
 * is passed to GCM.
 */
const wizardAt = (initialScreen: 'CitySelection' | 'PaxConfig') => async () => {
  await itinerary();
  await goTo('GCM', { initialScreen });
};

/**
 * Opens a saved stay by its id. The StayHotelDetail case opens the same screen by slug and costing
 * instead, so both ways in are covered.
 */
const stay = () => openRoute('StayHotelDetail', { as: 'meera', params: { itineraryId: 'meera-saved-stay' } });
/**
 * Likewise the saved counterpart of the MaldivesDetailScreen case, which uses a slug. Changing the
 * room or the transfers starts from here.
 */
const resort = () =>
  openRoute('MaldivesDetailScreen', { as: 'meera', params: { itineraryId: 'meera-saved-island' } });

/**
 * Ends with the period chosen but Next not yet pressed, since that press is what the StayHotelList
 * case tests.
 */
async function stayList() {
  await openRoute('StaySearch', {
    as: 'meera',
    params: { cityId: 40 },
    // The route gets no more of the city than its id, 40, so the store is asked for the list of
    // cities as well.
    before: () => rootStore.citiesStore.getCityList(),
  });
  // The period must be chosen before Next can lead on to the hotels.
  await choosePeriod(10, 13);
}

/**
 * The number of costing polls is set to 0 before the deal opens, as a later change could miss the
 * first request for a price. StayHotelReviewBooking goes on from here with the button that pays
 * 30%.
 */
async function deal() {
  sandbox.world.savedItineraries.setCostingPolls(0);
  await openRoute('DealDetail', { as: 'lina', params: { link: 'weekend-at-cavelossim-bay' } });
}

/**
 * Waiting for the checklist's button makes sure that the visa's own page is there, because the
 * cases that follow press Document Checklist or Help at once.
 */
async function visa() {
  await openRoute('VisaSelector', { as: 'meera', trip: 'meera-alps' });
  await press('Visa for Switzerland');
  await screen.findByText('Document Checklist');
}

/**
 * The clock is moved first, so that the feedback is fetched when the day can already be asked
 * about. The overlays are needed because the prompt lies over whatever screen is open, here About.
 * Its data must have arrived before trackScreen reports TripFeedHome, a screen that isn't really
 * open. Inside act, React has handled the stores' changes before the case looks for Yay!.
 */
async function feedbackFooter() {
  makeItEvening();
  await openRoute('About', { as: 'meera', trip: 'meera-europe', withOverlays: true });
  await act(async () => {
    await feedbackPrompt.fetchFeedBackData();
    feedbackPrompt.trackScreen('TripFeedHome');
  });
}

/**
 * Once the button for a new story is there, the journal's home has been drawn, and a case can go
 * on to a page that needs the journal.
 */
async function journal() {
  await openRoute('JournalHome', { as: 'meera', trip: 'meera-europe' });
  await screen.findByText('Add new story');
}
/**
 * To be called only after the journal has loaded. With no page or no story the ids are undefined
 * instead of an error here, and the case would fail later, when its text isn't found.
 */
const firstStory = () => {
  const [page] = journalStore.pages;
  return { activePage: page?.pageId, activeStory: page?.stories?.[0]?.storyId };
};

/**
 * The date is counted from the device's day at load, so it never lies in the past. dayjs keeps to
 * the end of a shorter month: 31 January gives 28 February, or 29 in a leap year.
 */
const twoNights = {
  departureDate: dayjs().add(1, 'month').format('YYYY-MM-DD'),
  nights: 2,
  hotelGuestRoomConfigurations: [{ adultCount: 2, childAges: [] }],
};
/**
 * Matches the start of the month's name only, so a year or the rest of the name may follow. Loaded
 * in December, it is /^Jan/, which finds both Jan and January.
 */
const nextMonth = new RegExp(`^${dayjs().add(1, 'month').format('MMM')}`);
const planner = () => openRoute('Pdg');
/**
 * Makes a start for one region, given by its code and its name. It waits until next month is on
 * the screen, because PdgDepartureDate and PdgCity press that month first.
 */
const plannerFor = (region: string, regionName: string) => async () => {
  await openRoute('Pdg', { params: { region, regionName } });
  await screen.findByText(nextMonth);
};
/**
 * Each later step needs a region. PdgCity answers everything in between with six presses: the
 * month, Next month, the day, the departure city, the duration and the travellers. The day is
 * /^20$/, so that no longer text with a 20 in it is pressed.
 */
const plannerForEurope = plannerFor('eur', 'Europe');

/**
 * Spread into the parameters of several games, so that they all belong to one tournament. The
 * leaderboard takes it just as it is.
 */
const tournament = { tournamentId: 'australia-tour' };
/**
 * Stops at the first step, the choice of a month. The cases for the duration and the cities press
 * their way on from there, with /^Nov$/ and then 6-8 days.
 */
const gameWizard = () =>
  openRoute('ItineraryGamePdg', {
    as: 'meera',
    params: { ...tournament, gameId: 'australia_tour_itinerary_2', theme: 'adventure', scoreConstant: 3 },
  });
/**
 * The id of the city that game() picks by its name. Both listings below need it to be a city of
 * the itinerary just built.
 */
const SYDNEY = 61;
/**
 * Answers the whole wizard: month, duration, two cities and then the button that builds the
 * itinerary. The anchored patterns keep a longer text that merely begins with Nov or Sydney from
 * being pressed.
 */
async function game() {
  await gameWizard();
  await press(/^Nov$/, '6-8 days', /^Sydney$/, /^Cairns$/, 'Done! Build Itinerary');
  // The page renders its later rows once it knows its size.
  const page = await screen.findByTestId('itinerary page');
  // Nothing is measured in a test, so the page is told its size by hand: a window of 400 by 800.
  fireEvent(page, 'layout', { nativeEvent: { layout: { width: 400, height: 800 } } });
  // React Native hands this callback the width and the height as two numbers and not as an event,
  // hence the different form. The content is as high as the window above, 800.
  fireEvent(page, 'contentSizeChange', 400, 800);
}
/**
 * The itinerary has to be built first, since the listing is given only a city and no hotel. The
 * detail and the room list are reached from here by pressing Harbour House Sydney.
 */
async function gameHotels() {
  await game();
  await goTo('ItineraryGameHotelListing', { cityId: SYDNEY });
}
/**
 * Needs the built itinerary too, and names the slot whose activities are listed along with its
 * city.
 */
async function gameActivities() {
  await game();
  await goTo('ItineraryGameActivityListing', { cityId: SYDNEY, activitySlotKey: '2_Morning' });
}

/**
 * The sale is opened in the sandbox before the screen asks about it. The wait lets the campaign
 * arrive, so that the form and the later pages can rely on it. The DealCampaign case itself starts
 * without this setting.
 */
async function sale() {
  sandbox.world.settings.dealSale = 'OPEN';
  await openRoute('DealCampaign', { as: 'meera' });
  await screen.findByText('Join the Waitlist');
}

/**
 * The exclamation marks check nothing when the test runs. Without hotelCostings this throws, but
 * without hotel_10_1 it hands on undefined. HotelMap calls it with only Splash open, so it must
 * not come to depend on an itinerary on the screen.
 */
const parisHotel = () => savedItinerary().hotelCostings!.costingById.hotel_10_1!;
/**
 * Already has the shape of the parameters, so FlightDetail and ItineraryFlightListing can both use
 * it as their third entry.
 */
const flight = () => ({ flightData: savedItinerary().flightCostings!.costingById.flight_1! });
/**
 * The hotel comes from the saved itinerary and the id from the one that was opened, so the two
 * must describe the same trip. HotelListing continues from here with Change Hotel.
 */
async function hotelDetail() {
  const { itinerary: opened } = await itinerary();
  await goTo('HotelDetail', {
    hotelData: parisHotel(),
    itineraryId: opened.itineraryId,
    displayCurrency: 'INR',
  });
}

/**
 * The mapped type asks for a case for each route but ModalStack, so a route added to RouteKey
 * doesn't compile until it has one here, and wrong parameters don't either. Keys must match
 * RouteKey to the letter, even the space at the start of ' RequestCallbackOtp'. Keys with a
 * prefix, such as 'resort/MaldivesDetailScreen', are routes of their own. To read a case, take
 * HotelListing: hotelDetail opens a hotel, Change Hotel is pressed, and then '4 hotels' should be
 * shown.
 */
export const routeCases: { [Key in Exclude<RouteKey, 'ModalStack'>]: RouteCase<RouteParams[Key]> } = {
  // The start, the account and the menu
  Splash: [guest, 'Quilmora', []],
  Starter: [guest, 'Plan a holiday'],
  PreTripIntro: [guest, 'Your Trip. Your Way.'],
  TravelProfileWelcome: [guest, 'Sure, let’s do this'],
  TravelCountryPicker: [welcomed, 'Maldives'],
  TravelMaritalStatus: [welcomed, 'SOLO'],
  TripIntensity: [welcomed, 'Moderate'],
  BudgetPreferences: [welcomed, 'Mid-range'],
  ForceNotification: [meera, /Notifications is turned OFF/],
  AppLogin: [guest, /^Create an account/],
  StoryScreen: [
    () => openRoute('Splash', { as: 'meera', before: () => rootStore.storiesStore.getStories() }),
    'Next story',
    () => ({ batchId: 'reward-quiz' }),
  ],
  UltimateMenu: [meera, 'Meera Nair'],
  TravellerProfile: [meera, 'meera@example.com'],
  EditTravellerProfile: [meera, '07 Apr 1990'],
  About: [guest, 'Careers at Quilmora'],
  LoyaltyCoin: [meera, 'Gold member'],
  StoryBook: [guest, 'ChatOfflineBanner'],

  // Exploring
  PreTripHomeTabs: [meera, 'Pick your destination'],
  ExploreTab: [guest, 'Pick your destination'],
  SavedItineraries: [meera, 'Paris for two'],
  NotificationTab: [meera, 'Pack for the snow'],
  NotificationDetails: [meera, 'Paris for two', () => ({ itineraryId })],
  WishListCollection: [meera, 'Where celebrities unwind'],
  WishList: [meera, 'A week in Rome', () => staffPicks(sandbox.world.clock)],
  NewPage: [guest, 'Island days at Coral Veli', () => ({ newPageName: 'island_escapes' })],
  Promo: [
    guest,
    'The monsoon sale',
    () => ({ promoData: `${buildSettings.sandboxOrigin}promotions/monsoon.json` }),
  ],
  SearchTab: [guest, 'Coral Veli, Maldives'],
  SearchListingPage: [guest, 'A short holiday in Paris', () => ({ searchString: 'holiday' })],
  ListingPage: [guest, 'A week in Rome', () => ({ slug: 'italy-packages' })],
  PackagesListing: [guest, 'Honeymoon'],
  PretripVideoFeedsScreen: [guest, 'Close to home', () => ({ queryValue: 'pre_trip_videos' })],
  RequestCallback: [meera, 'Request call back'],
  ' RequestCallbackOtp': [
    guest,
    /^Hey Ravi!/,
    () => ({
      countryPhoneCode: '+91',
      mobileNumber: '9876543210',
      name: 'Ravi',
      email: 'ravi@example.com',
      canSendWhatsAppMessages: true,
      preferredTime: 1,
      pageUrl: '',
      leadSource: { deviceType: 'Android OS', previous_screen: '', current_screen: '' },
    }),
  ],

  // The trip planner
  Pdg: [guest, 'Where are you travelling?'],
  PdgSearch: [planner, 'Thailand', []],
  PdgMonth: [plannerForEurope, 'PEAK SEASON', []],
  PdgDepartureDate: [plannerForEurope, 'When is your departure date?', [nextMonth]],
  PdgDepartureCity: [plannerForEurope, 'New Delhi, DEL'],
  PdgDuration: [plannerForEurope, '6-9 days'],
  PdgPax: [plannerForEurope, 'Couple'],
  PdgCity: [
    plannerForEurope,
    'Rome',
    [nextMonth, 'Next month', /^20$/, 'New Delhi, DEL', '6-9 days', 'Couple'],
  ],
  PdgDubaiActivities: [plannerFor('dxb', 'Dubai'), /^Desert safari/],

  // An itinerary and its changes
  Itinerary: [guest, 'Day 1 - Paris', () => ({ slug: 'paris-for-two' })],
  'itinerary/Itinerary': [itinerary, 'Paris to Rome', []],
  'wizard/GCM': [uncostedPackage, 'Select departure date', []],
  DatePicker: [uncostedPackage, 'Select departure date', []],
  CitySelection: [wizardAt('CitySelection'), 'Chennai, IN', []],
  PaxConfig: [wizardAt('PaxConfig'), 'Choose travellers', []],
  GCM: [meera, 'Enter trip details'],
  GCMCityPicker: [meera, 'Chennai, IN (MAA)'],
  GCMNationalityPicker: [meera, 'Albania (AL)'],
  GCMRoomConfig: [meera, '2 Adults', () => ({ roomConfig: [{ adultCount: 2, childAges: [] }] })],
  EditRoute: [itinerary, 'Arrival at CDG', [/^Paris, Lucerne, Rome/]],
  HotelDetail: [hotelDetail, 'Maison Rivoli', []],
  HotelListing: [hotelDetail, '4 hotels', ['Change Hotel']],
  HotelMap: [guest, 'Maison Rivoli', () => ({ hotelData: [parisHotel()] })],
  ItineraryActivityListing: [itinerary, 'A day in Versailles', () => ({ slotKey: '10_1_3_slot2' })],
  ActivityDetail: [
    itinerary,
    'Ticket without queuing',
    () => ({ activityData: savedItinerary().activityById![10001]!, activitySlotKey: '10_1_2_slot1' }),
  ],
  FlightDetail: [itinerary, 'Gulf Crescent - GC505', flight],
  ItineraryFlightListing: [itinerary, '6 flights', flight],
  ItineraryTrainListing: [itinerary, '4 trains', () => ({ configKey: 'train_11_2' })],
  ItineraryTrainDetail: [
    itinerary,
    'Paris to Lucerne',
    () => ({ configKey: 'train_11_2', trainInfo: savedItinerary().trainCostings!.costingById.train_11_2! }),
  ],
  InsuranceListing: [
    itinerary,
    'Gold travel insurance',
    () => ({ itineraryId: 'kabir-saved-europe', configKey: 'insurance_1', cta: nothing }),
  ],
  ItineraryRequestChange: [meera, 'Send on WhatsApp', () => ({ itineraryId })],
  SharedItinerary: [meera, 'View itinerary', () => ({ itineraryId })],

  // Booking and paying
  BeforeYouBookInfo: [itinerary, /^Passports must be valid/, ['Proceed to book']],
  PassengerDetails: [meera, 'Saved contacts', () => ({ itineraryId, hotelRoomConfig: [{ adultCount: 2 }] })],
  ItineraryBookingScreen: [meera, 'FINAL PRICE', () => ({ itineraryId })],
  LivePriceSceen: [booking, 'Price remains unchanged', []],
  ItineraryPaymentDetails: [booking, '50% payment', ['Proceed to book']],
  ApplyCoupons: [
    meera,
    'HOLIDAY5000',
    () => ({
      applyCoupon: nothing,
      applyCredit: nothing,
      itineraryId,
      coinUsed: 500,
      domestic: false,
      cost: savedParis().itinerary.totalCost ?? 0,
    }),
  ],
  OfferCoupon: [meera, 'HOLIDAY5000'],
  PaymentScreen: [paying('PAGE'), 'Payment page', []],
  PaymentProcessing: [paying('RAZORPAY_V2'), /^Please wait as we connect/, [/^Pay INR/]],
  PaymentSuccess: [meera, 'Booking is successful!', () => ({ itineraryId: 'meera-bangkok' })],
  PaymentFailure: [meera, 'Booking was unsuccessful!'],
  PaymentHome: [
    () =>
      openRoute('Splash', {
        as: 'meera',
        // Fetches the upcoming itineraries into the store, as the case itself passes no parameters
        // from which PaymentHome could tell what is due.
        before: () => rootStore.yourBookingsStore.getUpcomingItineraries(),
      }),
    /Total Payment due/,
  ],
  PaymentSummary: [meera, 'Third Installment', () => ({ itineraryId: 'meera-bangkok' })],
  BankDetailsScreen: [cancelledTrip, 'Edit'],
  EditBankDetailsScreen: [
    () => openRoute('BankDetailsScreen', { as: 'meera', trip: 'meera-paris' }),
    'Account Type: Savings',
    ['Edit'],
  ],
  RescheduleStatus: [cancelledTrip, 'Refund on its way'],
  RescheduleRequest: [europe, 'Submit'],

  // Stays, resorts and deals
  StaySearch: [meera, 'Select stay period', () => ({ cityId: 40 })],
  StayHotelList: [stayList, 'Cavelossim Bay Resort', ['Next']],
  StayHotelDetail: [guest, 'Seawall Inn', () => ({ slug: 'seawall-inn', costingConfig: twoNights })],
  OTAHotel: [stay, 'Marina Pearl', []],
  StayHotelRoomList: [resort, 'Select option 1', [/^Change room/]],
  'stay/StayHotelReviewBooking': [stay, 'Room 1 - Classic Room', ['Proceed to book']],
  MaldivesDetailScreen: [guest, 'Coral Veli Island', () => ({ slug: 'coral-veli' })],
  'resort/MaldivesDetailScreen': [resort, 'Water Villa', []],
  MaldivesTransferChange: [resort, 'Transfer Combo #2', ['Change Transfers']],
  DealDetail: [guest, 'Weekend at Cavelossim Bay', () => ({ link: 'weekend-at-cavelossim-bay' })],
  StayHotelReviewBooking: [deal, 'Room 1 - Classic Room', ['Pay only 30% to book']],

  // A booked trip
  YourBookings: [meera, 'Paris to Rome'],
  BookedItineraryTabs: [europe, 'Coming up'],
  TripFeedHome: [europe, 'Coming up'],
  Bookings: [europe, 'PAR'],
  Support: [europe, 'Live chat'],
  Tools: [europe, 'Lucerne'],
  PostBookingIntro: [
    () => openRoute('YourBookings', { as: 'meera' }),
    'Bags out, it’s time!',
    ['Bangkok and Krabi'],
  ],
  AgentInfo: [() => openRoute('YourBookings', { as: 'meera' }), 'Customer Experience Team', [/ALPS/]],
  ItineraryPhase: [europe, 'Phase3 - On Vacation'],
  BookedItinerary: [europe, 'Paris', () => ({})],
  FlightVoucher: [europe, 'Mumbai → Paris', () => ({ flight: itineraries.flights[0] })],
  HotelVoucher: [europe, 'Maison Rivoli', () => ({ hotel: itineraries.hotels[0] })],
  TransferVoucher: [europe, 'Airport To Maison Rivoli', () => ({ transfer: itineraries.transfers[0] })],
  ActivityVoucher: [europe, 'Evening Cruise On The Seine', () => ({ activity: itineraries.activities[0] })],
  RentalCarVoucher: [europe, 'Luzern Bahnhof To Roma Termini', () => ({ rentalCar: itineraries.rentals[0] })],
  PDFViewerScreen: [europe, 'Download', () => ({ pdfUri: itineraries.hotels[0]?.voucher?.voucherUrl })],
  VideoFeeds: [europe, 'A first look at Paris.', () => ({ itineraryId: 'meera-europe' })],

  // Documents and visas
  CheckList: [kabirsTrip, '2 of 11 completed'],
  CheckListDetails: [
    () => openRoute('CheckList', { as: 'kabir', trip: 'kabir-alps' }),
    'Mr. Kabir Shah',
    ['Upload'],
  ],
  CheckListFlightDetails: [
    kabirsTrip,
    'Flight number',
    () => ({ labels: ['Flight number', 'Arrival time'] }),
  ],
  FileUpload: [kabirsTrip, 'Upload your files here'],
  PassportDetails: [europe, 'Ms Meera Nair'],
  Visa: [trip('meera-bangkok'), /^Your visa waits for you/],
  VisaSelector: [trip('meera-alps'), 'Visa for Switzerland'],
  VisaChecklist: [trip('meera-alps'), 'Salaried'],
  VisaStatus: [visa, /^Switzerland - /, []],
  VisaHelp: [visa, /\?$/, ['Help']],
  VisaDocsChecklist: [visa, 'Salaried', ['Document Checklist']],
  VisaDocumentActionSheet: [visa, /^No staples/, ['Document Checklist', 'Must-knows about your papers']],

  // Tools
  CurrencyConverter: [europe, '5 EUR'],
  PhraseBook: [europe, 'Good morning'],
  PackingChecklist: [europe, 'Passport'],
  EmergencyContacts: [europe, '+33'],
  Weather: [europe, /^Feels like/],
  Forex: [europe, 'Bang for your Buck!'],
  Places: [europe, 'Museums', () => ({ city: 10 })],
  NearBy: [
    europe,
    'Grand Soleil Cafe',
    () => ({ title: 'Cafes', city: itineraries.getCityById(10), searchQuery: 'Cafes in Paris' }),
  ],

  // Support and feedback
  SupportCenter: [europe, 'Ticket no: 4101'],
  FAQ: [
    () => openRoute('SupportCenter', { as: 'meera', trip: 'meera-europe' }),
    'Must I print them?',
    ['Voucher Related'],
  ],
  ContactUs: [europe, 'SUBJECT'],
  YourTickets: [europe, 'Itinerary Modifications'],
  TicketsConversation: [
    () => openRoute('YourTickets', { as: 'meera', trip: 'meera-europe' }),
    'This query is open now',
    ['Itinerary Modifications'],
  ],
  PelmarChat: [europe, /^Hi Meera Nair/, () => ({ type: 'Other', itineraryId: 'meera-europe' })],
  PreTripChat: [meera, 'Hey, Meera Nair'],
  NotificationFaq: [guest, 'Planning a trip'],
  NotificationsAnswer: [() => openRoute('NotificationFaq'), 'May I change everything?', ['Planning a trip']],
  AgentFeedback: [europe, 'Farah Khan'],
  FeedbackSuccessState: [
    europe,
    'Go to Homescreen',
    () => ({ selectedItineraryId: 'meera-europe', goodRating: true }),
  ],
  OnTripDailyFeedBack: [
    () => {
      // Has to come before the feed opens, which would otherwise load with the sandbox's earlier
      // time. It sets the clock to 19 hours after day(), when the traveller is asked how the day
      // was.
      makeItEvening();
      return openRoute('TripFeedHome', { as: 'meera', trip: 'meera-europe' });
    },
    'Tasting walk through Montmartre',
    ['Good'],
  ],
  FeedbackPrompt: [feedbackFooter, 'What did you like most?', ['Yay!']],
  TestimonialTermsAndCondition: [europe, 'Upload video'],
  TestimonialUploadPreview: [
    europe,
    'Upload',
    () => ({ file: { uri: 'file:///holiday.mp4', name: 'holiday.mp4', type: 'video/mp4', size: 2_000_000 } }),
  ],
  TestimonialUploadSuccess: [europe, '100 QLM Coins'],

  // The journal
  JournalHome: [europe, 'Paris to Rome, one coffee at a time'],
  JournalStart: [journal, 'Update', () => ({ isEditing: true })],
  JournalSetup: [journal, 'Evening cruise on the Seine'],
  JournalDaySelector: [journal, 'The tower said good evening', firstStory],
  JournalImagePicker: [journal, 'Delete image 2', firstStory],
  JournalTextEditor: [journal, 'Image 2', firstStory],
  JournalPublish: [journal, 'Paris to Rome, one coffee at a time'],
  JournalShare: [journal, 'Copy to Clipboard'],

  // Games and campaigns
  Game: [meera, 'Wheel of winds', () => ({ gameId: 'wheel-of-winds' })],
  Leaderboard: [meera, 'Sunita Bose'],
  DiwaliCampaign: [meera, /^Play Game/, () => ({ gameId: 'coin-hunt' })],
  DiwaliCampaignLeaderboard: [meera, 'Sunita Bose', () => ({ gameId: 'coin-hunt' })],
  TermsAndCondition: [meera, 'Play game', () => ({ gameId: 'coin-hunt' })],
  DealCampaign: [meera, 'Join the Waitlist'],
  DealCampaignLanding: [sale, 'Join the Waitlist', []],
  DealCampaignForm: [sale, /^Give in your details/],
  DealCampaignWaiting: [sale, 'Notify Me'],
  DealCampaignStatic: [sale, /^We’ll remind you/],
  QuizGame: [meera, 'Travel quiz', () => ({ ...tournament, gameId: 'australia_tour_quiz_2' })],
  ItineraryGamePdg: [gameWizard, 'Australia', []],
  ItineraryGamePdgMonth: [gameWizard, 'PEAK SEASON', []],
  ItineraryGamePdgDuration: [gameWizard, 'OUR PICK', [/^Nov$/]],
  ItineraryGamePdgCity: [gameWizard, 'Sydney', [/^Nov$/, '6-8 days']],
  ItineraryGame: [game, 'Day 1 - Sydney', []],
  ItineraryGameEditRoute: [game, 'Cairns'],
  ItineraryGameHotelListing: [gameHotels, '4 hotels', []],
  ItineraryGameHotelDetail: [gameHotels, 'The Rocks, Sydney', ['Harbour House Sydney']],
  ItineraryGameRoomList: [gameHotels, 'Room type 2', ['Harbour House Sydney', '+2 options']],
  ItineraryGameActivityListing: [gameActivities, 'A day in the Blue Mountains', []],
  ItineraryGameActivityDetail: [gameActivities, 'Water and sunscreen', ['Learn to surf at Bondi']],
  ItineraryGameTransferListing: [game, 'Alba Wings - AW611', ['Add transfer, Sydney to Cairns', 'Flights']],
  ItineraryGameEndScreen: [
    meera,
    '0h 1m 35s',
    () => ({ ...tournament, score: 120, durationInMilliSec: 95_000 }),
  ],
  ItineraryGameLeaderboardScreen: [meera, 'Sunita Bose', () => tournament],
};
