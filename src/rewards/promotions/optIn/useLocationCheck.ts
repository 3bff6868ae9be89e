import { selectIsLocated } from '#/account/model/geolocationSelectors';
import LocalisedString from '#/config/copy/LocalisedString';
import { getAppPart } from '#/config/dependencies/appPart';
import { isMobileWeb } from '#/config/platform/platformChecks';
import { useStateSelector } from '#/store/useStateSelector';
import { useStoreDispatch } from '#/store/useStoreDispatch';

/** Rewards are money: who takes one must be where bets are allowed. A press on the button checks that again. */
export function useLocationCheck() {
  const dispatch = useStoreDispatch();
  return {
    isLocated: useStateSelector(selectIsLocated),
    locationButton: {
      type: 'secondary',
      numberOfLinesText: 2,
      // A phone's browser can't check where a customer is: it says where offers are taken.
      text: LocalisedString(
        isMobileWeb ? 'promotions.optInWithAppButtonText' : 'promotions.geoLocationNotVerifiedOptInButtonText',
      ),
      onInteraction() {
        const checkLocation = getAppPart('checkLocationAgain');
        if (checkLocation) dispatch(checkLocation('Promotion'));
      },
    },
  } as const;
}
