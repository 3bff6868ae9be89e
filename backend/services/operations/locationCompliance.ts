/*
 * Serves a browser script that checks the customer's location, along with the routes that script
 * calls. Its verify function posts the session ID and remembers whether the answer held a jwt.
 * While that is so, a timer reads the stored verdict and, once it is no longer accepted, raises
 * LocationInvalidated once, then stays quiet until verify passes again. The verdict lives in the
 * state of the world, and a POST to the location route changes it.
 */
import type { FastifyInstance } from 'fastify';
import * as v from 'valibot';
import type { LocationVerdict } from '#/shell/device/geolocation';
import { readInput } from '../../refusal.ts';
import { accept, refuse } from '../../world/locationVerdicts.ts';
import type { WorldRunner } from '../../worldRunner.ts';
import { worldState } from '../service.ts';

const locationSchema = v.strictObject({ verdict: v.picklist(['accepted', 'refused', 'plugin missing']) });
const checkSchema = v.strictObject({ sessionId: v.string() });

const locationOf = worldState((): v.InferOutput<typeof locationSchema> => ({ verdict: 'accepted' }));

const askForPlugin = (): LocationVerdict => ({
  errors: [
    {
      type: 'failure',
      retry: true,
      // Worded as the service words it: without a scheme.
      failure: { type: 'PLC_ERROR', url: 'location-plugin.example/download?system=desktop' },
    },
  ],
});

/**
 * The keys must match the picklist in locationSchema, because the check route picks its function
 * by the stored verdict.
 */
const verdicts = { accepted: accept, refused: refuse, 'plugin missing': askForPlugin };

/** Looks every other second whether the customer may still bet where they are. */
const script = `
  let hasPassed = false;
  const ask = async (path, body) => {
    const headers = { 'content-type': 'application/json' };
    return (await fetch(path, body && { method: 'POST', headers, body: JSON.stringify(body) })).json();
  };
  globalThis.LocationCompliance = {
    async verify({ userDetails }) {
      const verdict = await ask('/stand-in/location/check', { sessionId: userDetails.sessionId });
      hasPassed = 'jwt' in verdict;
      return verdict;
    },
  };
  setInterval(async () => {
    if (!hasPassed || (await ask('/stand-in/location')).verdict === 'accepted') return;
    hasPassed = false;
    dispatchEvent(new CustomEvent('LocationInvalidated', { detail: { reason: 'The customer has moved' } }));
  }, 2000);
`;

/** What desktop browsers load where a phone has its shell's library. */
export function addLocationCompliance(app: FastifyInstance, runner: WorldRunner) {
  app.get('/location-compliance.js', (_request, reply) => reply.type('text/javascript').send(`{${script}}`));
  // The world is read from the runner on each request, so the routes follow the runner if its
  // world is replaced.
  app.post('/stand-in/location/check', ({ body }) =>
    verdicts[locationOf(runner.world).verdict](readInput(checkSchema, body).sessionId),
  );
  app.get('/stand-in/location', () => locationOf(runner.world));
  // This changes the stored object in place, so the next check or poll sees the new verdict.
  app.post('/stand-in/location', ({ body }) =>
    Object.assign(locationOf(runner.world), readInput(locationSchema, body)),
  );
}
