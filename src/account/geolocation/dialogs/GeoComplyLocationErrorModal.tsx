import type { DialogConfig } from '#/navigation/model/alertSlice';
import { NativeModalContainer } from './NativeModalContainer';
import { ErrorBody } from './ErrorBody';
import { getLocationErrorContent } from './tips';

/** Leads the customer through the settings that keep the app from locating the phone. */
export function GeoComplyLocationErrorModal(dialog: DialogConfig) {
  const content = getLocationErrorContent(dialog.dialogData);
  return (
    <NativeModalContainer dialog={dialog}>
      {content && <ErrorBody subTitle={content.title} tips={content.tips} numberedList />}
    </NativeModalContainer>
  );
}
