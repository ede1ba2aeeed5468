/*
 * Loads the cities that fit a place on the route and hands the pressed one to the caller. Until
 * there is a list, the modal shows a loader in its stead, or a way to retry after a failure.
 */
import { CityModal } from '#/features/shared/routeEditor/CityModal';
import { useLoad } from '#/foundation/api/useLoad';
import { Animation } from '#/ui/animations/Animation';
import { Box } from '#/ui/primitives/Box';
import { LoadFailed } from '#/ui/screen/LoadFailed';
import { CONSTANT_preLoaderAnimation } from '#/ui/tokens/animations';

import { fetchCityOptions, type CityOption, type CityQuestion } from './requests';

interface CityPickerProps {
  /** The picker is open while there is a question. */
  question: CityQuestion | undefined;
  onPick: (city: CityOption) => void;
  onClose: () => void;
}

export function CityPicker({ question, onPick, onClose }: CityPickerProps) {
  // Without a question the load resolves to undefined, so a closed picker sends no request.
  const { data, hasFailed, reload } = useLoad(async () => question && fetchCityOptions(question), [question]);

  const standIn = hasFailed ? (
    <LoadFailed onRetry={reload} />
  ) : (
    <Box role="progressbar" aria-label="Loading" alignItems="center" justifyContent="center" height={240}>
      <Animation source={CONSTANT_preLoaderAnimation} autoPlay loop style={{ width: 200, height: 200 }} />
    </Box>
  );

  return (
    <CityModal
      visible={question !== undefined}
      data={data ?? []}
      nameOf={({ cityName }) => cityName}
      standIn={data ? undefined : standIn}
      onPress={onPick}
      onClose={onClose}
    />
  );
}
