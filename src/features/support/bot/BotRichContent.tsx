/*
 * Draws one card of the agent's answer in the form that its type asks for. Texts and pictures are
 * for reading only, chips either open a link or hand their text to the caller, and a coupon can be
 * copied. Text and image cards carry their elevation at all times, while chips and coupons wait
 * for hasShadow.
 */
import { ChatChip } from '#/features/support/chat/ChatChip';
import { SCREEN_STAY_SEARCH } from '#/foundation/constants/routeNames';
import { openLink } from '#/foundation/links/openLink';
import { logError } from '#/foundation/logging/logError';
import { toastBottom } from '#/foundation/utils/toasts';
import { copyText } from '#/platform/device/clipboard';
import { TextLink } from '#/ui/common/buttons/TextLink';
import { ProgressiveImage } from '#/ui/common/images/ProgressiveImage';
import { SmartImage } from '#/ui/common/images/SmartImage';
import { Box } from '#/ui/primitives/Box';
import { Column } from '#/ui/primitives/Column';
import { Row } from '#/ui/primitives/Row';
import { Text } from '#/ui/primitives/Text';
import { CONSTANT_whiteAlpha } from '#/ui/tokens/colors';
import { CONSTANT_elevationFive } from '#/ui/tokens/layout';

import type { CardItem, ChipOption } from './RichItem';

interface BotRichContentProps {
  item: CardItem;
  /**
   * In the message list this turns true when the entry has finished arriving.
   */
  hasShadow: boolean;
  /** Gets the text of a chip that has no link. */
  onAnswer: (text: string) => void;
}

const inset = { marginHorizontal: 16, marginTop: 5, marginBottom: 10 };
/**
 * Radius and background come after the spread elevation, so they win over equal keys in it. "as
 * const" keeps "surface" a literal type instead of a plain string.
 */
const card = { ...inset, ...CONSTANT_elevationFive, borderRadius: 8, backgroundColor: 'surface' } as const;

/** Renders nothing for a type that the app doesn't know. */
export function BotRichContent({ item, hasShadow, onAnswer }: BotRichContentProps) {
  // A link takes precedence over answering. The chip "Check out deals" goes to the stay search
  // whatever its link says, but it still needs one: without a link its text is sent like any
  // other. The text has to match exactly.
  function pressChip({ text, link }: ChipOption) {
    if (link) openLink({ link: text === 'Check out deals' ? SCREEN_STAY_SEARCH : link });
    else onAnswer(text);
  }

  switch (item.type) {
    case 'info':
      return <BotTextCard title={item.title} lines={[item.subtitle]} image={item.image?.src?.rawUrl} />;
    case 'description':
      return <BotTextCard title={item.title} lines={item.text ?? []} />;
    case 'image':
      // The card is 350 wide but at most 90% of its parent, so in a parent 360 wide it shrinks to
      // 324.
      return (
        <Box {...card} alignSelf="center" width={350} maxWidth="90%">
          <ProgressiveImage
            source={{ uri: item.rawUrl }}
            accessibilityLabel={item.accessibilityText}
            containerStyle={{ width: '100%', height: 300, borderRadius: 8 }}
          />
        </Box>
      );
    case 'chips':
      // Options have no id and their texts may repeat, so the index is the key. That works because
      // the options of an entry aren't reordered.
      return (
        <Row {...inset} flexWrap="wrap" gap={8}>
          {item.options?.map((option, index) => (
            <ChatChip
              key={index}
              text={option.text}
              image={option.image?.src?.rawUrl}
              hasShadow={hasShadow}
              onPress={() => pressChip(option)}
            />
          ))}
        </Row>
      );
    case 'coupon':
      return <BotCouponCard code={item.subtitle} hasShadow={hasShadow} />;
    // Also reached by "freshchat", which has nothing to draw: the chat flow opens the live chat
    // for it and adds no entry.
    default:
      return null;
  }
}

interface BotTextCardProps {
  title?: string;
  /**
   * Holes are allowed because the subtitle of an info card is optional.
   */
  lines: readonly (string | undefined)[];
  image?: string;
}

/**
 * An empty image address counts as no image, so the text then takes the full width.
 */
function BotTextCard({ title, lines, image }: BotTextCardProps) {
  return (
    <Row {...card} gap={12} padding={16}>
      {image ? (
        <SmartImage
          source={{ uri: image }}
          accessibilityLabel={title}
          style={{ width: 50, height: 50, borderRadius: 4 }}
        />
      ) : null}
      <Column flex={1} gap={6}>
        <Text variant="subheading" numberOfLines={3} textTransform="uppercase" color="textPrimary">
          {title}
        </Text>
        {lines.map((line, index) => (
          <Text key={index} variant="body" color="textSecondary">
            {line}
          </Text>
        ))}
      </Column>
    </Row>
  );
}

function BotCouponCard({ code, hasShadow }: { code: string; hasShadow: boolean }) {
  // The toast appears only after the copy has succeeded. logError is the second argument of then,
  // so it gets a failed copy but not an error from the toast itself.
  const copy = () => void copyText(code).then(() => toastBottom('Copied to clipboard.'), logError);
  // Until hasShadow is true the style is false, which React Native ignores.
  return (
    <Row
      alignItems="center"
      alignSelf="flex-start"
      gap={16}
      maxWidth="85%"
      margin={16}
      padding={16}
      borderRadius={12}
      backgroundColor="primary005"
      style={hasShadow && CONSTANT_elevationFive}
    >
      <Text variant="bodyStrong" letterSpacing={0.5} color="textInverse">{`🎉⭐️ ${code}`}</Text>
      <TextLink flexShrink={0} color={CONSTANT_whiteAlpha(0.5)} textDecorationLine="underline" onPress={copy}>
        Copy code
      </TextLink>
    </Row>
  );
}
