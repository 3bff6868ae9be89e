import { BackHandler, StyleSheet, View } from 'react-native';
import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { getSportsbookCountry } from '#/config/session/sessionSelectors';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useBackOfScreen } from '#/design-system/layers/useLayer';
import { Button, Column, Heading, Icon, Text } from '#/design-system/sportsbook';
import { useStatusBarOn } from '#/navigation/frame/StatusBarOn';
import { getQuickLinkDetails } from '#/navigation/quickLinks/getQuickLinkDetails';
import { QuickLink } from '#/navigation/quickLinks/QuickLink';
import { maintenanceZIndex } from '#/design-system/sportsbook/constants/layers';
import { LinkType } from '#/store/static/linkTypes';
import { useStateSelector } from '#/store/useStateSelector';

interface MaintenanceModeScreenProps {
  title: string;
  description: string;
  showCasinoCTA: boolean;
  onOpenCasino(): void;
}

function SupportChannel() {
  const isCanada = useStateSelector(getSportsbookCountry) === EnvironmentCountry.CANADA;
  const title = QVLocalisedString('maintenance.X');
  return (
    <Column alignChildren="center" gap="small">
      <Text textAlign="center">{QVLocalisedString('maintenance.followUs')}</Text>
      <QuickLink
        quickLink={getQuickLinkDetails({ linkType: isCanada ? LinkType.XCanada : LinkType.X, title })}
        minWidth={44}
        minHeight={44}
        alignChildren="center"
        contentPosition="center"
      >
        <Text color="link">{title}</Text>
      </QuickLink>
    </Column>
  );
}

/** Comes with the start: what tells that the services are away can't wait for them. */
export function MaintenanceModeScreen({ title, description, showCasinoCTA, onOpenCasino }: MaintenanceModeScreenProps) {
  const { backgroundColors } = useStyleTheme();
  useStatusBarOn(backgroundColors.plain);
  // The page beneath is there again when the maintenance ends.
  useBackOfScreen(() => BackHandler.exitApp());
  return (
    <View
      style={[StyleSheet.absoluteFill, { backgroundColor: backgroundColors.plain, zIndex: maintenanceZIndex }]}
      accessibilityViewIsModal
    >
      <Column fill alignChildren="center" contentPosition="center" padding="screenEdge" gap="base">
        <Icon name="sbLogo" width={160} height={42} />
        <Heading textAlign="center">{title}</Heading>
        <Text textAlign="center">{description}</Text>
        <Text textAlign="center">{QVLocalisedString('maintenance.signOff')}</Text>
        {showCasinoCTA && (
          <Column alignChildren="center" gap="small">
            <Text textAlign="center">{QVLocalisedString('maintenance.navigateCasinoPrompt')}</Text>
            <Button type="primary" text={QVLocalisedString('maintenance.casinoButton')} onInteraction={onOpenCasino} />
          </Column>
        )}
        <SupportChannel />
      </Column>
    </View>
  );
}
