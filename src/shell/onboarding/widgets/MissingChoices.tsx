import { useLoad } from '#/foundation/api/useLoad';
import { NotLoaded } from '#/ui/screen/NotLoaded';

/** Stands where a question has no choices yet, and runs the store's action that loads them. */
export function MissingChoices({ load }: { load: () => Promise<unknown> }) {
  const progress = useLoad(load, []);
  return <NotLoaded load={progress} />;
}
