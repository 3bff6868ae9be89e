import { StyleSheet, View } from 'react-native';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { Button, Column, Heading, Icon, Text } from '#/design-system/sportsbook';

interface MaintenanceModeScreenProps {
  title: string;
  description: string;
  showCasinoCTA: boolean;
  onOpenCasino(): void;
}

export function MaintenanceModeScreen({ title, description, showCasinoCTA, onOpenCasino }: MaintenanceModeScreenProps) {
  const { backgroundColors } = useStyleTheme();
  return (
    <View style={[StyleSheet.absoluteFill, { backgroundColor: backgroundColors.plain }]}>
      <Column fill alignChildren="center" contentPosition="center" padding="screenEdge">
        <Icon name="sbLogo" width={160} height={42} />
        <Heading textAlign="center">{title}</Heading>
        <Text textAlign="center">{description}</Text>
        <Text textAlign="center">{QVLocalisedString('maintenance.signOff')}</Text>
        {showCasinoCTA && (
          <Column alignChildren="center">
            <Text textAlign="center">{QVLocalisedString('maintenance.navigateCasinoPrompt')}</Text>
            <Button type="primary" onInteraction={onOpenCasino}>
              {QVLocalisedString('maintenance.casinoButton')}
            </Button>
          </Column>
        )}
      </Column>
    </View>
  );
}
