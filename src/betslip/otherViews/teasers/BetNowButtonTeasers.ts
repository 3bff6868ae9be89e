import * as teasers from '../../model/selectors/teaserSelectors';
import { teasersIsDisabled } from '../../placeButton/betButtonIsDisabled';
import { createPlaceBetButton } from '../../placeButton/createPlaceBetButton';
import { teaser as getBetsToPlace } from '../../placement/betDefinitions';

/** The place-bet button of the teasers. */
export const BetNowButtonTeasers = createPlaceBetButton({
  ...teasers,
  getBetsHaveChangesToAccept: teasers.betsHaveChangesToAccept,
  isDisabled: teasersIsDisabled,
  getBetsToPlace,
});
