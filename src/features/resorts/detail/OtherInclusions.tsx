import type { ResortRecord } from '#/features/resorts/requests';
import { getTransferDesc, getTransferText } from '#/features/resorts/transfers/transferTexts';
import { CONSTANT_imgixBaseUrl } from '#/foundation/config/envConfig';
import { ItineraryAddons } from '#/ui/kit/ItineraryAddons';
import { SpeedboatTransfer } from '#/ui/kit/SpeedboatTransfer';
import { Column } from '#/ui/primitives/Column';
import { Text } from '#/ui/primitives/Text';

const UNDERWATER_PICTURE = `${CONSTANT_imgixBaseUrl}/images/activity/underwater-snorkelling.jpg`;

const GREEN_TAX =
  'Green Tax is a mandatory country tax. All resorts charge USD 6.00 per person, per night regardless of age. Please note that most resorts include green tax in their room rates and this will be included in your total itinerary price.';

export function OtherInclusions({ resort, regionName }: { resort: ResortRecord; regionName?: string }) {
  const { transferDetails, transfers, name, minsToAirport, lastDepartureComments: comments } = resort;
  return (
    <Column gap={12} padding={16}>
      <Text role="heading" variant="heading" color="textPrimary">
        Other Inclusions (4)
      </Text>
      {!transferDetails && transfers?.length ? (
        <SpeedboatTransfer
          image={UNDERWATER_PICTURE}
          title={`Transfer - ${getTransferText(transfers)}`}
          text={getTransferDesc(transfers[0], name, minsToAirport)}
          info={comments ? { data: [{ text: comments }] } : undefined}
          backgroundColor="surface"
        />
      ) : null}
      <ItineraryAddons
        Icon="Smile"
        title="Visa on arrival - Free"
        content={`${regionName || 'Maldives'} Visa is free on arrival. All the more reason for you to start planning right away.`}
        backgroundColor="surface"
      />
      <ItineraryAddons Icon="Smile" title="Green tax" content={GREEN_TAX} backgroundColor="surface" />
    </Column>
  );
}
