import { Icon } from '../../sportsbook/icons/Icon';

/** Marks an event that is being played: the sign itself is drawn among those of the brand. */
export function LiveTag({ testID }: { testID?: string }) {
  const title = QVLocalisedString('event.status.liveTagTitle');
  return <Icon name="liveTag" width={28} height={16} title={title} testID={testID} />;
}
