import { BodyText, Card, CardContent, HeaderText, Touchable } from '#/design-system/talvora';

interface DescriptiveButtonProps {
  label: string;
  description: string;
  onClick: () => void;
}

/** A button that says what it does, on a card of its own. */
export const DescriptiveButton = ({ label, description, onClick }: DescriptiveButtonProps) => (
  <Touchable accessibilityRole="button" width={190} onPress={() => onClick()}>
    <Card flexGrow={1} borderRadius="borderRadius020" boxShadow="elevationsBottomLow">
      <CardContent>
        <HeaderText color="contentDefault">{label}</HeaderText>
        <BodyText color="contentDefault">{description}</BodyText>
      </CardContent>
    </Card>
  </Touchable>
);
