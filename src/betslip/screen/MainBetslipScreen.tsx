import { KeyboardAvoidingList } from '#/design-system/sportsbook';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Touchable } from '#/design-system/sportsbook/press/Touchable';
import { Text } from '#/design-system/sportsbook/text/Text';
import { EventCategories, EventNames } from '#/analytics';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { OptimisticDeleteProvider } from '../deletion/OptimisticDeleteProvider';
import { betslipActions } from '../model/betslipSlice';
import { getNumberOfSelectionsInBetslip } from '../model/selectors/betslipSelectors';
import { MainBetslipFooter } from '../placeButton/MainBetslipFooter';
import { betslipItemRenderer } from './cells/renderItem';
import { betslipItemKeyExtractor } from './items/betslipItemKeyExtractor';
import { useBetslipItems } from './items/useBetslipItems';

function RemoveAllSelections() {
  const { analytics } = useDependencies();
  const dispatch = useStoreDispatch();
  const { goBackWithinSite } = useNavigation();
  function removeAll() {
    analytics.log(EventNames.REMOVED_ALL_SELECTIONS, { eventCategory: EventCategories.BET });
    dispatch(betslipActions.clearBetslip());
    goBackWithinSite();
  }
  return (
    <Touchable
      direction="row"
      accessibilityRole="button"
      minHeight={52}
      alignChildren="center"
      contentPosition="center"
      gap="siblingSpace"
      onInteraction={removeAll}
    >
      <Icon name="Delete" size={17} fill="error" />
      <Text color="error">{QVLocalisedString('betSlipContainer.straights.removeselections')}</Text>
    </Touchable>
  );
}

const EmptyBetslip = () => (
  <Column fill contentPosition="center" alignChildren="center" gap="small" backgroundColor="screen">
    <Icon name="emptyStateCoupons" size={120} />
    <Text fontSize="title">{QVLocalisedString('emptyBetSlip.straights.title')}</Text>
    <Text color="subCopy">{QVLocalisedString('emptyBetSlip.straights.subtitle')}</Text>
  </Column>
);

function BetslipBody() {
  return (
    <KeyboardAvoidingList
      items={useBetslipItems()}
      keyExtractor={betslipItemKeyExtractor}
      itemRenderer={betslipItemRenderer}
      footerComponent={<RemoveAllSelections />}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="on-drag"
    />
  );
}

/** All selections of the customer, what can be bet on them, and the button that places the bets. */
export default function MainBetslipScreen() {
  const { goBackWithinSite } = useNavigation();
  const selectionCount = useStateSelector(getNumberOfSelectionsInBetslip);
  const title = `${QVLocalisedString('betActionButton.betSlip')}${selectionCount > 0 ? ` (${selectionCount})` : ''}`;
  return (
    <QVScreenBase safePaddingTop={isAndroidDevice}>
      <QVScreenBaseHeader>
        <ModalHeader title={title} closeButtonAction={goBackWithinSite} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        {selectionCount === 0 ? (
          <EmptyBetslip />
        ) : (
          <OptimisticDeleteProvider betslipType="EMS">
            <Column fill backgroundColor="screen">
              <BetslipBody />
              <MainBetslipFooter />
            </Column>
          </OptimisticDeleteProvider>
        )}
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
