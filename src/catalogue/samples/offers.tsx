import { NavigationContainer, NavigationIndependentTree } from '@react-navigation/native';

import type { Samples } from '#/catalogue/stories';
import { ApplyCouponsScreen } from '#/features/booking/offers/ApplyCouponsScreen';
import { createStack } from '#/ui/navigation/createStack';
import { Box } from '#/ui/primitives/Box';

const Stack = createStack({ ApplyCoupons: { component: ApplyCouponsScreen } });

const ApplyCoupons = {
  itineraryId: 'sample',
  domestic: false,
  cost: 180_000,
  coinUsed: 800,
  applyCredit: async () => undefined,
  async applyCoupon({ coupon }: { coupon: string }) {
    if (coupon === 'MONSOON') throw new Error('This coupon is no longer valid');
  },
};

export const applyCouponsSamples: Samples = {
  'Refuses the code MONSOON': () => (
    <Box flex={1} minHeight={760}>
      <NavigationIndependentTree>
        <NavigationContainer documentTitle={{ enabled: false }}>
          <Stack initialParams={{ ApplyCoupons }} />
        </NavigationContainer>
      </NavigationIndependentTree>
    </Box>
  ),
};
