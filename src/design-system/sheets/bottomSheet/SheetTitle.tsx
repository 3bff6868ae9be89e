import { Row } from '../../sportsbook/layout/Row';
import { Touchable } from '../../sportsbook/press/Touchable';
import { Text } from '../../sportsbook/text/Text';

interface SheetTitleProps {
  title: string;
  closeText: string;
  /** Read out before the title, so that it is heard what closes. */
  closeLabel?: string;
  onClose(): void;
}

/** The handle of a sheet of choices, which stays while they scroll: what they are about, and the way out without one. */
export const SheetTitle = ({ title, closeText, closeLabel = closeText, onClose }: SheetTitleProps) => (
  <Row
    gap="siblingSpace"
    borderBottomWidth={1}
    borderBottomColor="internal"
    alignChildren="center"
    paddingX="screenEdge"
  >
    {/* As wide as the other side: the title stands in the middle of the sheet. */}
    <Row fill minWidth={44} />
    <Text
      shrink
      fontSize="subheading"
      fontVariation="bold"
      color="heading"
      textAlign="center"
      accessibilityRole="header"
    >
      {title}
    </Text>
    <Row fill minWidth={44} contentPosition="end">
      <Touchable
        onInteraction={onClose}
        minHeight={44}
        contentPosition="center"
        accessibilityRole="button"
        accessibilityLabel={`${closeLabel} ${title}`}
      >
        <Text color="link">{closeText}</Text>
      </Touchable>
    </Row>
  </Row>
);
