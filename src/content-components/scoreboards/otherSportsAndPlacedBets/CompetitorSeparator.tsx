import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { EventSeparatorType } from '#/markets/model/layout/eventNames';

export function getSeparatorIconName(separatorType: EventSeparatorType) {
  if (separatorType === EventSeparatorType.AT) return { iconName: 'atSymbol', iconLabelCopy: 'event.at' } as const;
  if (separatorType === EventSeparatorType.VS) {
    return { iconName: 'versusHeadToHead', iconLabelCopy: 'event.vs' } as const;
  }
  return { iconName: undefined, iconLabelCopy: undefined };
}

interface CompetitorSeparatorProps {
  separatorType: EventSeparatorType;
  hasLogos: boolean;
}

/** The line between two sides, which says where they play. */
export function CompetitorSeparator({ separatorType, hasLogos }: CompetitorSeparatorProps) {
  const { iconName, iconLabelCopy } = getSeparatorIconName(separatorType);
  return (
    <Row height={1} alignChildren="center" paddingLeft={hasLogos ? 6 : 0} style={overflowing}>
      {iconName && <Icon name={iconName} size={15} fill="subCopy" title={QVLocalisedString(iconLabelCopy)} />}
      <Box fill height={1} backgroundColor="rowDivider" />
    </Row>
  );
}

const overflowing = { overflow: 'visible' } as const;
