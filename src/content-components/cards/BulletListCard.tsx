/*
 * Builds a card from a heading row, a wrapping list of points and an optional button. Parts
 * without data are left out: the info sign hangs on its handler, the list on having points and the
 * button on its label. The theme supplies the bullet's colour and the line height that aligns it
 * with its text.
 */
import Svg, { Circle } from 'react-native-svg';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { BodyText, Box, Button, Card, Flex, HeaderText, Icon, MetaDataText, Touchable } from '#/design-system/talvora';
import { FeedbackInformationCircle } from '#/design-system/talvora/icon/generalIcons';
import { useExtendedTheme } from '../theme/useExtendedTheme';

interface BulletListCardProps {
  /**
   * Must be destructured before the information label, whose default is built from it.
   */
  heading: string;
  subheading?: string;
  /**
   * Points are keyed by index, so the same text may appear twice.
   */
  bulletData: readonly string[];
  informationAccessibilityLabel?: string;
  /** Without it there is nothing more to learn, and no sign for it. */
  onInfoIconInteraction?: () => void;
  buttonLabel?: string;
  onButtonInteraction?: () => void;
}

/**
 * Only feeds the touch area; the icon is drawn at its own "lg" size, so the two have to be changed
 * together.
 */
const INFO_ICON_SIZE = 24;
const BULLET_SIZE = 8;

export function Bullet() {
  const { coreNavyL4 } = useExtendedTheme().colors;
  // 8 / 2 = 4 is both centre and radius, so the circle just touches the edges of its square.
  const radius = BULLET_SIZE / 2;
  return (
    <Svg width={BULLET_SIZE} height={BULLET_SIZE} aria-hidden>
      <Circle cx={radius} cy={radius} r={radius} fill={coreNavyL4} />
    </Svg>
  );
}

/** A heading over points, two of which share a row where both are short. */
export function BulletListCard({
  heading,
  subheading,
  bulletData,
  informationAccessibilityLabel = QVLocalisedString('accessibility.informationWithPrefix', { prefixText: heading }),
  onInfoIconInteraction,
  buttonLabel,
  onButtonInteraction,
}: BulletListCardProps) {
  // The bullet's box is one text line high, which keeps the bullet beside the first line when a
  // point wraps.
  const { bodyMediumRegular: lineHeight } = useExtendedTheme().lineHeights;
  // A point takes at least half a row and grows with its text, so a long one pushes the next into
  // a new row. The space between columns is padding inside that half; a column gap would make two
  // halves wider than the row and part them.
  return (
    <Card width="100%" p="space4" gap="space2" boxShadow="elevationsBottomLow">
      <Flex justify="space-between" gap="space2">
        <Box flexShrink={1}>
          <HeaderText color="contentDefault">{heading}</HeaderText>
          {!!subheading && (
            <MetaDataText color="contentSubtle" testID="subheading">
              {subheading}
            </MetaDataText>
          )}
        </Box>
        {onInfoIconInteraction && (
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={informationAccessibilityLabel}
            alignSelf="flex-start"
            hitSlop={touchSlop(INFO_ICON_SIZE, INFO_ICON_SIZE)}
            testID="infoIcon"
            onPress={() => onInfoIconInteraction()}
          >
            <Icon as={FeedbackInformationCircle} size="lg" color="brandPrimaryDefault" />
          </Touchable>
        )}
      </Flex>
      {bulletData.length > 0 && (
        <Flex wrap py="space2" rowGap="space2" testID="bulletList">
          {bulletData.map((point, index) => (
            <Flex key={index} minWidth="50%" maxWidth="100%" pr="space2" gap="space2">
              <Box height={lineHeight} justifyContent="center">
                <Bullet />
              </Box>
              <BodyText color="contentDefault" flexShrink={1}>
                {point}
              </BodyText>
            </Flex>
          ))}
        </Flex>
      )}
      {!!buttonLabel && <Button variant="secondary" label={buttonLabel} onPress={() => onButtonInteraction?.()} />}
    </Card>
  );
}
