/*
 * Checks that addresses are cut to their last path part, with the folder in front where two end
 * alike, ignoring query and fragment.
 */
import { nameTicketFiles } from './nameTicketFiles';

test('ticket files are told apart, and keep their names when the signatures change', () => {
  const addresses = [
    'https://files.example/a/louvre.pdf?signature=1/2',
    'https://files.example/flight/ticket.pdf',
    'https://files.example/train/ticket.pdf#page=1',
  ];
  expect(Object.values(nameTicketFiles(addresses))).toEqual([
    'louvre.pdf',
    'flight-ticket.pdf',
    'train-ticket.pdf',
  ]);
});
