import { readFile } from 'node:fs/promises';
import { extname, join, normalize } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance } from 'fastify';
import { drawGamePicture } from '../services/casino/gamePictures.ts';
import { drawMembershipPicture } from '../services/wire/membershipPictures.ts';
import { drawGroupBuildPicture } from '../services/wire/groupBuildPictures.ts';
import { drawPicture } from '../services/wire/pictures.ts';
import { pathOf, reportUnknown } from './serviceRoutes.ts';

const contentTypes: Readonly<Partial<Record<string, string>>> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.wasm': 'application/wasm',
  '.woff2': 'font/woff2',
};

const compress = promisify(gzip);
const hasText = (fileName: string) => /\.(css|html|js|json|svg)$/.test(fileName);

/** The built page, and the pictures that service answers point to. */
export function addStaticFiles(app: FastifyInstance, folder: string | undefined) {
  const compressed = new Map<string, Promise<Buffer>>();
  function compressOnce(path: string, file: Buffer) {
    const running = compressed.get(path) ?? compress(file);
    compressed.set(path, running);
    return running;
  }

  app.setNotFoundHandler(async (request, reply) => {
    const path = decodeURIComponent(pathOf(request.url));
    const picture =
      drawPicture(path) ?? drawMembershipPicture(path) ?? drawGroupBuildPicture(path) ?? drawGamePicture(path);
    if (picture) return reply.type('image/svg+xml').header('cache-control', 'max-age=86400').send(picture);

    // A person who opens an address of the app, such as a sport's, gets the page: it finds the way from there.
    const isPage = path === '/' || (!extname(path) && request.headers.accept?.includes('text/html'));
    const fileName = isPage ? '/index.html' : path;
    const file = request.method === 'GET' ? await readPageFile(folder, fileName) : undefined;
    if (file) {
      // The names of built files change with their content.
      const isKept = path.startsWith('/assets/');
      const isCompressed = isKept && hasText(fileName) && request.headers['accept-encoding']?.includes('gzip') === true;
      if (isCompressed) reply.header('content-encoding', 'gzip');
      return reply
        .type(contentTypes[extname(fileName)] ?? 'application/octet-stream')
        .header('cache-control', isKept ? 'max-age=31536000, immutable' : 'no-cache')
        .send(isCompressed ? await compressOnce(path, file) : file);
    }
    reportUnknown(request);
    return reply.code(404).send({ message: 'There is nothing at this address.' });
  });
}

async function readPageFile(folder: string | undefined, path: string): Promise<Buffer | undefined> {
  if (!folder) return undefined;
  // An absolute path has no way up: "/../x" becomes "/x".
  return readFile(join(folder, normalize(path))).catch(() => undefined);
}
