import { ModuleNames } from '#/analytics';
import { Box, Column, Row, RowDivider, SectionSpace, Text } from '#/design-system/sportsbook';
import { WrapperForResponsibleGamingMessageAndFooterMessage } from '#/navigation/responsibleGaming/WrapperForResponsibleGamingMessageAndFooterMessage';
import { AccountBalance } from '../balance/AccountBalance';
import { AddWithdrawFunds } from '../balance/AddWithdrawFunds';
import { Logout } from '../balance/Logout';
import { GenerosityList } from '../rewardsList/GenerosityList';
import { VIPList } from '../vip/VIPList';
import { AbsoluteLink } from './AbsoluteLink';
import { AccountLinks } from './AccountLinks';
import { type ListRow, VM } from './listRows';

export function itemRenderer(row: ListRow) {
  switch (row.kind) {
    case VM.AccountBalance:
      return <AccountBalance />;
    case VM.AccountAddWithdrawFunds:
      return <AddWithdrawFunds />;
    case VM.GenerosityBalances:
      return <GenerosityList moduleName={ModuleNames.ACCOUNT} />;
    case VM.VIPList:
      return <VIPList />;
    case VM.AccountLinksHeader:
      return (
        <Row backgroundColor="content" paddingX="screenEdge" paddingTop="base" paddingBottom="siblingSpace">
          <Text accessibilityRole="header" fontVariation="bold" fontSize="subheading" color="copy">
            {row.title}
          </Text>
        </Row>
      );
    case VM.AccountLinks:
      return <AccountLinks title={row.title} route={row.route} newButton={row.newButton} />;
    case VM.AbsoluteLink:
      return <AbsoluteLink linkDetails={row.linkDetails} />;
    case VM.GroupSpacer:
      return (
        <Column width="100%">
          <RowDivider fullWidth />
          <SectionSpace />
          <SectionSpace />
          <RowDivider fullWidth />
        </Column>
      );
    case VM.Separator:
      return (
        <Box width="100%" backgroundColor="plain">
          <RowDivider fullWidth={row.isFullLength} />
        </Box>
      );
    case VM.SectionSpace:
      return <SectionSpace />;
    case VM.AccountLogout:
      return (
        <Row backgroundColor="plain" borderBottomWidth={1} borderBottomColor="internal">
          <Logout caller="mobile-view" iconPosition="right" />
        </Row>
      );
    case VM.AccountResponsibleGaming:
      return <WrapperForResponsibleGamingMessageAndFooterMessage showSession={false} />;
    default:
      return null;
  }
}
