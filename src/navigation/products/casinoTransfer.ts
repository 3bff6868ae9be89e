import { Product } from '#/config/environment/product';
import { getCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import type { CrossSellSettings } from '#/config/staticConfig/siteDataTypes';
import type { RootState } from '#/store/storeTypes';
import { useStateSelector } from '#/store/useStateSelector';
import { type DialogConfig, DialogContentStyle } from '../model/alertSlice';
import { DialogConstants } from '../model/DialogConstants';

/** How the region's customers get to the casino, by another way in when one is given. */
export function useCasinoSettings(webLink?: string): CrossSellSettings | undefined {
  const settings = useStateSelector(getCasinoCrossSell);
  return settings && webLink ? { ...settings, webLink } : settings;
}

/** The dialog that covers the window while the customer is taken to the casino. */
export function getCasinoAlertConfig(isXSell: boolean, xSellSettings: CrossSellSettings): DialogConfig {
  return {
    id: isXSell ? DialogConstants.DIALOG_ID_TRANSFER_TO_XSELL : DialogConstants.DIALOG_ID_TRANSFER_TO_CASINO,
    contentStyle: DialogContentStyle.Modal,
    modalProps: {
      shouldCloseOnOverlayClick: false,
      fullWidth: true,
      fullHeight: true,
      contentStyles: { maxWidth: undefined, maxHeight: undefined },
    },
    dialogData: isXSell ? { xSellSettings, xSellProduct: Product.CASINO } : { casinoSettings: xSellSettings },
    buttons: [],
  };
}

const transferDialogs: readonly string[] = [
  DialogConstants.DIALOG_ID_TRANSFER_TO_XSELL,
  DialogConstants.DIALOG_ID_TRANSFER_TO_CASINO,
];

/** Whether that dialog is open, or waits for an earlier one to be closed. */
export const isOnWayToCasino = ({ alert }: RootState) =>
  [alert.dialog, ...alert.dialogQueue].some((dialog) => dialog && transferDialogs.includes(dialog.id));
