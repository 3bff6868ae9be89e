/*
 * Tells whether a sportsbook region lies in Canada, by looking up its country.
 */
import { EnvironmentCountry } from '#/config/environment/hostTypes';
import { getCountryFromSportsbookRegion } from '#/config/environment/regions';

export const isCanadianRegion = (region: string | undefined) =>
  getCountryFromSportsbookRegion(region) === EnvironmentCountry.CANADA;
