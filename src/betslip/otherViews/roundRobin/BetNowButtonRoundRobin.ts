import * as roundRobin from '../../model/selectors/roundRobinSelectors';
import { roundRobinIsDisabled } from '../../placeButton/betButtonIsDisabled';
import { createPlaceBetButton } from '../../placeButton/createPlaceBetButton';
import { roundRobin as getBetsToPlace } from '../../placement/betDefinitions';

/** The place-bet button of the round robins. */
export const BetNowButtonRoundRobin = createPlaceBetButton({
  ...roundRobin,
  getBetsHaveChangesToAccept: roundRobin.betsHaveChangesToAccept,
  isDisabled: roundRobinIsDisabled,
  getBetsToPlace,
});
