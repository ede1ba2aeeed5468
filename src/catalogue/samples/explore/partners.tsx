/*
 * Sample rows of partner ratings and bank logos, each drawn from a fixed list. The lists are built
 * once at import, and the single partner sample reuses the first entry of its row.
 */
import { samplePicture } from '#/catalogue/samplePicture';
import type { Samples } from '#/catalogue/stories';
import { PartnerSection } from '#/catalogue/unused/cards/PartnerSection';
import { SecurePartnerLogoSection } from '#/catalogue/unused/cards/SecurePartnerLogoSection';
import { Row } from '#/ui/primitives/Row';
import {
  CONSTANT_trustIconFacebook,
  CONSTANT_trustIconGoogle,
  CONSTANT_trustIconIata,
} from '#/ui/tokens/images';

/**
 * The image tokens are functions, so they are called here and the card gets their result.
 */
const rating = { image: CONSTANT_trustIconFacebook(), text: '4.8 of 5 from 1,200 reviews' };
/**
 * The text is the React key in the row, so no two partners may have the same wording.
 */
const partners = [
  rating,
  { image: CONSTANT_trustIconGoogle(), text: '4.6 of 5 from 3,400 reviews' },
  { image: CONSTANT_trustIconIata(), text: 'Accredited travel agent' },
];
/**
 * Each logo is an image source object, and its uri is also the key.
 */
const logos = ['harbour', 'peacock', 'lotus', 'summit'].map((bank) => ({
  uri: samplePicture('bank-logo', bank),
}));

export const partnerSamples: Samples = {
  'Partner Section': () => <PartnerSection {...rating} />,
  'Multiple Partner Section': () => (
    <Row justifyContent="space-between" margin={24}>
      {partners.map((partner) => (
        <PartnerSection key={partner.text} {...partner} />
      ))}
    </Row>
  ),
};

/**
 * The same picture is passed as logo and as fallback, so a fallback would look no different here.
 */
export const securePartnerSamples: Samples = {
  'Secure Partner Logo Section': () => (
    <Row justifyContent="space-between" marginVertical={24} marginHorizontal={16}>
      {logos.map((logo) => (
        <SecurePartnerLogoSection key={logo.uri} logo={logo} fallbackLogo={logo} />
      ))}
    </Row>
  ),
};
