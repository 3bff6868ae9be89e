/*
 * Draws a pressable banner that opens the loyalty programme's screen. The variant picks the
 * content from a table, while the shell around it is shared and adjusts its frame, corners and
 * height. Two backgrounds lie one inside the other: the outer shows as a frame where the padding
 * leaves it uncovered, and the inner one fills the panel behind the content.
 */
import { StyleSheet } from 'react-native';
import { RouteNames } from '#/config/routes/routeNames';
import { touchSlop } from '#/design-system/accessibility/touchSlop';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { LinkArrow } from '#/design-system/sportsbook/icons/LinkArrow';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { SecondaryBannerVariant } from '../showcase/secondaryBannerVariant';

const fill = 'copyDarkBackground';

/** The programme's mark and its name, for dark grounds. */
const VelmoraLogo = {
  // The entries are components and not elements, so they are written as tags below and drawn anew
  // at each use.
  LOGO_ONLY_LARGE: () => <Icon name="VelmoraStandaloneLogo" size={72} fill={fill} />,
  COPY_ONLY_STANDARD: () => <Icon name="VelmoraStandaloneText" fill={fill} />,
  LOGO_AND_COPY_STANDARD: () => (
    <Row alignChildren="center" gap="smaller">
      <Icon name="VelmoraStandaloneLogo" size={24} fill={fill} />
      <Icon name="VelmoraStandaloneText" width={84} height={14} fill={fill} />
    </Row>
  ),
  COPY_ONLY_CONDENSED: () => <Icon name="VelmoraCondensedBannerLogo" width={72} height={12} fill={fill} />,
};

const CUSTOM_BRAND_COLOUR = '#C46F54';
/**
 * Sets the least height of the condensed banner and is also what touchSlop works from. One
 * constant for both keeps the touch area in step with the panel.
 */
const CONDENSED_HEIGHT = 36;
/**
 * Padding between the outer and the inner panel, and so the visible thickness of the frame.
 */
const FRAME = 2;

const Arrow = () => <LinkArrow color="copyDarkBackground" />;

/**
 * Every variant needs an entry here: without one, Content would be undefined, which React cannot
 * render.
 */
const contents = {
  // There is no room for the message here; the label on the Touchable still tells screen reader
  // users what the banner is.
  [SecondaryBannerVariant.CONDENSED]: () => (
    <Row fill alignChildren="center" gap="siblingSpace" paddingX="siblingSpace">
      <VelmoraLogo.COPY_ONLY_CONDENSED />
      <Arrow />
    </Row>
  ),
  // Two lines of 14 take 28. The least height of 44 leaves 38 after a frame of 2 and a border of 1
  // at top and bottom, so the message fits without stretching the banner.
  [SecondaryBannerVariant.FULL_WIDTH]: () => (
    <Row fill alignChildren="center" gap="siblingSpace" paddingX="screenEdge">
      <VelmoraLogo.LOGO_AND_COPY_STANDARD />
      <Text fill color="copyDarkBackground" fontSize="smallcopy" lineHeight={14} textAlign="right" numberOfLines={2}>
        {QVLocalisedString('generosity.velmora.banner.message')}
      </Text>
      <Arrow />
    </Row>
  ),
  // This row does not fill its parent: its height comes from the stacked texts and the large mark,
  // plus the padding.
  [SecondaryBannerVariant.FULL_WIDTH_COLUMN_LAYOUT]: () => (
    <Row alignChildren="center" gap="base" padding="base">
      <Column fill gap="siblingSpace">
        <VelmoraLogo.COPY_ONLY_STANDARD />
        <Text color="copyDarkBackground">{QVLocalisedString('generosity.velmora.banner.message')}</Text>
        <Row alignChildren="center" gap="siblingSpace">
          <Text color="copyDarkBackground" fontVariation="bold">
            {QVLocalisedString('generosity.velmora.banner.callToAction')}
          </Text>
          <Arrow />
        </Row>
      </Column>
      <VelmoraLogo.LOGO_ONLY_LARGE />
    </Row>
  ),
};

/** Leads to the loyalty programme: a dark panel in a frame of the programme's copper. */
export function VelmoraBanner({ variant }: { variant: SecondaryBannerVariant }) {
  const { navigate } = useNavigation();
  // The capital letter matters, since JSX takes a lower-case name for a built-in element.
  const Content = contents[variant];
  // In line, the banner runs from edge to edge: no frame at the sides and no rounded corners. The
  // column layout is neither in line nor condensed, so it gets the full frame, rounded outside and
  // square inside.
  const isInLine = variant === SecondaryBannerVariant.FULL_WIDTH;
  const isCondensed = variant === SecondaryBannerVariant.CONDENSED;
  // The backgrounds are absolutely placed and come before the content, so they take no space and
  // lie beneath it. Hidden overflow cuts them off at the rounded corners.
  return (
    <Touchable
      hitSlop={isCondensed ? touchSlop(CONDENSED_HEIGHT) : undefined}
      effect="opacity"
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('generosity.velmora.banner.accessibilityLabel')}
      onInteraction={() => navigate(RouteNames.VELMORA)}
    >
      <Column
        minHeight={isCondensed ? CONDENSED_HEIGHT : 44}
        overflow="hidden"
        paddingX={isInLine ? 0 : FRAME}
        paddingY={FRAME}
        borderRadius={isInLine ? 0 : 'default'}
      >
        <Icon name="VelmoraBannerPrimaryBackground" style={StyleSheet.absoluteFill} />
        <Column
          grow
          overflow="hidden"
          borderWidth={1}
          borderColor={CUSTOM_BRAND_COLOUR}
          borderRadius={isCondensed ? 'liveTag' : 0}
        >
          <Icon name="VelmoraBannerSecondaryBackground" style={StyleSheet.absoluteFill} />
          <Content />
        </Column>
      </Column>
    </Touchable>
  );
}
