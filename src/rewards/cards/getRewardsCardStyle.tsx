/*
 * Chooses the border, the gradient and the corner drawing of a reward card. The choice falls
 * through in a fixed order: casino and racing wallets, then the QVPRO tag, then an exclusivity
 * with colours from the service, then the plain yellow look of the theme. The first match wins, so
 * moving a branch changes which look a reward with several traits gets.
 */
import type { ReactElement } from 'react';
import { isWeb } from '#/config/platform/platformChecks';
import { borderColors } from '#/config/theme/sportsbook/borderColors';
import { gradients } from '#/config/theme/sportsbook/gradients';
import { SportsbookThemeMode } from '#/config/theme/sportsbook/SportsbookThemeMode';
import { corePalette as core } from '#/config/theme/tokens/corePalette';
import {
  EntitlementTag,
  type RewardExclusivity,
  type RewardOrXSellWallet,
  type RewardType,
} from '../model/rewardKinds';
import * as drawings from './rewardDrawings';

type RewardCardType = RewardOrXSellWallet['type'];

interface RewardsCardStyle {
  borderColor: keyof typeof borderColors;
  gradientColor: keyof typeof gradients;
  /** None for a kind that this version of the app doesn't know. */
  backgroundImage?: ReactElement;
}

type Drawing = typeof drawings.BonusBet;
/**
 * `satisfies` makes the compiler ask for a drawing for each `RewardType`, while the wider declared
 * type lets an unknown kind be looked up and give `undefined`.
 */
const drawingOf: Readonly<Partial<Record<string, Drawing>>> = {
  BONUS_BET: drawings.BonusBet,
  PROFIT_BOOST: drawings.ProfitBoost,
  LIVE_PROFIT_BOOST: drawings.ProfitBoost,
  NO_SWEAT: drawings.NoSweat,
  BET_BACK: drawings.BetBack,
  BOOST_BUILDER: drawings.BoostBuilder,
  EARLY_WIN: drawings.EarlyWin,
  SWEEPSTAKE: drawings.EarlyWin,
  ADAPTIVE: drawings.EarlyWin,
} satisfies Record<RewardType, Drawing>;

const colorsOfMode = {
  [SportsbookThemeMode.LIGHT]: { primary: core.coreYellowL4, secondary: core.coreYellowL3 },
  [SportsbookThemeMode.DARK]: { primary: core.coreYellowD2, secondary: core.coreYellow },
};
const onDarkFrame = { primary: core.coreWhiteTint020, secondary: core.coreWhiteTint030 };

type FrameName = 'rewardCard' | 'rewardCardCasino' | 'rewardCardRacing' | 'rewardCardQvPro';
/**
 * The border has one name on both platforms, but the gradient has a web twin:
 * `frame('rewardCard')` gives the gradient 'rewardCardWeb' on the web and 'rewardCard' elsewhere.
 */
const frame = (name: FrameName) =>
  ({ borderColor: name, gradientColor: isWeb ? (`${name}Web` as const) : name }) as const;

/** The service names colours that this version of the app may not have. */
const nameIn = <Group extends object>(group: Group, token: string | undefined) =>
  token !== undefined && Object.hasOwn(group, token) ? (token as keyof Group) : undefined;

interface RewardsCardStyleParams {
  rewardType: RewardCardType;
  themeMode: SportsbookThemeMode;
  entitlementTags?: readonly EntitlementTag[];
  exclusivity?: RewardExclusivity;
  /** Of the drawing. */
  height: number;
  width: number;
}

/** How the frame of a reward looks: by its kind, and by the group of customers that it is kept for. */
export function getRewardsCardStyle({
  rewardType,
  themeMode,
  entitlementTags = [],
  exclusivity,
  ...size
}: RewardsCardStyleParams): RewardsCardStyle {
  // Wallets are drawn without `size` or colours, so these drawings use their own defaults of 96 by
  // 36 in white tints.
  if (rewardType === 'USER_CASINO_BONUS') return { ...frame('rewardCardCasino'), backgroundImage: <drawings.Casino /> };
  if (rewardType === 'USER_RACING_BONUS') return { ...frame('rewardCardRacing'), backgroundImage: <drawings.Racing /> };
  const Drawing = drawingOf[rewardType];
  // A kind without a drawing yields `undefined` here, and the card keeps its frame.
  const draw = (colors: typeof onDarkFrame) => Drawing && <Drawing {...size} {...colors} />;
  // Stands before the exclusivity, so a reward that has both gets the QVPRO frame.
  if (entitlementTags.includes(EntitlementTag.QVPRO)) {
    return { ...frame('rewardCardQvPro'), backgroundImage: draw(onDarkFrame) };
  }
  const plain = frame('rewardCard');
  if (exclusivity) {
    const { rewardCardBorderToken, rewardCardGradientToken, rewardCardGradientWebToken } = exclusivity.colors ?? {};
    const gradientToken = isWeb ? rewardCardGradientWebToken : rewardCardGradientToken;
    // The two tokens fall back separately: a known border with an unknown gradient keeps its
    // border and takes the plain gradient.
    return {
      borderColor: nameIn(borderColors, rewardCardBorderToken) ?? plain.borderColor,
      gradientColor: nameIn(gradients, gradientToken) ?? plain.gradientColor,
      backgroundImage: draw(onDarkFrame),
    };
  }
  return { ...plain, backgroundImage: draw(colorsOfMode[themeMode]) };
}
