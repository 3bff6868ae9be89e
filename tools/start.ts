// `npm start`: the phone in the browser and the stand-in back-end at one address. --web shows the mobile web app in
// place of the phone, --hot follows every change of the source, --port takes another port, --world 10 has ten times as
// many games.
import { parseArgs } from 'node:util';
import { build, createServer } from 'vite';
import { BACKEND_ROLES } from '../backend/roles.ts';
import { startServer } from '../backend/server.ts';

const { values } = parseArgs({
  options: {
    web: { type: 'boolean', default: false },
    hot: { type: 'boolean', default: false },
    port: { type: 'string', default: '8080' },
    world: { type: 'string', default: '1' },
  },
});
const port = Number(values.port);
/** The same at every start. */
const world = { seed: 1, size: Number(values.world) };
const mode = values.web ? 'web' : undefined;

interface Running {
  url: string;
  close(): Promise<void>;
}

async function startBuilt(): Promise<Running> {
  await build({ mode, logLevel: 'warn' });
  return startServer({ ...world, port, staticFolder: values.web ? 'dist/web' : 'dist/phone' });
}

/** The page comes from the build tool, which passes all that belongs to the back-end on to it. */
async function startHot(): Promise<Running> {
  const backend = await startServer({ ...world, port: 0 });
  const backendPaths = `^/(${[...BACKEND_ROLES, 'stand-in', 'images'].join('|')})/|/(init.js|location-compliance.js|reports)$`;
  const pages = await createServer({
    mode,
    logLevel: 'warn',
    server: {
      host: '127.0.0.1',
      port,
      strictPort: true,
      proxy: { [backendPaths]: { target: backend.url, ws: true } },
    },
  });
  await pages.listen();
  return {
    url: `http://127.0.0.1:${port}`,
    close: async () => void (await Promise.all([pages.close(), backend.close()])),
  };
}

try {
  const running = await (values.hot ? startHot() : startBuilt());
  console.log(`\nThe sportsbook is at ${running.url}\nCtrl-C ends it.\n`);
  const end = () => void running.close().finally(() => process.exit());
  process.once('SIGINT', end);
  process.once('SIGTERM', end);
} catch (error) {
  console.error(error instanceof Error ? error.message : error);
  process.exit(1);
}
