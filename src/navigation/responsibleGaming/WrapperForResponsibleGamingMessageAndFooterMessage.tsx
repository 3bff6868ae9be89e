import { Column } from '#/design-system/sportsbook/layout/Column';
import { FooterMessage } from './FooterMessage';
import { ResponsibleGamingListFooter } from './ResponsibleGamingListFooter';

/** The end of a page: responsible gaming, then the regulator's message. */
export function WrapperForResponsibleGamingMessageAndFooterMessage({ showSession }: { showSession?: boolean }) {
  return (
    <Column paddingY={56} paddingX="screenEdge" gap={16}>
      <ResponsibleGamingListFooter showSession={showSession} />
      <FooterMessage centeredText />
    </Column>
  );
}
