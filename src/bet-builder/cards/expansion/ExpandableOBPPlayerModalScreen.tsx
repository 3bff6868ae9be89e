import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { ModalHeader, QVBottomSheetModalProvider } from '#/design-system/sportsbook';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useScreenRouteParams } from '#/navigation/router/screenRoute';
import { useNavigation } from '#/navigation/router/useNavigation';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';
import { useStateSelector } from '#/store/useStateSelector';
import { KelvoraBetslipBanner } from '../../betslip/frame/KelvoraBetslipBanner';
import { ExpandedCard as ExpandedGraphCard } from '../../earlier/cards/list/ExpandedCard';
import { useGetEventIdForExperience } from '../../earlier/experience/useGetEventIdForExperience';
import { OBPFastBet } from '../../fastBet/OBPFastBet';
import { EventStatusPoller } from '../../freshness/EventStatusPoller';
import { getIsFastBetFocused, getSelectedChoicesCount } from '../../model/selectors/betslipSelectors';
import { getChapiExperience } from '../../model/selectors/eventSelectors';
import { CardFullError } from '../frame/CardFullError';
import { AVAILABLE_CHAPI_CARDS } from '../list/cardRegistry';

interface ExpandedCardProps {
  eventId: string;
  cardId: string;
}

/** A card with all its sub cards. It may leave its game's list while it is looked at. */
function ExpandedCard({ eventId, cardId }: ExpandedCardProps) {
  const { content, metaData } = useStateSelector((state) => getChapiExperience(state, eventId)) ?? {};
  const card = content?.cards?.[cardId];
  const Card = AVAILABLE_CHAPI_CARDS[card?.type ?? ''];
  if (!card || !Card) return <CardFullError />;
  return (
    <ScrollView keyboardDismissMode="on-drag">
      <Card card={card} eventId={eventId} meta={metaData} renderType="modal" />
    </ScrollView>
  );
}

interface ExpandedCardParams {
  cardId?: string;
  cardGroupId?: string;
  modalTitle?: string;
}

/** One card of the bet builder on a screen of its own, above the bet that is built with it. */
export default function ExpandableOBPPlayerModalScreen() {
  const { cardId = '', cardGroupId, modalTitle = '' } = useScreenRouteParams<ExpandedCardParams>();
  const isContentServiceOn = useFeatureFlag(Flag.ZEP_USE_CHAPI) === true;
  const { goBackWithinSite } = useNavigation();
  const eventId = useGetEventIdForExperience();
  const hasSelections = useStateSelector(getSelectedChoicesCount) > 0;
  return (
    <QVBottomSheetModalProvider>
      <EventStatusPoller selectedEventId={eventId} />
      <QVScreenBase hideGeoComply backgroundColor="content">
        <QVScreenBaseHeader>
          <ModalHeader title={modalTitle} closeButtonAction={goBackWithinSite} />
        </QVScreenBaseHeader>
        <QVScreenBaseBody>
          <QuickActionWrapper
            variant="obp"
            mainContent={
              isContentServiceOn ? (
                <ExpandedCard eventId={eventId} cardId={cardId} />
              ) : (
                <ExpandedGraphCard eventId={eventId} cardId={cardId} cardGroupId={cardGroupId} />
              )
            }
            // A bet that was swiped away takes its panel along: the next one has its own.
            bottomContent={hasSelections && <OBPFastBet />}
            hidden={!hasSelections}
            shouldHandleKeyboard={useStateSelector(getIsFastBetFocused)}
          />
          <KelvoraBetslipBanner />
        </QVScreenBaseBody>
      </QVScreenBase>
    </QVBottomSheetModalProvider>
  );
}
