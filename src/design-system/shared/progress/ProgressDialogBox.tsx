/*
 * Centres a box with a heading, an optional second line and the progress dots in a column that
 * fills its parent. The heading also goes to useAnnouncement, as the box may appear without the
 * customer touching anything. The column has no background, so what lies behind stays visible
 * around the box.
 */
import { useAnnouncement } from '../../accessibility/useAnnouncement';
import { Column } from '../../sportsbook/layout/Column';
import { Text } from '../../sportsbook/text/Text';
import { ProgressView } from './ProgressView';

interface ProgressDialogBoxProps {
  headerText: string;
  /**
   * An empty string counts as absent: the line is left out and the margins are those of a heading
   * alone.
   */
  subheaderText?: string;
}

/** Says what the customer is waiting for, over the rest of the screen. */
export function ProgressDialogBox({ headerText, subheaderText }: ProgressDialogBoxProps) {
  // Only the heading is passed on; the second line is not part of the announcement.
  useAnnouncement(headerText);
  return (
    <Column fill alignChildren="center" contentPosition="center" accessibilityRole="alert">
      <Column width="80%" backgroundColor="plain" borderRadius={5}>
        <Column
          alignChildren="center"
          minHeight={50}
          marginX="small"
          marginBottom="largePlus"
          marginTop={subheaderText ? 'large' : 'base'}
        >
          <Text
            textAlign="center"
            fontVariation="bold"
            fontSize="title"
            color="copy"
            marginBottom={subheaderText ? 'smaller' : 'small'}
          >
            {headerText}
          </Text>
          {subheaderText ? (
            <Text textAlign="center" fontSize="subtitle" color="copy" marginBottom="small">
              {subheaderText}
            </Text>
          ) : null}
          <ProgressView />
        </Column>
      </Column>
    </Column>
  );
}
