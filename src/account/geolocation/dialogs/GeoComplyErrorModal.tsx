/*
 * Chooses the content of the location error dialog from the data that came with it. Errors of the
 * type failure are set aside; if others remain, they are listed under a text for the current
 * product, and if not, general tips are shown. The container gets the dialog itself and whether
 * trying again is ruled out.
 */
import { Product } from '#/config/environment/product';
import { getCurrentProduct } from '#/config/session/sessionSelectors';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import type { DialogConfig } from '#/navigation/model/alertSlice';
import { useStateSelector } from '#/store/useStateSelector';
import type { GeolocationError } from '../../model/geolocationSlice';
import { ErrorBody } from './ErrorBody';
import { GeolocationRejectionList } from './GeolocationRejectionList';
import { LocationErrorHeading } from './LocationErrorHeading';
import { NativeModalContainer } from './NativeModalContainer';
import { notVerifiedTips } from './tips';

const copyGroups = {
  [Product.CASINO]: 'geoComply.errorModal.contactSupport.casino',
  [Product.RACING]: 'geoComply.errorModal.contactSupport.racing',
  [Product.SB]: 'geoComply.errorModal.contactSupport.sportsbook',
} as const;

/** Stands over the reasons that the location service gives. */
function ContactSupportBody() {
  const { title, subHeading } = QVLocalisedString(copyGroups[useStateSelector(getCurrentProduct)]);
  return (
    <Column gap="base">
      <LocationErrorHeading title={title} webIcon="mapAndCross" />
      <Text lineHeight={22} color="copyDarkBackground">
        {subHeading}
      </Text>
    </Column>
  );
}

/**
 * The shape that the dialog's data is taken to have. It is only asserted, not checked, so whoever
 * opens the dialog must keep to these names.
 */
interface LocationErrors {
  troubleShooter?: readonly GeolocationError[];
  hasNonRetryableError?: boolean;
}

/** After a failed location check: the reasons of the location service, or general advice where it gave none. */
export function GeoComplyErrorModal(dialog: DialogConfig) {
  // A dialog without data ends up with an empty list, and so with the general tips.
  const { troubleShooter = [], hasNonRetryableError } = (dialog.dialogData ?? {}) as LocationErrors;
  // With one failure and one other error, only the other is listed; with failures alone the list
  // is empty and the tips appear instead.
  const reasons = troubleShooter.filter((error) => error.type !== 'failure');
  return (
    <NativeModalContainer dialog={dialog} isNotRetriable={hasNonRetryableError}>
      {reasons.length > 0 ? (
        <>
          <ContactSupportBody />
          <GeolocationRejectionList list={reasons} />
        </>
      ) : (
        <ErrorBody
          subTitle={QVLocalisedString('geoComply.errorModal.notVerified.subHeading')}
          tips={notVerifiedTips()}
        />
      )}
    </NativeModalContainer>
  );
}
