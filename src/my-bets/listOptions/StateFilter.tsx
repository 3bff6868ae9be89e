import { useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { HostType } from '#/config/environment/hostTypes';
import { getKnownStates } from '#/config/staticConfig/siteDataSelectors';
import { Select } from '#/design-system/shared/selection/Select';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { createGetWalletLocations } from '#/store/session/sessionSelectors';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { createOtherStateSelectionHandler, makeStateSelectionDropdownOptions } from './otherStateSelection';

/** Leads to the bets that the customer placed in another region; nothing for who has none. */
export function StateFilter() {
  const { runtimeEnv } = useDependencies();
  const { navigate } = useNavigation();
  const dispatch = useStoreDispatch();
  const [getWalletLocations] = useState(createGetWalletLocations);
  const walletLocations = useStateSelector(getWalletLocations);
  const knownStates = useStateSelector(getKnownStates);
  const options = makeStateSelectionDropdownOptions(walletLocations);
  if (options.length === 0) return null;

  const showBetsOf = createOtherStateSelectionHandler({
    navigate,
    dispatch,
    walletLocations,
    knownStates,
    accountSite: runtimeEnv.getHost(HostType.ACCOUNT_WEB),
  });
  return (
    <Row alignChildren="center" gap="siblingSpace">
      <Text color="subCopy" fontSize="smallcopy">
        {QVLocalisedString('myBets.stateFilter')}
      </Text>
      <Select
        toggleButtonStyleProps={{ minHeight: 44 }}
        options={options.map(({ id, title }) => ({ id, text: title }))}
        activeOptionTitle={walletLocations.find(({ active }) => active)?.location}
        selectionPress={showBetsOf}
      />
    </Row>
  );
}
