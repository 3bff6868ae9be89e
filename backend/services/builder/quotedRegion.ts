import { HeaderName } from '#/services/http/headerNames';
import { regionOf, type ServiceCall } from '../service.ts';

/** The placement of choices isn't told the region, which decides about fees: the reference of a quoted bet brings it. */
export const addRegion = (call: ServiceCall, betReference = '') => `${regionOf(call)}:${betReference}`;

const split = (reference = ''): [region: string, betReference: string] => {
  const end = reference.indexOf(':');
  return [reference.slice(0, Math.max(0, end)), reference.slice(end + 1)];
};

export const removeRegion = (reference: string | undefined) => split(reference)[1];

export function inQuotedRegion(call: ServiceCall, reference: string | undefined): ServiceCall {
  const [region] = split(reference);
  return { ...call, headers: { ...call.headers, [HeaderName.REGION]: region } };
}
