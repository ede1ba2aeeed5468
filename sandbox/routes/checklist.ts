/*
 * Keeps the ticked tasks of a trip's checklist, and the pay pages of its instalments. The app's
 * routes find a trip through the user of the request, while the pages open in a browser and find
 * it by the itinerary ID in their address alone. Making a payment link only stores the page's
 * address on the trip. The page then shows the instalment, and its button posts to that same
 * address to pay.
 */
import { htmlPage, sendHtml } from '#sandbox/frame/htmlPage';
import { ORIGIN } from '#sandbox/frame/origin';
import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { toDayMonthYear } from '#sandbox/world/dates';

/**
 * A name under `onTripName` wins if the form has both fields, and a form with neither gives an
 * empty name.
 */
const taskOf = (form: FormData) => String(form.get('onTripName') ?? form.get('preTripName') ?? '');

export function checklistRoutes({ api, web }: RouteTable) {
  api.get('mobile/:itineraryId/checklist', ({ user, world, params: { itineraryId } }) =>
    success({ data: { data: world.trips.checklistOf(user, world.trips.one(user, itineraryId)) } }),
  );

  api.post('assets', ({ user, world }, form: FormData) => {
    const trip = world.trips.one(user, String(form.get('itineraryId')));
    trip.doneTasks = [...(trip.doneTasks ?? []), taskOf(form)];
    return success();
  });

  api.delete('assets', ({ user, world }, form: FormData) => {
    const trip = world.trips.one(user, String(form.get('itineraryId')));
    // Every equal entry goes, so a task that was ticked twice is unticked in one go. A trip
    // without a list stays without one.
    trip.doneTasks = trip.doneTasks?.filter((task) => task !== taskOf(form));
    return success();
  });

  api.get(
    'mobile/pelmar/payments-link/:itineraryId/:paymentId',
    ({ user, world, params: { itineraryId, paymentId }, query }) => {
      const trip = world.trips.one(user, itineraryId);
      const page = `${ORIGIN}/instalments/${itineraryId}/${paymentId}`;
      // The query holds text, so only the exact word 'true' makes this a `paymentUrl`. The spreads
      // below keep the other payments and the other kind of address: asking once with cc=true and
      // once without leaves both on the payment.
      const made = query.cc === 'true' ? { paymentUrl: page } : { paymentUrlNB: page };
      trip.paymentPages = {
        ...trip.paymentPages,
        [paymentId]: { ...trip.paymentPages?.[paymentId], ...made },
      };
      return success();
    },
  );

  web.get('instalments/:itineraryId/:paymentId', ({ world, params: { itineraryId, paymentId } }) => {
    const trip = world.trips.anybodys(itineraryId)?.trip;
    const instalment = trip && world.trips.instalmentsOf(trip).find((one) => one.paymentId === paymentId);
    if (!instalment) return sendHtml(htmlPage('There is no such payment'));
    const { amount, dueAt, paidAt } = instalment;
    const day = toDayMonthYear(paidAt || dueAt);
    // The en-IN grouping writes 125000 as ₹1,25,000. The form names no action, so the browser
    // posts it to the address of this page, which the route below answers.
    return sendHtml(
      htmlPage(
        `₹${amount.toLocaleString('en-IN')} to Quilmora`,
        `${trip.plan.title}: ${paidAt ? `paid on ${day}` : `due on ${day}`}.`,
        ...(paidAt
          ? []
          : [
              'This is a test bank. No money is taken.',
              '<form method="post"><button class="main">Pay now</button></form>',
            ]),
      ),
    );
  });

  web.post('instalments/:itineraryId/:paymentId', ({ world, params: { itineraryId, paymentId } }) => {
    const trip = world.trips.anybodys(itineraryId)?.trip;
    if (!trip) throw new Error('There is no such trip');
    const next = world.trips.instalmentsOf(trip).find(({ paidAt }) => !paidAt);
    // payInstalment isn't told which instalment is meant, so the ID must be that of the first
    // unpaid one in the list. A second press on an instalment that is already paid no longer
    // matches, and pays nothing more.
    if (next?.paymentId === paymentId) {
      world.trips.payInstalment(trip, { transactionId: world.ids.next('transaction'), mode: 'Payment link' });
    }
    return sendHtml(htmlPage('Thank you', 'Your payment has arrived. You can close this page.'));
  });
}
