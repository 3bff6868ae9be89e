import { getEtag, getResponseAgeHeaders, type ResponseAge } from '../http/answers';
import type { ServiceResponse } from '../http/httpTypes';

/** An answer that can be told from the one before it. */
type Tagged<Body> = Body & { etag?: string };
/** An answer that also says when to ask again. */
export type Live<Body> = Tagged<Body> & ResponseAge;

export const toTagged = <Body extends object>(answer: ServiceResponse<Body>): Tagged<Body> => ({
  ...answer.data,
  etag: getEtag(answer),
});

export const toLive = <Body extends object>(answer: ServiceResponse<Body>): Live<Body> => ({
  ...answer.data,
  etag: getEtag(answer),
  ...getResponseAgeHeaders(answer),
});

export const toAged = <Body extends object>(answer: ServiceResponse<Body>): Body & ResponseAge => ({
  ...answer.data,
  ...getResponseAgeHeaders(answer),
});
