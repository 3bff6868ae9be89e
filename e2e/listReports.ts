import type { StandInServer } from '../phone/modules/standInServer.ts';

interface Report {
  vendor: string;
  name: string;
  params: Readonly<Record<string, unknown>>;
}

/** What product analytics was told, in this order: of these names alone, once the last of them is there. */
export async function listReports(standIn: StandInServer, names: readonly string[]) {
  for (;;) {
    const reports = await standIn.get<Report[]>('/stand-in/events');
    const wanted = reports.filter(({ vendor, name }) => vendor === 'Amplitude' && names.includes(name));
    if (wanted.at(-1)?.name === names.at(-1)) return wanted;
    await new Promise((resolve) => setTimeout(resolve, 100));
  }
}
