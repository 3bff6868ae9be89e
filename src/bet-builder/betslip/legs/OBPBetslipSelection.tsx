import { type ReactNode, useState } from 'react';
import { GameAndTime } from '#/betslip/betCell/GameAndTime';
import { AnimatedDeletionWrapper } from '#/betslip/deletion/AnimatedDeletionWrapper';
import { LegConnector } from '#/betslip/betCell/LegConnector';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { type Choice, ChoiceFailureCode } from '#/services/betBuilder/choiceDocuments';
import { Status } from '#/services/betBuilder/experienceDocuments';
import { getCurrentDisplayOddsType } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import type { ChoiceFailure } from '../../model/obpState';
import { getChoiceById, getChoiceFailures, getChoicePrice, getSingleBet } from '../../model/selectors/betslipSelectors';
import { BetslipOdds } from '../../odds/BetslipOdds';
import { getOddsDisplay } from '../../odds/getOddsDisplay';
import { removeSelection } from '../removeSelections';
import { useGetEventDetails } from '../useGetEventDetails';
import { BetPrice } from './BetPrice';

const SLIDE_OUT_MS = 300;

export interface SelectionPlace {
  choiceId: string;
  /** In its list, from 1. */
  positionInList: number;
  listLength: number;
}

interface OBPBetslipSelectionProps extends SelectionPlace {
  /** The lines join the legs of one bet. */
  showTopJoiningLine?: boolean;
  showBottomJoiningLine?: boolean;
  /** Under a header that names the game, and the price of all its legs together. */
  isInGroup?: boolean;
  /** Nobody can bet on it at the moment. */
  isSuspended?: boolean;
  uncombinable?: boolean;
  /** Below the selection: what is paid for it. */
  children?: ReactNode;
}

function ChoiceOdds({ choiceId }: { choiceId: string }) {
  const bet = useStateSelector((state) => getSingleBet(state, choiceId));
  const price = useStateSelector((state) => getChoicePrice(state, choiceId));
  const displayType = useStateSelector(getCurrentDisplayOddsType);
  return bet ? <BetPrice bet={bet} /> : <BetslipOdds oddsDisplayValue={getOddsDisplay(price, displayType)} />;
}

const isClosing = ({ failedChoice, failureCode }: ChoiceFailure, choiceId: string) =>
  failedChoice === choiceId && failureCode === ChoiceFailureCode.CHOICE_CLOSED;

/** Whether nobody will bet on it again, as after its game, or only at the moment not. */
function Stopped({ choice: { id, status } }: { choice: Choice }) {
  const isClosed = useStateSelector(
    (state) => status === Status.Closed || getChoiceFailures(state).some((failure) => isClosing(failure, id)),
  );
  return (
    <Text fontSize="smallcopy" fontVariation="condensed" color="alert" textTransform="uppercase">
      {QVLocalisedString(isClosed ? 'betSlipContainer.runnerDetails.closed' : 'obp.betslip.suspended')}
    </Text>
  );
}

/** One selection of the betslip. A press on its icon or a swipe removes it. */
export function OBPBetslipSelection(props: OBPBetslipSelectionProps) {
  const { choiceId, positionInList, listLength, isInGroup = false, isSuspended = false, uncombinable = false } = props;
  const { showTopJoiningLine = false, showBottomJoiningLine = false } = props;
  const dispatch = useStoreDispatch();
  const choice = useStateSelector((state) => getChoiceById(state, choiceId));
  const [isLeaving, setIsLeaving] = useState(false);
  const eventId = String(choice?.sportexEventId);
  const { [eventId]: game } = useGetEventDetails([eventId]);
  if (!choice) return null;
  const { description = '' } = choice;
  // Selections that exclude each other wait for the customer, whatever they would pay.
  const hasPrice = !isSuspended && !isInGroup && !uncombinable;
  const textColor = isSuspended ? 'disabledCopy' : 'copy';
  const place = { positionInList, listLength, description };
  // What nobody can bet on has no place among the selections of a bet.
  const label = isSuspended ? description : QVLocalisedString('obp.betslip.accessibility.summary.leg.label', place);
  const remove = () => dispatch(removeSelection(choice, positionInList));
  return (
    <AnimatedDeletionWrapper
      delete={isLeaving}
      isLastItem={isSuspended || (positionInList === listLength && !showBottomJoiningLine)}
      slideOutInMs={SLIDE_OUT_MS}
      onCompletion={remove}
    >
      <Row backgroundColor={uncombinable ? 'warningSubtle' : 'plain'} paddingRight="screenEdge" testID="betslip-leg">
        <LegConnector
          showTopJoiningLine={showTopJoiningLine}
          showBottomJoiningLine={showBottomJoiningLine}
          accessibilityLabel={QVLocalisedString('obp.betslip.accessibility.summary.leg.delete', { description })}
          iconTopAligned={props.children !== undefined}
          // A press takes a leg off its bet at once. What stands for itself slides out.
          onDelete={isSuspended ? () => setIsLeaving(true) : remove}
        />
        <Column fill paddingY="siblingSpace" gap="siblingSpace" contentPosition="center">
          <Column gap="smaller">
            <Row alignChildren="start" gap="siblingSpace">
              <Text
                fill
                fontSize="subheading"
                fontVariation="bold"
                color={textColor}
                accessibilityLabel={label}
                testID="betslip-selection-description"
              >
                {description}
              </Text>
              {isSuspended && <Stopped choice={choice} />}
              {hasPrice && <ChoiceOdds choiceId={choiceId} />}
            </Row>
            {(game?.eventName || game?.formattedEventTime) && !isInGroup ? (
              <GameAndTime
                isLive={game.isLive && !isSuspended}
                game={game.eventName}
                gameColor={textColor}
                time={game.formattedEventTime}
                timeColor={isSuspended ? textColor : undefined}
              />
            ) : null}
          </Column>
          {props.children}
        </Column>
      </Row>
    </AnimatedDeletionWrapper>
  );
}
