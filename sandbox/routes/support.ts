import type { TicketMessage } from '#/features/support/requests';
import { Refusal, success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';
import { picture } from '#sandbox/world/picture';
import { taskTypes } from '#sandbox/world/support/backOffice';
import { faqDocuments } from '#sandbox/world/support/faq';
import { videoFeeds } from '#sandbox/world/support/videoFeeds';

const companions = {
  COUPLE: `${picture('travellers', 'couple')}?w=272&h=196`,
  FAMILY: `${picture('travellers', 'family')}?w=272&h=196`,
  FRIENDS: `${picture('travellers', 'friends')}?w=272&h=196`,
  SOLO: `${picture('travellers', 'solo')}?w=272&h=196`,
};

export function supportRoutes({ api }: RouteTable) {
  api.get('mobile/content', ({ query: { jsonFile = '' } }) => {
    if (jsonFile === 'maritalStatusData.json') return { bare: companions };
    const document = faqDocuments[jsonFile];
    if (!document) throw new Refusal('ERROR', `There is no "${jsonFile}"`);
    return success(document);
  });

  api.get('mobile/tickets/status', ({ user, world, query }) =>
    success(world.helpDesk.listFor(user, query.itineraryId)),
  );

  api.get('mobile/ticket/msgs/retrieve', ({ user, world, query }) =>
    success(world.helpDesk.read(user, query.ticketId)),
  );

  api.post(
    'mobile/ticket/msg',
    ({ user, world }, { itineraryId, msg, ticketId, ticketType, title }: TicketMessage) => {
      world.trips.one(user, itineraryId);
      world.helpDesk.write(user, itineraryId, msg, ticketId, title ?? ticketType ?? 'GENERAL');
      return success();
    },
  );

  api.get('mobile/pelmar/ticketing', ({ user, world, query }) =>
    success({ plove_tasks: world.backOffice.listFor(user, query.vacation_id) }),
  );

  api.get('mobile/pelmar/ticketing/subtypes', () => success({ task_sub_types: taskTypes }));

  api.put(
    'mobile/pelmar/ticketing',
    ({ user, world, query: { title = '', vacation_id = '', sub_type_id } }) => {
      world.trips.one(user, vacation_id);
      const id = world.backOffice.open(user, vacation_id, title, Number(sub_type_id));
      return success({ plove_task: { id } });
    },
  );

  api.post('mobile/pelmar/ticketing/:ticketId/reply', ({ user, world, params, query }) => {
    world.backOffice.reply(user, params.ticketId, query.reply ?? '');
    return success();
  });

  api.get('mobile/pelmar/ticketing/:ticketId/conversations', ({ user, world, params }) =>
    success({ conversation: world.backOffice.read(user, params.ticketId) }),
  );

  api.patch('mobile/pelmar/ticketing/:ticketId/close', ({ user, world, params }) => {
    world.backOffice.close(user, params.ticketId);
    return success();
  });

  api.get('mobile/:itineraryId/video-feeds', ({ user, world, params: { itineraryId } }) =>
    success(videoFeeds(world.trips.detailsOf(world.trips.one(user, itineraryId)))),
  );

  api.post(
    'mobile/:itineraryId/testimonial-videos',
    async ({ user, world, params: { itineraryId } }, form: FormData) => {
      const file = form.get('file');
      if (file === null || typeof file === 'string') throw new Refusal('ERROR', 'There was no video in it.');
      if (!itineraryId.endsWith('testing')) world.trips.one(user, itineraryId);
      await world.uploads.keep(user, 'testimonials', file);
      return success();
    },
  );
}
