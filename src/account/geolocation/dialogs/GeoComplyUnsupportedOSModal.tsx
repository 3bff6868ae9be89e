import type { DialogConfig } from '#/navigation/model/alertSlice';
import { NativeModalContainer } from './NativeModalContainer';
import { ErrorBody } from './ErrorBody';

/** Tells that no check can pass on this device, and what can be done about it. */
export function GeoComplyUnsupportedOSModal(dialog: DialogConfig) {
  const { subTitle, tips } = QVLocalisedString('geoComply.errorModal.unsupportedOS');
  return (
    <NativeModalContainer dialog={dialog}>
      <ErrorBody subTitle={subTitle} tips={[{ text: tips.update }, { text: tips.otherDevice }]} />
    </NativeModalContainer>
  );
}
