import { Box, LinearGradient, Text } from '#/design-system/sportsbook';
import { dropDownZIndex, mainContentZIndex } from '#/design-system/sportsbook/constants/layers';
import { SvgVipBannerBackground, SvgVipBannerBackgroundLogo, SvgVipBannerBackgroundShield } from './vipBannerDrawings';

export function VIPTitle() {
  return (
    <LinearGradient
      colors="vipBannerBackground"
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 1 }}
      height={48}
      paddingX={16}
      contentPosition="center"
    >
      <Text accessibilityRole="header" fontVariation="bold" fontSize="title" color="contentOnDark">
        {QVLocalisedString('account.titles.vip')}
      </Text>
      <Box absolute top={0} right={0}>
        <SvgVipBannerBackground />
      </Box>
      <Box absolute top={0} right={0} zIndex={mainContentZIndex}>
        <SvgVipBannerBackgroundShield />
      </Box>
      <Box absolute top={8} right={16} zIndex={dropDownZIndex}>
        <SvgVipBannerBackgroundLogo />
      </Box>
    </LinearGradient>
  );
}
