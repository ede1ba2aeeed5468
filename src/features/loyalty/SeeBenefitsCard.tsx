/*
 * Draws the three tiers as names and dots joined by two progress bars, with a line below about
 * what the next tier takes. Names, dots and bars all follow from `level`, the position of the
 * user's tier in `TIERS`, which is -1 for a tier that isn't listed.
 */
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

interface SeeBenefitsCardProps {
  /**
   * The first word decides and must match an entry of `TIERS` exactly, including its case.
   */
  memberType: string;
  /**
   * While there is a next tier, just the second word is shown, as the amount; otherwise the whole
   * text is. An empty text leaves the line out.
   */
  amountToSpendText: string;
}

const TIERS = ['Silver', 'Gold', 'Platinum'];
/**
 * Matched to `TIERS` by index, so both need the same length.
 */
const ALIGNMENTS = ['left', 'center', 'right'] as const;
/** The percentage to which the bar towards the next tier is filled, whatever is still missing. */
const UNDER_WAY = 60;

/** The user's way from Silver to Platinum. */
export function SeeBenefitsCard({ memberType, amountToSpendText }: SeeBenefitsCardProps) {
  const level = TIERS.indexOf(memberType.split(' ')[0] ?? '');
  // A level of -1 is caught first, as `TIERS[-1 + 1]` would name Silver. Platinum gives
  // `TIERS[3]`, which is undefined too.
  const nextTier = level < 0 ? undefined : TIERS[level + 1];
  // For Gold, level 1, segment 0 is filled to 100 and segment 1 to 60. For Silver, segment 1 stays
  // at 0.
  const fillOf = (segment: number) => (segment === level ? UNDER_WAY : Number(segment < level) * 100);

  return (
    <Column gap={12}>
      <Row>
        {TIERS.map((tier, index) => (
          <Text
            key={tier}
            variant="bodyStrong"
            flex={1}
            textAlign={ALIGNMENTS[index]}
            color={index <= level ? 'brand' : 'green017'}
          >
            {tier}
          </Text>
        ))}
      </Row>
      <Row alignItems="center">
        <Dot isLit={level >= 0} />
        <Bar fill={fillOf(0)} label="Silver to Gold" />
        <Dot isLit={level >= 1} />
        <Bar fill={fillOf(1)} label="Gold to Platinum" />
        <Dot isLit={level >= 2} />
      </Row>
      {amountToSpendText ? (
        <Text variant="body" color="primary012">
          {nextTier ? (
            <>
              {'Book for '}
              <Text variant="bodyStrong" color="textInverse">
                {amountToSpendText.split(' ')[1]}
              </Text>
              {` to become ${nextTier} member`}
            </>
          ) : (
            amountToSpendText
          )}
        </Text>
      ) : null}
    </Column>
  );
}

function Dot({ isLit }: { isLit: boolean }) {
  return (
    <Box
      alignItems="center"
      justifyContent="center"
      width={16}
      height={16}
      borderRadius={8}
      backgroundColor={isLit ? 'brand' : 'surface'}
    >
      <Box width={6} height={6} borderRadius={3} backgroundColor={isLit ? 'surface' : 'primary011'} />
    </Box>
  );
}

function Bar({ fill, label }: { fill: number; label: string }) {
  // A full bar ends square to meet the next dot, while one under way has a rounded end.
  const radius = fill > UNDER_WAY ? 0 : 6;
  return (
    <Box
      accessible
      role="progressbar"
      aria-label={label}
      aria-valuenow={fill}
      flex={1}
      height={6}
      backgroundColor="primary016"
    >
      <Box
        width={`${fill}%`}
        height={6}
        borderTopRightRadius={radius}
        borderBottomRightRadius={radius}
        backgroundColor="brand"
      />
    </Box>
  );
}
