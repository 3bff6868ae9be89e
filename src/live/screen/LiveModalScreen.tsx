/*
 * Lays out a modal screen with a title and close button on top, the caller's content in the middle
 * and the quick action container below. The content stands in a Row that fills the space given to
 * it.
 */
import type { ReactNode } from 'react';
import { ModalHeader } from '#/design-system/sheets/modal/ModalHeader';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { QVScreenBase, QVScreenBaseBody, QVScreenBaseHeader } from '#/navigation/frame/QVScreenBase';
import { useNavigation } from '#/navigation/router/useNavigation';
import { QuickActionContainer } from '#/navigation/tabs/QuickActionContainer';
import { QuickActionWrapper } from '#/navigation/tabs/QuickActionWrapper';

/** The frame of a screen over the tabs that follows a game. What is selected on it can be bet there. */
export function LiveModalScreen({ title, children }: { title: string; children: ReactNode }) {
  // Closing goes through the router, so callers pass no close handler.
  const { goBackWithinSite } = useNavigation();
  return (
    <QVScreenBase backgroundColor="content">
      <QVScreenBaseHeader>
        <ModalHeader title={title} height={52} showDivider={false} closeButtonAction={goBackWithinSite} />
      </QVScreenBaseHeader>
      <QVScreenBaseBody>
        <QuickActionWrapper
          variant="screen"
          mainContent={<Row fill>{children}</Row>}
          bottomContent={<QuickActionContainer />}
        />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
