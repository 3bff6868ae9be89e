/*
 * Draws the bar that stands for the closed betslip and opens the betslip route when pressed. It
 * shows the stored selection count and one price, that of the fast bet if there is one and of the
 * parlay otherwise. With no selections it draws nothing.
 */
import { RouteNames } from '#/config/routes/routeNames';
import { Counter } from '#/design-system/sportsbook/buttons/Counter';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { type BetKey, BetStateId } from '#/store/maths/betInput';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { getPriceFromBetKey } from '../model/selectors/betKeySelectors';
import { getFastBetKey } from '../model/selectors/fastBetSelectors';

/**
 * Stands in when the state yields no fast bet key, so that the price selector is handed a key in
 * every case.
 */
const noBet: BetKey = { id: BetStateId.PARLAY };
/**
 * The key is looked up inside the selector, so the price follows when another bet becomes the fast
 * bet, not just when odds move.
 */
const getShownPrice = (state: RootState) => getPriceFromBetKey(getFastBetKey(state) ?? noBet)(state);

/** The closed betslip, above the tabs: how much is on it, at which price, and the way to it. */
export function QuickActionContainer() {
  const { navigate } = useNavigation();
  const count = useStateSelector(({ betslip }) => betslip.selectionCount);
  const price = useStateSelector(getShownPrice);
  // Has to stay below the hooks, which must run in the same order at every render, also when the
  // bar is hidden.
  if (count === 0) return null;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={QVLocalisedString('betActionButton.goToBetslip')}
      onInteraction={() => navigate(RouteNames.BETSLIP)}
    >
      <Row height={52} alignChildren="center" gap="small" paddingX="screenEdge" backgroundColor="primary">
        <Counter counter={String(count)} />
        <Text fill fontVariation="bold" color="copyDarkBackground">
          {QVLocalisedString('betActionButton.betSlip')}
        </Text>
        <Text fontVariation="bold" color="copyDarkBackground">
          {price}
        </Text>
        <Icon name="arrowRight" width={6} height={12} fill="copyDarkBackground" />
      </Row>
    </Touchable>
  );
}
