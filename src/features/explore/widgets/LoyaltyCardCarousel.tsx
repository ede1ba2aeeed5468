import { observer } from 'mobx-react-lite';
import type { ViewStyle } from 'react-native';

import { ReferAndEarnCard } from '#/features/shared/coins/ReferAndEarnCard';
import { BigImageCard } from '#/features/shared/feedWidgets/BigImageCard';
import { GradientBoxCarousel } from '#/features/shared/feedWidgets/GradientBoxCarousel';
import { deepLinkRouter } from '#/foundation/links/deepLinkRouter';
import type { Link } from '#/stores/records/Link';
import { rootStore } from '#/stores/rootStore';
import { LottieUri } from '#/ui/animations/LottieUri';
import { Touchable } from '#/ui/common/buttons/Touchable';
import { Each } from '#/ui/common/errors/Each';
import { getImgixUrl } from '#/ui/common/images/getImgixUrl';

import { MembershipCard } from './MembershipCard';
import { nameOfLink } from './nameOfLink';

/** All fields that aren't named here are style values for an animation's box. */
interface LoyaltyItem extends Link, Omit<ViewStyle, 'filter'> {
  /** "MEMBERSHIP_COINS", "REFER_NOW" or "LOTTIE". Any other type is a picture. */
  type: string;
  /** The picture's URL. */
  image?: string;
  /** The animation's URL. */
  lottieUrl?: string;
}

export interface LoyaltyCardCarouselProps {
  items?: readonly LoyaltyItem[];
}

/** Cards about coins: how many the user has, and how to earn more. */
export function LoyaltyCardCarousel({ items }: LoyaltyCardCarouselProps) {
  return (
    <GradientBoxCarousel firstMargin={16}>
      <Each of={items}>{(item) => <LoyaltyCard {...item} />}</Each>
    </GradientBoxCarousel>
  );
}

function LoyaltyCard({ type, image, lottieUrl, link, modalData, deepLink: _, ...style }: LoyaltyItem) {
  if (type === 'MEMBERSHIP_COINS') return <MembershipCard />;
  if (type === 'REFER_NOW') return <ReferCard />;
  if (type === 'LOTTIE' && lottieUrl) {
    return (
      <Touchable aria-label="Coins" onPress={() => deepLinkRouter(link, modalData)} style={[card, style]}>
        <LottieUri uri={lottieUrl} />
      </Touchable>
    );
  }
  return (
    <BigImageCard
      title=""
      label={nameOfLink({ link, modalData })}
      noGradient
      image={{ uri: getImgixUrl({ src: image }) }}
      link={link}
      modalData={modalData}
      width={card.width}
      height={card.height}
      containerStyle={{ marginHorizontal: 0 }}
    />
  );
}

const ReferCard = observer(function ReferCard() {
  const { referralCode } = rootStore.loyaltyCoinsStore.loyaltyCoins;
  const { mobileNumber } = rootStore.userStore.userDisplayDetails;
  if (!referralCode || !mobileNumber) return null;
  return (
    <ReferAndEarnCard
      variant="small"
      title="Earn 500 QLM Coins"
      description="Earn when your friends joins and books with the app"
      containerStyle={{ height: card.height, marginTop: 0, borderRadius: 12 }}
    />
  );
});

const card = { width: 200, height: 150, borderRadius: 12, overflow: 'hidden' } as const;
