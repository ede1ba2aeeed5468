import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';

import { InfoPill, type InfoPillProps } from './InfoPill';

export function BadgeSectionTitle({ title, info, ...colors }: { title: string } & Partial<InfoPillProps>) {
  return (
    <Row
      alignItems="center"
      justifyContent="space-between"
      height={48}
      paddingHorizontal={24}
      borderBottomWidth={1}
      borderColor="divider"
    >
      <Text role="heading" variant="smallStrong" color="textMuted">
        {title}
      </Text>
      {info ? <InfoPill info={info} {...colors} /> : null}
    </Row>
  );
}
