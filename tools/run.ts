import { spawn } from 'node:child_process';

export interface Run {
  isGood: boolean;
  output: string;
  seconds: number;
}

/** Runs a command line of the project's tools, and keeps what it says. */
export function run(command: string, settings: Record<string, string> = {}): Promise<Run> {
  const started = Date.now();
  return new Promise((resolve) => {
    const child = spawn(command, { shell: true, env: { ...process.env, FORCE_COLOR: '0', ...settings } });
    let output = '';
    child.stdout.on('data', (chunk) => (output += chunk));
    child.stderr.on('data', (chunk) => (output += chunk));
    child.on('close', (code) => resolve({ isGood: code === 0, output, seconds: (Date.now() - started) / 1000 }));
  });
}
