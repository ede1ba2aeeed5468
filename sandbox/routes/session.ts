import { success } from '#sandbox/frame/reply';
import type { RouteTable } from '#sandbox/frame/routeTable';

export function sessionRoutes({ api }: RouteTable) {
  api.post('authentication/guestsession', ({ user, world }) => {
    const isStranger = !world.people.everybody.includes(user);
    return success({ authToken: isStranger ? world.people.addGuest().token : user.token });
  });
}
