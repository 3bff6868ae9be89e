import { optionalSetting } from '#/config/settings/settings';
import { ClientProduct, EnvironmentCountry } from '../regionModule';

const domain = optionalSetting('USA_DOMAIN');
const copy = QVLocalisedString('chooseRegion');

const baseTexts = {
  BETTING_AVAILABILITY_HEADING: copy.heading,
  BETTING_AVAILABILITY_LINE1: copy.line1,
  BETTING_AVAILABILITY_LINE2: copy.line2,
  BETTING_AVAILABILITY_MO: copy.liveSoon,
  JOIN_BUTTON_TEXT: copy.join,
  NO_STATE_BUTTON_TEXT: copy.noState,
  NO_STATE_BUTTON_URL: `https://www.${domain}/legal-sports-betting-us-map`,
  /** Where customers register before their state is live. */
  PRELIVE_LINK: `https://account.prelive.${domain}/join?p=`,
};
export type DomainTexts = Readonly<typeof baseTexts>;

interface ProductTexts {
  everywhere?: Partial<DomainTexts>;
  byCountry?: Partial<Record<EnvironmentCountry, Partial<DomainTexts>>>;
}

const countryTexts: Partial<Record<EnvironmentCountry, Partial<DomainTexts>>> = {
  [EnvironmentCountry.CANADA]: {
    BETTING_AVAILABILITY_HEADING: copy.headingInCanada,
    BETTING_AVAILABILITY_LINE2: copy.line2InCanada,
  },
};

const productTexts: Partial<Record<ClientProduct, ProductTexts>> = {
  [ClientProduct.RACING]: {
    everywhere: {
      BETTING_AVAILABILITY_HEADING: copy.racingHeading,
      BETTING_AVAILABILITY_LINE1: copy.racingLine1,
    },
    byCountry: {
      [EnvironmentCountry.CANADA]: { BETTING_AVAILABILITY_HEADING: copy.racingHeadingInCanada },
    },
  },
};

/** What the selector says to a product's customers in a country. */
export const getDomainSpecificValues = (product: ClientProduct, country: EnvironmentCountry): DomainTexts => ({
  ...baseTexts,
  ...countryTexts[country],
  ...productTexts[product]?.everywhere,
  ...productTexts[product]?.byCountry?.[country],
});
