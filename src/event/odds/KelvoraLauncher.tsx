import { useState } from 'react';
import { staticImage } from '#/config/environment/staticImage';
import { RouteNames } from '#/config/routes/routeNames';
import type { ImageEntity } from '#/config/staticConfig/siteDataTypes';
import { Button } from '#/design-system/sportsbook/buttons/Button';
import { Image } from '#/design-system/sportsbook/images/Image';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useNavigation } from '#/navigation/router/useNavigation';
import { getEventTypeId } from '#/store/content/eventSelectors';
import { useStateSelector } from '#/store/useStateSelector';

const pictureStyle = { width: '100%', height: 150 } as const;

export function buildLauncherImageEntity(eventTypeId: number): ImageEntity {
  const at = (scale: string) =>
    staticImage(`/images/obp/kelvora/launchers/${eventTypeId}/launcher-small.png.@${scale}`);
  return { width: 0, height: 0, 'url@1x': at('1x'), 'url@2x': at('2x'), 'url@3x': at('3x') };
}

/** Leads from a game's odds to the bet builder. */
export function KelvoraLauncher({ eventId }: { eventId: number }) {
  const { navigate } = useNavigation();
  const eventTypeId = useStateSelector((state) => getEventTypeId(state, { eventId }));
  const [hasPicture, setHasPicture] = useState(true);
  const isPictureShown = hasPicture && eventTypeId !== undefined;
  return (
    <Column backgroundColor="prominentCardBannerColor">
      {isPictureShown && (
        <Image
          imageEntity={buildLauncherImageEntity(eventTypeId)}
          resizeMode="cover"
          style={pictureStyle}
          aria-hidden
          onError={() => setHasPicture(false)}
        />
      )}
      <Column
        gap="siblingSpace"
        paddingX="screenEdge"
        paddingTop={isPictureShown ? 'base' : 'screenEdge'}
        paddingBottom="screenEdge"
      >
        <Text color="copyDarkBackground" fontSize="smallheading" fontVariation="bold" textAlign="center">
          {QVLocalisedString('obp.kelvoraLauncher.header')}
        </Text>
        <Text color="copyDarkBackground" fontSize="subheading" textAlign="center">
          {QVLocalisedString('obp.kelvoraLauncher.row1')}
        </Text>
        <Text color="copyDarkBackground" fontSize="subheading" textAlign="center">
          {QVLocalisedString('obp.kelvoraLauncher.row2')}
        </Text>
        <Button
          type="secondary"
          fill
          height={44}
          text={QVLocalisedString('obp.kelvoraLauncher.buttonText')}
          onInteraction={() => navigate(RouteNames.KELVORA, { eventId })}
        />
      </Column>
    </Column>
  );
}
