import { ActivityContainer } from './ActivityContainer';
import { FlightContainer } from './FlightContainer';
import { HotelContainer } from './HotelContainer';
import { InsuranceContainer } from './InsuranceContainer';
import { TrainContainer } from './TrainContainer';
import { TransferContainer } from './TransferContainer';
import { VisaGuidance } from './VisaGuidance';

/** The sections that have a tab, in their order on the page. */
export const sections = [
  { name: 'Flight', refs: 'allFlightCostingRefs', Section: FlightContainer },
  { name: 'Hotel', refs: 'allHotelCostingRefs', Section: HotelContainer },
  { name: 'Activities', refs: 'allActivityCostingRefs', Section: ActivityContainer },
  { name: 'Transfer', refs: 'allTransferCostingRefs', Section: TransferContainer },
  { name: 'Train', refs: 'allTrainCostingRefs', Section: TrainContainer },
  { name: 'Visa', refs: 'allVisaCostingRefs', Section: VisaGuidance },
  { name: 'Insurance', refs: 'allInsuranceCostingRefs', Section: InsuranceContainer },
] as const;
