import axios from 'axios';
import { getMockServiceAddress, MockService } from '#/config/environment/mockServer';
import { requiredSetting } from '#/config/settings/settings';
import { Environments, type RetailVenue } from './venueTypes';

const domain = requiredSetting('USA_DOMAIN');
const AUTHORITY = `api.${domain}`;
const PRODUCTION_ADDRESS = `https://venues.${domain}`;

/** The service takes neither customer nor region: it is asked directly. */
export async function fetchRetailLocations(environment: Environments): Promise<readonly RetailVenue[]> {
  const origin =
    environment === Environments.PROD ? PRODUCTION_ADDRESS : getMockServiceAddress(MockService.RETAIL_VENUES);
  const { data } = await axios.get<readonly RetailVenue[]>(`${origin}/otr/retailLocations/all`, {
    headers: { Accept: 'application/json', 'Content-Type': 'application/json', Authority: AUTHORITY },
  });
  if (!Array.isArray(data)) throw new Error('The answer is no list of venues.');
  return data;
}
