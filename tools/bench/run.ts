// `npm run bench [name]`: each bench measures against a bare baseline in the same run, so a busy machine matters little.
import { readdirSync } from 'node:fs';

interface Bench {
  name: string;
  run(): Promise<string> | string;
}

const wanted = process.argv[2] ?? '';
const files = readdirSync(import.meta.dirname).filter((file) => file.endsWith('.bench.ts') && file.includes(wanted));
for (const file of files) {
  const bench = (await import(`./${file}`)) as Bench;
  console.log(`${bench.name}: ${await bench.run()}`);
}
process.exit(0);
