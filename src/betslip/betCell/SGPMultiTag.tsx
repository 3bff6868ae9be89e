import { Icon } from '#/design-system/sportsbook/icons/Icon';

/** Same game parlays inside one parlay. */
export function SGPMultiTag() {
  const title = QVLocalisedString('event.status.sgpMultiTagTitle');
  return <Icon name="sgpMultiTag" width={47} height={17} title={title} accessibilityLabel={title} />;
}
