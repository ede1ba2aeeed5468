import { Pill } from '#/ui/primitives/Pill';

interface TripAdvisorPillProps {
  rating: number | string;
  /** Unless it is 0 the rating is said to be out of five. */
  outOf?: number;
}

/** What travellers think of a hotel. */
export function TripAdvisorPill({ rating, outOf = 0 }: TripAdvisorPillProps) {
  return (
    <Pill
      text={outOf ? `${rating}/5` : rating}
      icon="TripAdvisor"
      iconProps={{ width: 18, fill: 'primary004' }}
      gap={2}
      paddingHorizontal={10}
      paddingVertical={4}
      backgroundColor="primary001"
      textProps={{ variant: 'semiBold', fontSize: 14, color: 'primary004' }}
    />
  );
}
