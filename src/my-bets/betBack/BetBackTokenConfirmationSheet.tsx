/*
 * Shows what a wager turns into when a token is used on it, and asks for a last yes or no. The
 * sheet works out the payout from wager and token, and Expiry adds how long the token lasts. It
 * sends no request itself: onApply and onDontUse tell the parent, which answers through
 * isRequesting. While that is true, a progress view replaces both buttons.
 */
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { BreakdownValue } from '#/betslip/betCell/BreakdownValue';
import { getSportsbookRegion } from '#/config/session/sessionSelectors';
import { ProgressView } from '#/design-system/shared/progress/ProgressView';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useCountdown } from '#/rewards/expiry/useCountdown';
import type { TokenReward } from '#/services/cashOut/dqnMethods';
import { dollarFormatter } from '#/store/maths/money';
import { getSessionServerTimeOffset } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { type BetInfo, BetInfoSection } from './BetInfoSection';
import { getBetBackExpiryCopy } from './betBackTokens';
import { SheetButton } from './SheetButton';

/**
 * A function, so that the copy is looked up at each render and not once when the module loads.
 */
const getCopy = () => QVLocalisedString('generosity.BET_BACK.confirmationModal.confirmationSheet');

/**
 * The rows of copy come as an object and are drawn in the order of its keys. Each text is its own
 * React key, so no two of them may be the same.
 */
function Explanation() {
  const { informationTitle, informationSubtitle, informationRows } = getCopy();
  return (
    <Row gap="siblingSpace">
      <Icon name="information" size={17} fill="copy" title={QVLocalisedString('accessibility.information')} />
      <Column shrink gap="smallest">
        <Text fontVariation="bold">{informationTitle}</Text>
        <Text fontSize="smallcopy" fontVariation="bold">
          {informationSubtitle.part1}
        </Text>
        <Text fontSize="smallcopy">{informationSubtitle.part2}</Text>
        {Object.values(informationRows).map((text) => (
          <Row key={text} gap="smaller">
            <Text fontSize="smallcopy">•</Text>
            <Text shrink fontSize="smallcopy">
              {text}
            </Text>
          </Row>
        ))}
      </Column>
    </Row>
  );
}

/**
 * The negative margin pulls the second arrow up by 8 of its 17 units, so that the two overlap and
 * read as one sign.
 */
const DoubleArrow = () => (
  <Column>
    <Icon name="arrowDown" size={17} fill="oddsBoost" />
    <Column marginTop={-8}>
      <Icon name="arrowDown" size={17} fill="oddsBoostHighlightContrast" />
    </Column>
  </Column>
);

/**
 * A component of its own, so that a tick of the countdown redraws this line and not the whole
 * sheet. A token without an end date arrives here as an empty string.
 */
function Expiry({ expiry = '' }: { expiry?: string }) {
  // May be undefined, hence the optional access to its timer below. The copy function chooses
  // between date and timer: with 30 hours left it gives the date, with 20 the time that remains.
  const countdown = useCountdown(expiry);
  const region = useStateSelector(getSportsbookRegion);
  const serverTimeOffset = useStateSelector(getSessionServerTimeOffset);
  return (
    <Text fontSize="smallcopy" fontVariation="condensed" textTransform="uppercase" color="subCopy">
      {getBetBackExpiryCopy(expiry, region, countdown?.timer, serverTimeOffset)}
    </Text>
  );
}

interface BetBackTokenConfirmationSheetProps {
  bet: BetInfo;
  /** In dollars. */
  wager: number;
  /**
   * The one token that was chosen. Both its value and its end date may be missing.
   */
  token: TokenReward;
  /**
   * True from the tap on apply until the answer is there. With the buttons gone, the customer can
   * neither send the request twice nor back out halfway.
   */
  isRequesting: boolean;
  onApply: () => void;
  onDontUse: () => void;
}

/** What the wager becomes, before the bet is given up for it. */
export function BetBackTokenConfirmationSheet({
  bet,
  wager,
  token,
  isRequesting,
  onApply,
  onDontUse,
}: BetBackTokenConfirmationSheetProps) {
  // Read again here, although the cell has checked it before: the location may stop being verified
  // while the sheet is open. The apply button then is disabled and its second line says why.
  const isLocationVerified = useStateSelector(selectIsSportsbookLocationVerified);
  const copy = getCopy();
  const { tokenValue = 0, tokenExpirationDate } = token;
  // The bonus is never more than the wager, nor more than the token is worth. A wager of $10 with
  // a $25 token gives $10.00, with a $5 token $5.00. A token without a value counts as 0. This is
  // a forecast: the receipt shows the amount from the outcome of the request.
  const payout = dollarFormatter(Math.min(wager, tokenValue));
  // The scroll view may shrink but not grow. Short content keeps the sheet low, and long content
  // scrolls while the row of buttons below stays in view.
  return (
    <>
      <ModalHeader
        title={QVLocalisedString('generosity.BET_BACK.confirmationModal.selectionModal.label')}
        height={55}
      />
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column padding="screenEdge" gap="base" backgroundColor="rewardsBackground">
          <Explanation />
          <Column padding="small" gap="small" borderWidth={1} borderColor="generosityCore" borderRadius="default">
            <Column backgroundColor="content" borderRadius="default">
              <BetInfoSection bet={bet} paddingBottom="base" />
              <Row contentDistribution="space-between" padding="small">
                <BreakdownValue value={dollarFormatter(wager)} label={copy.totalWager} valueFontVariation="bold" />
                <BreakdownValue
                  value={dollarFormatter(tokenValue)}
                  label={copy.maxTokenValue}
                  valueFontVariation="bold"
                  floatRight
                />
              </Row>
            </Column>
            <Row contentPosition="center" alignChildren="center" gap="siblingSpace">
              <DoubleArrow />
              <Text fontVariation="bold">{copy.willBecome}</Text>
              <DoubleArrow />
            </Row>
            <Row
              alignChildren="center"
              gap="siblingSpace"
              padding="small"
              borderRadius="default"
              backgroundColor="betBackInfoBox"
            >
              <Icon name="bonusBet" size={35} />
              <Column shrink>
                <Text fontVariation="bold">
                  {QVLocalisedString('generosity.BET_BACK.confirmationModal.confirmationSheet.payout', { payout })}
                </Text>
                <Expiry expiry={tokenExpirationDate} />
              </Column>
            </Row>
          </Column>
        </Column>
      </ScrollView>
      <Row padding="screenEdge" gap="siblingSpace" minHeight={84} contentPosition="center" alignChildren="center">
        {isRequesting ? (
          <ProgressView />
        ) : (
          <>
            <SheetButton type="tertiary" text={copy.dontUse} onInteraction={onDontUse} />
            <SheetButton
              type="secondary"
              text={copy.applyReward}
              subText={
                isLocationVerified
                  ? copy.settleBetNow
                  : QVLocalisedString('myBets.rewards.betBackToken.button.disabledGeolocation')
              }
              disabled={!isLocationVerified}
              onInteraction={onApply}
            />
          </>
        )}
      </Row>
    </>
  );
}
