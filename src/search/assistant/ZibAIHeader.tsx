import { isAndroidDevice } from '#/config/platform/platformChecks';
import { useStyleTheme } from '#/config/theme/sportsbook/useStyleTheme';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { StatusBarOn } from '#/navigation/frame/StatusBarOn';
import { HeaderDoneButton, type ScreenCloser } from '#/navigation/headers/HeaderDoneButton';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Row } from '#/design-system/sportsbook/layout/Row';

/** The whole header of the AI assistant's screen. */
export function ZibAIHeader({ navigation }: { navigation: ScreenCloser }) {
  const { top } = useSafeInsets();
  const { backgroundColors } = useStyleTheme();
  return (
    <Row
      width="100%"
      alignChildren="center"
      contentDistribution="space-between"
      backgroundColor="standard"
      // Elsewhere a modal screen begins below the status bar.
      paddingTop={isAndroidDevice ? top : 0}
    >
      <StatusBarOn ground={backgroundColors.standard} />
      <Box width="15%" />
      <Box>
        <Icon name="zibAIHeader" width={73} height={12} />
      </Box>
      <Box>
        <HeaderDoneButton
          navigation={navigation}
          textOverride={QVLocalisedString('modal.closeButton.title')}
          textColor="primary"
        />
      </Box>
    </Row>
  );
}
