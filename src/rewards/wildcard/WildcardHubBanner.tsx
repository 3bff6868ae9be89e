import { StyleSheet } from 'react-native';
import { selectIsSportsbookLocationVerified } from '#/account/model/geolocationSelectors';
import { Flag } from '#/config/flags/flag';
import { useFeatureFlag } from '#/config/flags/useFeatureFlag';
import { isNative } from '#/config/platform/platformChecks';
import { RouteNames } from '#/config/routes/routeNames';
import { isLoggedIn } from '#/config/session/sessionSelectors';
import { roomForText } from '#/config/theme/textScale';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { InformationButton } from '#/design-system/sportsbook/buttons/InformationButton';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Row } from '#/design-system/sportsbook/layout/Row';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import type { GameTile } from '#/services/promotions/promotionDocuments';
import { useStateSelector } from '#/store/useStateSelector';
import { selectGenerosityGames } from '../model/promotionSelectors';

const Line = (props: { children: string; fontSize: 'subtitle' | 'subheading'; isBold?: boolean }) => (
  <Text color="heading" fontSize={props.fontSize} fontVariation={props.isBold ? 'bold' : 'default'}>
    {props.children}
  </Text>
);

/** The way into the game: once the customer's location is known, as the reward is money. */
function Invitation({ tile, promoCode }: { tile: GameTile; promoCode: string | undefined }) {
  const { navigate } = useNavigation();
  const isLocated = useStateSelector(selectIsSportsbookLocationVerified);
  const { callToAction = '', callToActionRoute } = tile;
  return (
    <Row alignChildren="center">
      <Button
        type="secondary"
        text={callToAction}
        disabled={!isLocated || !callToActionRoute}
        onInteraction={() => callToActionRoute && navigate(callToActionRoute.name, callToActionRoute.routeParams ?? {})}
      />
      <InformationButton
        accessibilityLabel={QVLocalisedString('generosity.games.wildcard.hubBanner.accessibilityLabel')}
        onInteraction={() => navigate(RouteNames.PROMOTION_DETAILS, { promoCode })}
      />
    </Row>
  );
}

/** Invites to the game of cards; after it, says what became of it. */
export function WildcardHubBanner() {
  const game = useStateSelector(selectGenerosityGames);
  const isOffered = useFeatureFlag(Flag.FEZZA_STIMULUS) === true;
  const isCustomer = useStateSelector(isLoggedIn);
  const tile = game?.content?.rewardHubTile;
  if (!isNative || !isOffered || !isCustomer || !tile || game.status === 'INELIGIBLE') return null;
  return (
    <Row
      minHeight={roomForText(88)}
      margin="siblingSpace"
      padding="small"
      gap="small"
      alignChildren="center"
      overflow="hidden"
      backgroundColor="promotional"
      borderWidth={1}
      borderRadius={4}
      borderColor="rewardsIconBorder"
    >
      <Image src={tile.backgroundImage?.url} style={styles.background} aria-hidden />
      {tile.icon?.url && <Image src={tile.icon.url} resizeMode="contain" style={styles.icon} aria-hidden />}
      <Column fill>
        <Line fontSize="subtitle" isBold>
          {(tile.titleTop ?? '').toLocaleUpperCase('en-US')}
        </Line>
        <Line fontSize="subheading" isBold>
          {(tile.titleBottom ?? '').toLocaleUpperCase('en-US')}
        </Line>
      </Column>
      {game.status === 'ELIGIBLE' ? (
        <Invitation tile={tile} promoCode={game.promotionCode} />
      ) : (
        <Column shrink>
          <Line fontSize="subtitle" isBold>
            {tile.bodyTop ?? ''}
          </Line>
          <Line fontSize="subtitle">{tile.bodyBottom ?? ''}</Line>
        </Column>
      )}
    </Row>
  );
}

const styles = StyleSheet.create({
  background: { position: 'absolute', top: 0, right: 0, bottom: 0, width: '50%' },
  icon: { width: 40, height: 40 },
});
