import { optionalSetting } from '#/config/settings/settings';
import { ClientProduct, EnvironmentCountry } from '../regionModule';

const domain = optionalSetting('USA_DOMAIN');

const baseTexts = {
  BETTING_AVAILABILITY_HEADING: 'Sports betting is available in the states below',
  BETTING_AVAILABILITY_LINE1: 'Sports betting is available',
  BETTING_AVAILABILITY_LINE2: 'in the states below',
  BETTING_AVAILABILITY_MO: 'Register for a Quorvel account today to stay in the know when we go live in Missouri',
  JOIN_BUTTON_TEXT: 'Join Quorvel',
  NO_STATE_BUTTON_TEXT: "I don't see my state",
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
    BETTING_AVAILABILITY_HEADING: 'Sports betting is available\nin the provinces below',
    BETTING_AVAILABILITY_LINE2: 'in the provinces below',
  },
};

const productTexts: Partial<Record<ClientProduct, ProductTexts>> = {
  [ClientProduct.RACING]: {
    everywhere: {
      BETTING_AVAILABILITY_HEADING: 'Racing is available in the states below',
      BETTING_AVAILABILITY_LINE1: 'Racing is available',
    },
    byCountry: {
      [EnvironmentCountry.CANADA]: { BETTING_AVAILABILITY_HEADING: 'Racing is available\nin the provinces below' },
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
