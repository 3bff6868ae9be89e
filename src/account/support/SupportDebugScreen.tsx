/*
 * Lays out a padded column inside the screen frame, with a bold heading above the shared Version
 * component. It takes no props and holds no state, so there is nothing to load or clean up. The
 * heading's words come from the localised strings, and its header role lets screen readers treat
 * it as a heading.
 */
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Version } from '#/design-system/shared/page/Version';
import { Text } from '#/design-system/sportsbook/text/Text';
import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';

/** What the support team asks a customer for. */
export default function SupportDebugScreen() {
  return (
    <QVScreenBase>
      <QVScreenBaseBody>
        <Column fill width="100%" paddingLeft="screenEdge">
          <Text
            color="heading"
            fontSize="subheading"
            fontVariation="bold"
            marginTop="screenEdge"
            marginBottom="siblingSpace"
            accessibilityRole="header"
          >
            {QVLocalisedString('app.supportDebug.version')}
          </Text>
          <Version />
        </Column>
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
