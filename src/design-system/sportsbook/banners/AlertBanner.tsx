import { DisplaySize, useDisplaySize } from '../display/displaySize';
import { Icon } from '../icons/Icon';
import type { IconName } from '../icons/iconSets';
import { Row } from '../layout/Row';
import { Touchable } from '../press/Touchable';
import type { BackgroundColor, Space, TextColor } from '../styles/styleProps';
import { Text } from '../text/Text';

interface AlertBannerProps {
  icon: IconName;
  message: string;
  /** Of the ground. */
  color: BackgroundColor;
  textMarginLeft?: Space;
  ctaText?: string;
  /** The whole banner is one button. */
  ctaOnClick?: () => void;
  textColor?: TextColor;
}

/** One line over the whole width that tells the customer what is wrong, with what can be done about it. */
export function AlertBanner({
  icon,
  message,
  color,
  textMarginLeft = 'siblingSpace',
  ctaText,
  ctaOnClick,
  textColor = 'copyDarkBackground',
}: AlertBannerProps) {
  const isSmall = useDisplaySize() === DisplaySize.SMALL;
  const ground = {
    width: '100%',
    // The web site's fixed header counts on it, with something to press or not.
    minHeight: 44,
    backgroundColor: color,
    paddingX: 'screenEdge',
    paddingY: 'siblingSpace',
    alignChildren: 'center',
    contentDistribution: isSmall ? 'space-between' : undefined,
  } as const;
  const content = (
    <>
      <Row shrink alignChildren="center">
        <Row paddingBottom={1}>
          <Icon name={icon} size={17} fill={textColor} />
        </Row>
        <Text shrink fontSize="default" color={textColor} marginLeft={textMarginLeft}>
          {isSmall ? message : `${message}.`}
        </Text>
      </Row>
      {ctaText ? (
        <Text
          flexShrink={0}
          fontVariation="bold"
          color={textColor}
          marginLeft="smaller"
          textAlign={isSmall ? 'right' : 'left'}
        >
          {ctaText}
        </Text>
      ) : null}
    </>
  );
  if (!ctaOnClick) return <Row {...ground}>{content}</Row>;
  return (
    <Touchable {...ground} direction="row" accessibilityRole="button" onInteraction={ctaOnClick}>
      {content}
    </Touchable>
  );
}
