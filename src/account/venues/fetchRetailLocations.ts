import axios from 'axios';
import { getMockServiceAddress } from '#/config/environment/mockServer';
import { MockService } from '#/config/environment/mockService';
import { optionalSetting, requiredSetting } from '#/config/settings/settings';
import { Environments, type RetailVenue } from './venueTypes';

const AUTHORITY = `api.${requiredSetting('USA_DOMAIN')}`;

/** A build without a development host asks the mock server. */
function getOrigin(environment: Environments): string {
  if (environment === Environments.PROD) return requiredSetting('RETAIL_VENUES_PROD_HOST');
  return optionalSetting('RETAIL_VENUES_DEV_HOST') || getMockServiceAddress(MockService.RETAIL_VENUES);
}

/** The service takes neither customer nor region: it is asked directly. */
export async function fetchRetailLocations(environment: Environments): Promise<readonly RetailVenue[]> {
  const { data } = await axios.get<readonly RetailVenue[]>(`${getOrigin(environment)}/otr/retailLocations/all`, {
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', Authority: AUTHORITY },
  });
  if (!Array.isArray(data)) throw new Error('The answer is no list of venues.');
  return data;
}
