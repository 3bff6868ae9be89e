import { v5 as idFromName } from 'uuid';

const REFERENCE_NAMESPACE = '0c6d1f5e-8a43-4b7e-9d52-7e1b3fa8c264';

/**
 * Names one placement: the service takes it once. Phones give scripts no sound randomness, and their plain random numbers
 * are too few to tell all customers apart. A reference is no secret, it only has to be the placement's own: so customer
 * and moment name it, too.
 */
export const createCustomerRef = (customerId: string | undefined): string =>
  idFromName([customerId, Date.now(), Math.random()].join(), REFERENCE_NAMESPACE);
