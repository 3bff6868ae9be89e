import { HeaderBackButton } from '@react-navigation/elements';
import { isNative } from '#/config/platform/platformChecks';
import { useNavigation } from '#/navigation/router/useNavigation';
import { useSafeInsets } from '#/design-system/sheets/useSafeInsets';
import { DisplaySize, useDisplaySize } from '#/design-system/sportsbook/display/displaySize';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import { Box } from '#/design-system/sportsbook/layout/Box';
import { Column } from '#/design-system/sportsbook/layout/Column';
import { Text } from '#/design-system/sportsbook/text/Text';

const HEIGHT = 172;

function ParlayHubHeaderBackButton() {
  const { goBackWithinSite } = useNavigation();
  const { top } = useSafeInsets();
  if (useDisplaySize() !== DisplaySize.SMALL) return null;
  return (
    <Box absolute left={4} top={top + 10}>
      <HeaderBackButton tintColor="#fff" displayMode="minimal" onPress={goBackWithinSite} />
    </Box>
  );
}

/** The hub's name over its artwork, up to the top of the phone. */
export const ParlayHubHeader = () => (
  <Column height={HEIGHT} overflow="hidden" testID="parlay-hub-header">
    <Box absolute left={0} right={0} top={0} bottom={0}>
      <Icon
        name={isNative ? 'parlayHubHeaderNative' : 'parlayHubHeaderWeb'}
        width="100%"
        height={HEIGHT}
        preserveAspectRatio="xMidYMid slice"
      />
    </Box>
    <Column marginTop={50} gap={10} alignChildren="center" accessibilityRole="header">
      <Column height={61} contentPosition="center">
        <Icon name="parlayHubHeaderTitle" fill="copyDarkBackground" title={QVLocalisedString('parlayHub.title')} />
      </Column>
      <Text fontSize="title" lineHeight={22} color="copyDarkBackground" textAlign="center">
        {QVLocalisedString('parlayHub.header.titleCopy')}
      </Text>
    </Column>
    <ParlayHubHeaderBackButton />
  </Column>
);
