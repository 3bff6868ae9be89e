/*
 * Turns a long page address into a short one with a code, and gives the long one back for that
 * code. Both routes share one map from code to address.
 */
import { createHash } from 'node:crypto';
import * as v from 'valibot';
import { HostType } from '#/config/environment/hostTypes';
import { readInput, Refusal } from '../../refusal.ts';
import { requireApplicationKey, requireSession, service, worldState } from '../service.ts';

const linksOf = worldState(() => new Map<string, string>());

export const shortLinksService = service(HostType.SHARE_BET, {
  'POST /encode-short-url': (call) => {
    requireApplicationKey(call);
    requireSession(call);
    const { url } = readInput(v.object({ url: v.pipe(v.string(), v.url()) }), call.body);
    // The code is derived from the address, so encoding the same address again gives the same code
    // and rewrites the same entry.
    const shareCode = createHash('sha1').update(url).digest('base64url').slice(0, 8);
    linksOf(call.world).set(shareCode, url);
    // The same page, which asks for the selections by their code.
    const shortUrl = new URL(url);
    // This replaces the whole query; the original one survives in the map under the code.
    shortUrl.search = `?shareCode=${shareCode}`;
    return { url: shortUrl.href, shareCode };
  },
  'GET /decode-short-url/:shareCode': (call) => {
    // Whoever gets a link may have no account yet.
    requireApplicationKey(call);
    const { shareCode } = call.params;
    const url = linksOf(call.world).get(shareCode);
    if (!url) throw new Refusal(404, 'There is no such link.');
    return { url, shareCode };
  },
});
