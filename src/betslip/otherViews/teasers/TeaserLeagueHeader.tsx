import { getTeaserCompetition } from '#/config/staticConfig/siteDataSelectors';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { toIconName } from '#/design-system/sportsbook/icons/iconSets';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { SpreadStepper } from './SpreadStepper';

/** The league that a teaser is about, and the points that it gives. */
export function TeaserLeagueHeader({ groupId, competitionId }: { groupId: number; competitionId?: string }) {
  const { name, iconId } = useStateSelector((state) => getTeaserCompetition(state, competitionId)) ?? {};
  return (
    <Row
      minHeight={52}
      alignChildren="center"
      paddingRight="screenEdge"
      paddingY="siblingSpace"
      backgroundColor="plain"
      borderTopWidth={1}
      borderBottomWidth={1}
      borderColor="internal"
    >
      <Row width={49} contentPosition="center">
        {iconId ? <Icon name={toIconName(iconId)} size={25} fill="copy" /> : null}
      </Row>
      <Text fill fontSize="subheading" fontVariation="bold" accessibilityRole="header">
        {name}
      </Text>
      <SpreadStepper groupId={groupId} />
    </Row>
  );
}
