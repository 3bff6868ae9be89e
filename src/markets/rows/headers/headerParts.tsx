import type { ReactNode } from 'react';
import { labelCase } from '#/config/theme/labelCase';
import { useIsNarrowForTexts, useRoomForTexts } from '#/config/theme/useIsNarrowForTexts';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import type { BoxStyleProps } from '#/design-system/sportsbook/styles/styleProps';
import { Text } from '#/design-system/sportsbook/text/Text';
import { textScale } from '#/config/theme/textScale';
import { DEFAULT_ROW_HEIGHT, MARKET_HEADER_HEIGHT } from '../../model/layout/layoutKinds';

export function MarketTitle({ marketTitle }: { marketTitle?: string }) {
  // Beside three columns a league's name is whole, or as large as the customer wants it.
  const scale = useIsNarrowForTexts() ? textScale : 1;
  if (!marketTitle) return null;
  return (
    <Text
      type="h3"
      fontVariation="bold"
      fontSize={12 / scale}
      lineHeight={13 / scale}
      color="copy"
      numberOfLines={2}
      ellipsizeMode="tail"
      accessibilityRole="header"
    >
      {marketTitle}
    </Text>
  );
}

const DisplayLabel = ({ label, size }: { label: string; size: number | 'subtitle' }) => (
  <Row fill alignChildren="center" contentPosition="center">
    <Text
      textAlign="center"
      color="subCopy"
      fontVariation="condensed"
      fontSize={size}
      numberOfLines={2}
      textTransform={labelCase}
    >
      {label}
    </Text>
  </Row>
);

/**
 * Over three columns the longest word must stay whole on a narrow phone, and a name of three words on any, whatever the
 * size of the texts.
 */
const SMALL_LABEL = 10;
const LABEL = 12;
const isLong = (label: string) => label.split(' ').length > 2;

/** Each over its column of prices, all in one size. */
export function ColumnLabels({ labels }: { labels: readonly string[] }) {
  const room = useRoomForTexts();
  const isSmall = labels.length > 2 && (room * textScale < 1 || labels.some(isLong));
  // Larger texts grow as far as the columns let them, and are never smaller for it.
  const size = labels.length > 2 && room < 1 ? LABEL * room : 'subtitle';
  return (
    <Row fill alignChildren="center" gap="siblingSpace">
      {labels.map((label) => (
        <DisplayLabel key={label} label={label} size={isSmall ? SMALL_LABEL / textScale : size} />
      ))}
    </Row>
  );
}

interface HeaderFrameProps extends Pick<BoxStyleProps, 'contentDistribution'> {
  marketTitle?: string;
  showBottomBorder?: boolean;
  /** What stands over the prices; screen readers hear it with each of them. */
  labels?: ReactNode;
  labelsWidth: number | `${number}%`;
}

/** A title on the left, the names of the columns over their prices. */
export const HeaderFrame = ({ marketTitle, showBottomBorder = false, labels, labelsWidth }: HeaderFrameProps) => (
  <Row
    height={MARKET_HEADER_HEIGHT}
    paddingX="screenEdge"
    backgroundColor="cardHighlight"
    borderBottomColor="internal"
    borderBottomWidth={showBottomBorder ? 1 : 0}
    accessibilityLabel={marketTitle}
    accessibilityRole={marketTitle ? 'header' : undefined}
  >
    <Row fill alignChildren="center" height="100%">
      <MarketTitle marketTitle={marketTitle} />
    </Row>
    {labels ? (
      <Column width={labelsWidth} height="100%" importantForAccessibility="no-hide-descendants" aria-hidden>
        {labels}
      </Column>
    ) : null}
  </Row>
);

export function CardSectionTitle({ title }: { title?: string }) {
  if (!title) return null;
  return (
    <Row height={DEFAULT_ROW_HEIGHT} backgroundColor="screen" alignChildren="center">
      <Text fill numberOfLines={1} fontSize="subheading" color="copy" marginLeft="screenEdge" fontVariation="bold">
        {title}
      </Text>
    </Row>
  );
}

export const EmptySectionCell = ({ title }: { title: string }) => (
  <Column height={DEFAULT_ROW_HEIGHT} contentPosition="center" backgroundColor="plain">
    <Text fontSize="subheading" color="heading" textAlign="left" marginLeft="base" numberOfLines={1}>
      {title}
    </Text>
  </Column>
);
