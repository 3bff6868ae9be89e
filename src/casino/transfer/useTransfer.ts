import { useRoute } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { useDependencies } from '#/config/dependencies/DependencyContext';
import { getCasinoCrossSell } from '#/config/staticConfig/siteDataSelectors';
import type { TransferSettings } from '#/config/staticConfig/siteDataTypes';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { useScreenRouteKey } from '#/navigation/router/screenRoute';
import { useStateSelector } from '#/store/useStateSelector';

interface TransferOptions {
  /** The phone's back button does nothing: a game isn't ended by mistake. */
  ignoresBackButton?: boolean;
  /** The customer wants to leave. */
  onLeave?(): void;
  /** The banner that says so has been shown. */
  onBannerComplete?(): void;
}

interface Transfer {
  /** What the customer is told on the way in or out; nothing in between. */
  banner: TransferSettings | undefined;
  isLeaving: boolean;
  /** Tells the customer that the sportsbook follows, then closes the screen. */
  leave(): void;
  /** At once. */
  close(): void;
}

/** The way into the casino and back, for the screen that stands for it. The region says how long each takes. */
export function useTransfer({ ignoresBackButton, onLeave, onBannerComplete }: TransferOptions = {}): Transfer {
  const { router } = useDependencies();
  const routeKey = useScreenRouteKey();
  const { into, outOf } = useStateSelector(getCasinoCrossSell)?.transfer ?? {};
  const msInto = into?.holdForMs ?? 0;
  const msOutOf = outOf?.holdForMs ?? 0;
  const [isArriving, setIsArriving] = useState(msInto > 0);
  const [isLeaving, setIsLeaving] = useState(false);
  const isOnWayBack = isLeaving && !isArriving;

  // Who is led here again on the way out stays.
  const { params } = useRoute();
  const [cameWith, setCameWith] = useState(params);
  if (params !== cameWith) {
    setCameWith(params);
    setIsLeaving(false);
  }

  // This screen and no other, however often it is asked for.
  const close = () => router.closeScreen(routeKey);
  function leave() {
    if (isLeaving) return;
    onLeave?.();
    if (msOutOf > 0) setIsLeaving(true);
    else close();
  }

  useEffect(() => {
    if (!isArriving) return;
    const timer = setTimeout(() => setIsArriving(false), msInto);
    return () => clearTimeout(timer);
  }, [isArriving, msInto]);

  const complete = useEffectEvent(() => {
    onBannerComplete?.();
    close();
  });
  useEffect(() => {
    if (!isOnWayBack) return;
    const timer = setTimeout(() => complete(), msOutOf);
    return () => clearTimeout(timer);
  }, [isOnWayBack, msOutOf]);

  useBackOfScreen(ignoresBackButton ? undefined : leave);

  const banner = isArriving ? into : isOnWayBack ? outOf : undefined;
  return { banner, isLeaving, leave, close };
}
