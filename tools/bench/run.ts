// `npm run bench [name]`: each bench measures against a bare baseline in the same run, so a busy machine matters little.
import { readdirSync } from 'node:fs';
import { loadAppBench } from './loadAppBench.ts';

interface Bench {
  name: string;
  run(): Promise<string> | string;
}

const wanted = process.argv[2] ?? '';
const files = readdirSync(import.meta.dirname).filter(
  (file) => /\.(bench|appBench)\.ts$/.test(file) && file.includes(wanted),
);
for (const file of files) {
  const isOfApp = file.endsWith('.appBench.ts');
  const bench = (await (isOfApp ? loadAppBench(file) : import(`./${file}`))) as Bench;
  console.log(`${bench.name}: ${await bench.run()}`);
}
process.exit();
