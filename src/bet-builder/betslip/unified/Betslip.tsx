import type { ComponentProps, ReactNode } from 'react';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { Box } from '#/design-system/talvora';
import { BetslipOverlay } from '#/betslip/notices/BetslipOverlay';
import { BetslipFooter } from './footer/BetslipFooter';
import { BetslipBody, type BetslipBodyProps } from './list/BetslipBody';
import { UnifiedBetslipHeader, type UnifiedBetslipHeaderProps } from './UnifiedBetslipHeader';

interface BetslipProps {
  headerProps: UnifiedBetslipHeaderProps;
  bodyProps?: Omit<BetslipBodyProps, 'bonusFunds'>;
  /** Needed as soon as there is something to bet on. */
  footerProps?: Omit<ComponentProps<typeof BetslipFooter>, 'rewards'>;
  overlayProps: ComponentProps<typeof BetslipOverlay>;
  rewards?: ReactNode;
  bonusFunds?: ReactNode;
  banner?: ReactNode;
}

/** A whole betslip from the records of the screen that owns it. That the location is checked, the screen's frame says. */
export function Betslip({
  headerProps,
  bodyProps = { sections: [] },
  footerProps,
  overlayProps,
  rewards,
  bonusFunds,
  banner,
}: BetslipProps) {
  const { bottom, left, right } = useSafeInsets();
  return (
    <Box flex={1} pl={left} pr={right}>
      <UnifiedBetslipHeader {...headerProps} />
      {banner}
      <BetslipBody {...bodyProps} bonusFunds={bonusFunds} />
      {footerProps && bodyProps.sections.length > 0 && <BetslipFooter {...footerProps} rewards={rewards} />}
      <BetslipOverlay {...overlayProps} />
      <Box height={bottom} bg="backgroundSurface" />
    </Box>
  );
}
