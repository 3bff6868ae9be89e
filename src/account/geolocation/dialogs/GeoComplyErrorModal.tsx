import type { DialogConfig } from '#/navigation/model/alertSlice';
import type { GeolocationError } from '../../model/geolocationSlice';
import { ContactSupportBody } from './ContactSupportBody';
import { ErrorBody } from './ErrorBody';
import { GeolocationRejectionList } from './GeolocationRejectionList';
import { NativeModalContainer } from './NativeModalContainer';
import { notVerifiedTips } from './tips';

interface LocationErrors {
  troubleShooter?: readonly GeolocationError[];
  hasNonRetryableError?: boolean;
}

/** After a failed location check: the reasons of the location service, or general advice where it gave none. */
export function GeoComplyErrorModal(dialog: DialogConfig) {
  const { troubleShooter = [], hasNonRetryableError } = (dialog.dialogData ?? {}) as LocationErrors;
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
