import { SetNavTitle } from '#/navigation/headers/SetNavTitle';
import { getEventCMSContent } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { PillsOptions } from '../model/eventPageOptions';
import { getEventRecord } from '../model/eventRecordSelectors';

const namePageTab = (pill: string | undefined) => {
  const { odds, boxScore } = QVLocalisedString('event.header');
  if (pill === PillsOptions.PLAY_BY_PLAY) return 'Play by Play';
  return pill === PillsOptions.BOX_SCORE ? boxScore : odds;
};

/** The name under which a browser lists the page and keeps it: the header above names the competition. */
export function EventPageTitle({ eventId, pill }: { eventId: number; pill?: string }) {
  const event = useStateSelector((state) => getEventCMSContent(state, { eventId })?.name);
  const marketTab = useStateSelector((state) => {
    const { selectedTab, defaultTab, selectedTabName } = getEventRecord(state, { eventId }) ?? {};
    return selectedTab === defaultTab ? '' : selectedTabName;
  });
  if (!event) return null;
  const parts = { event, marketTab: marketTab ?? '', pageTab: namePageTab(pill) };
  return <SetNavTitle title={QVLocalisedString('event.header.extendedTitle', parts)} />;
}
