import { asCopyKey } from '#/config/copy/QVLocalisedString';
import { RouteNames } from '#/config/routes/routeNames';
import { getPluralisedTitle } from '#/rewards/model/getPluralisedTitle';
import { getSweepstakeFlagProperties } from '#/rewards/model/sweepstakeProperties';

/** A kind of rewards that the customer holds, a bonus wallet, or the paid membership ("QV_PRO"). */
export interface GenerosityListItem {
  type: string;
  numberOfRewardTokens: number;
  /** For analytics. */
  moduleName: string;
  primaryHeading: string;
  secondaryLabel: string;
  tertiaryInfo?: string;
  /** Without it the row can't be pressed. */
  route?: string;
  routeParams?: object;
  iconUrl?: string;
}

interface GenerosityDetails {
  type: string;
  numOfRewards: number;
  moduleName: string;
  dollarAmount?: string;
  bonusBetDescription?: string;
  adaptiveTokenGroupDetails?: { groupTitle: string; iconUrl: string };
}

type Texts = Pick<GenerosityListItem, 'primaryHeading' | 'secondaryLabel'> & Partial<GenerosityListItem>;

const crossSellRoutes: Partial<Record<string, string>> = {
  USER_CASINO_BONUS: RouteNames.CASINO,
  USER_RACING_BONUS: RouteNames.RACING,
};

function createTexts({
  type,
  numOfRewards,
  dollarAmount = '',
  bonusBetDescription,
  adaptiveTokenGroupDetails: group,
}: GenerosityDetails): Texts {
  const copyKey = (ending: string) => asCopyKey(`generosity.${type}.account.${ending}`);

  const sweepstake = type === 'SWEEPSTAKE' ? getSweepstakeFlagProperties() : undefined;
  if (sweepstake) {
    const { heading } = sweepstake.account;
    return { primaryHeading: heading, secondaryLabel: `${numOfRewards} ${heading}` };
  }
  const route = crossSellRoutes[type];
  if (route) return { primaryHeading: dollarAmount, secondaryLabel: QVLocalisedString(copyKey('heading')), route };

  if (type === 'ADAPTIVE') {
    const plural = getPluralisedTitle(group?.groupTitle);
    return {
      primaryHeading: plural,
      secondaryLabel: `${numOfRewards} ${numOfRewards > 1 ? plural : (group?.groupTitle ?? '')}`,
      iconUrl: group?.iconUrl,
    };
  }
  const secondaryLabel = QVLocalisedString(
    { quantity: numOfRewards, one: copyKey('amountSingular'), other: copyKey('amount') },
    { numOfRewards },
  );
  if (type !== 'BONUS_BET') return { primaryHeading: QVLocalisedString(copyKey('heading')), secondaryLabel };
  return {
    primaryHeading: QVLocalisedString(copyKey('heading'), { numOfRewards: dollarAmount }),
    secondaryLabel,
    ...(bonusBetDescription && { tertiaryInfo: bonusBetDescription }),
  };
}

export function mapGenerosityDetails(details: GenerosityDetails, leadsToRewardsHub = false): GenerosityListItem {
  return {
    type: details.type,
    numberOfRewardTokens: details.numOfRewards,
    moduleName: details.moduleName,
    route: leadsToRewardsHub ? RouteNames.PROMOTIONS : undefined,
    ...createTexts(details),
  };
}

interface ExpiringToken {
  expiry?: string;
}

/** Of tokens that expire together the first in the list; one that never does counts as expiring at this moment. */
export function findFirstToExpire<Token extends ExpiringToken>(tokens: readonly Token[], now = Date.now()) {
  const expiryOf = ({ expiry }: ExpiringToken) => (expiry && Date.parse(expiry)) || now;
  return tokens.reduce<Token | undefined>(
    (first, token) => (first && expiryOf(first) <= expiryOf(token) ? first : token),
    undefined,
  );
}
