/*
 * Looks up the icon, colour and title of a result in a table, and draws an empty bordered circle
 * for a result that isn't there.
 */
import type { CopyKey } from '#/config/copy/QVLocalisedString';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { Box } from '#/design-system/sportsbook/layout/Box';
import type { TextColor } from '#/design-system/sportsbook/styles/styleProps';
import { MyBetResult } from '#/services/documents/myBetVocabulary';

/**
 * The object and the type below share a name: ResultIconSize.LARGE is a value, and the type allows
 * only 7 or 15.
 */
export const ResultIconSize = { SMALL: 7, LARGE: 15 } as const;
export type ResultIconSize = (typeof ResultIconSize)[keyof typeof ResultIconSize];

const icons: Readonly<Record<string, { name: IconName; fill: TextColor; label: CopyKey }>> = {
  [MyBetResult.WON]: { name: 'tickCircle', fill: 'success', label: 'myBets.results.won' },
  [MyBetResult.LOST]: { name: 'crossCircle', fill: 'error', label: 'myBets.results.lost' },
  [MyBetResult.VOID]: { name: 'warning', fill: 'void', label: 'myBets.void' },
};

interface StatusIconProps {
  result?: string;
  iconSize?: ResultIconSize;
}

/** How a selection ended; an empty circle while it hasn't. */
export function StatusIcon({ result = '', iconSize = ResultIconSize.LARGE }: StatusIconProps) {
  // A result outside the table, or none at all, finds no entry and falls through to the circle.
  const icon = icons[result];
  if (icon) return <Icon name={icon.name} size={iconSize} fill={icon.fill} title={QVLocalisedString(icon.label)} />;
  // A radius of 10 is more than half of either size, at most 7.5, so the box comes out round.
  return <Box width={iconSize} height={iconSize} borderWidth={1} borderColor="internal" borderRadius={10} />;
}
