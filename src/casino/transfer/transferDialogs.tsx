import { type ReactNode, useEffect, useEffectEvent } from 'react';
import { Product } from '#/config/environment/product';
import { isNative } from '#/config/platform/platformChecks';
import type { CrossSellSettings } from '#/config/staticConfig/siteDataTypes';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { isOpenable, openExternalUrl } from '#/shell/openExternalUrl';
import { useStoreDispatch } from '#/store/useStoreDispatch';
import { alertActions, type DialogConfig } from '#/navigation/model/alertSlice';
import { TransferScreenBody } from './TransferScreenBody';

interface TransferProps {
  dialogId: string;
  settings?: CrossSellSettings;
  /** Shown until the other product opens. */
  children: ReactNode;
}

function Transfer({ dialogId, settings: { webLink, transfer } = {}, children }: TransferProps) {
  const dispatch = useStoreDispatch();
  const holdForMs = transfer?.into?.holdForMs ?? 0;

  const leave = useEffectEvent(() => {
    const close = () => void dispatch(alertActions.removeAlertId(dialogId));
    if (webLink && !isNative && isOpenable(webLink)) {
      // Browsers keep a page as it was left, for the way back.
      globalThis.addEventListener('pageshow', close, { once: true });
      return globalThis.location.assign(webLink);
    }
    if (webLink) void openExternalUrl(webLink);
    // An installed app is still there when the customer comes back.
    close();
  });
  useEffect(() => {
    const timer = setTimeout(() => leave(), holdForMs);
    return () => clearTimeout(timer);
  }, [holdForMs, webLink]);

  if (holdForMs === 0) return null;
  return (
    <Column width="100%" height="100%">
      {children}
    </Column>
  );
}

export function transferToXSellDialog({ id, dialogData }: DialogConfig) {
  const { xSellSettings, xSellProduct } = dialogData as { xSellSettings?: CrossSellSettings; xSellProduct: Product };
  return (
    <Transfer dialogId={id} settings={xSellSettings}>
      <TransferScreenBody toXSell transferSettings={xSellSettings?.transfer?.into} xSellProduct={xSellProduct} />
    </Transfer>
  );
}

export function transferToCasinoDialog({ id, dialogData }: DialogConfig) {
  const { casinoSettings } = dialogData as { casinoSettings?: CrossSellSettings };
  const { partnerLogo, transfer } = casinoSettings ?? {};
  return (
    <Transfer dialogId={id} settings={casinoSettings}>
      <TransferScreenBody transferSettings={{ partnerLogo, ...transfer?.into }} xSellProduct={Product.CASINO} />
    </Transfer>
  );
}
