/*
 * Checks that begun payments are saved, restored and forgotten at the right moments, and what
 * `hasUnlistedPayment` answers before and after a payment is undone.
 */
import { resetStore } from '#/stores/machinery/defineStore';
import { whenSaved } from '#/stores/machinery/save';
import { storedItems } from '#tests/device/keyValueStore';

import { hasUnlistedPayment, paymentMemory } from './paymentMemory';

const itineraryId = 'meera-saved-paris';

test('a restart in the middle of a payment does not forget it, and a logout does', async () => {
  const order = { itineraryId, paymentOptionType: 'FULL', paidBefore: 0 };
  paymentMemory.noteBegun(itineraryId, { order, reference: order });
  await whenSaved();
  const saved = storedItems.get('payments') ?? '';

  // Isolated modules play the restart: the store and the fake storage are fresh copies that know
  // nothing. The saved text must therefore be put into the new storage before `hydrate` reads it.
  await jest.isolateModulesAsync(async () => {
    const phone = await import('#tests/device/keyValueStore');
    phone.storedItems.set('payments', saved);
    const restarted = await import('./paymentMemory');
    const { hydrate } = await import('#/stores/machinery/hydrate');
    await hydrate(restarted.paymentMemory);
    expect(restarted.paymentMemory.begun[itineraryId]).toMatchObject({ order });
  });

  resetStore(paymentMemory);
  await whenSaved();
  expect(storedItems.get('payments')).not.toContain(itineraryId);
});

test.each([
  ['the first payment', 0, false],
  ['a later instalment', 1, true],
])(
  'when %s is undone, its list decides, and a page that lists none knows what stands',
  (_, paidBefore, stands) => {
    const order = { itineraryId, paymentOptionType: 'FULL', paidBefore };
    paymentMemory.noteBegun(itineraryId, { order, reference: order });
    paymentMemory.noteEnd(itineraryId, true);
    // The list still has as many payments as before this one, for instance 1 <= 1, so the new
    // payment counts as unlisted.
    expect([hasUnlistedPayment(itineraryId, paidBefore), hasUnlistedPayment(itineraryId)]).toEqual([
      true,
      true,
    ]);

    // Undoing clears the unlisted payment, so the check with a count turns false. The check
    // without one stays true only if `paidBefore` was above 0.
    paymentMemory.noteUndone(itineraryId);
    expect([hasUnlistedPayment(itineraryId, paidBefore), hasUnlistedPayment(itineraryId)]).toEqual([
      false,
      stands,
    ]);
  },
);
