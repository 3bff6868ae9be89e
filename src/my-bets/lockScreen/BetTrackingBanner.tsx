import { Icon, type IconProps } from '#/design-system/sportsbook/icons/Icon';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { ScrollView } from '#/design-system/sportsbook/lists/ScrollView';
import { Text } from '#/design-system/sportsbook/text/Text';
import { buttonRenderer } from '#/navigation/dialogs/buttonRenderer';
import type { DialogConfig } from '#/navigation/model/alertSlice';

export interface TrackingBannerContent {
  illustration: Pick<IconProps, 'name' | 'fill'>;
  subtitles: readonly string[];
  /** They are a list to read, not a message. */
  isList?: boolean;
}

/** Tells of following bets outside the app, below a picture of what that looks like. */
export function BetTrackingBanner({ id, title, buttons, dialogData }: DialogConfig) {
  const { illustration, subtitles, isList = false } = dialogData as TrackingBannerContent;
  return (
    <Column shrink backgroundColor="modal" borderRadius="default" overflow="hidden" accessibilityViewIsModal>
      <ScrollView style={{ flexGrow: 0, flexShrink: 1 }}>
        <Column alignChildren="center" padding="base" backgroundColor="informationBackground">
          <Icon {...illustration} />
        </Column>
        <Column paddingX="screenEdge" paddingTop="base" gap="siblingSpace">
          <Text
            fontSize="subheading"
            fontVariation="bold"
            color="heading"
            textAlign="center"
            accessibilityRole="header"
          >
            {title}
          </Text>
          {subtitles.map((text) => (
            <Text key={text} color="copy" textAlign={isList ? 'left' : 'center'}>
              {text}
            </Text>
          ))}
        </Column>
      </ScrollView>
      <Column padding="screenEdge" gap="siblingSpace">
        {buttonRenderer(id, buttons, true)}
      </Column>
    </Column>
  );
}
