/** The stand-in back-end, as the shell's own modules reach it. */
export class StandInServer {
  constructor(private readonly origin: string) {}

  get = <Answer>(path: string) => this.ask<Answer>(path);

  delete = (path: string) => this.ask<object>(path, { method: 'DELETE' });

  post = <Answer>(path: string, body: object, headers?: object) =>
    this.ask<Answer>(path, {
      method: 'POST',
      headers: { 'content-type': 'application/json', ...headers },
      body: JSON.stringify(body),
    });

  /** By how much the server's clock is ahead of this machine's. */
  async getClockLeadInSeconds(): Promise<number> {
    const { now } = await this.post<{ now: string }>('/stand-in/clock', { advanceMs: 0 });
    return Math.round((Date.parse(now) - Date.now()) / 1000);
  }

  private async ask<Answer>(path: string, request?: RequestInit): Promise<Answer> {
    const answer = await fetch(this.origin + path, request).catch(() => {
      throw new Error('No connection. Check your network and try again.');
    });
    const body = await answer.json().catch(() => undefined);
    if (!answer.ok) throw new ServerRefusal(answer.status, body?.message ?? 'Something went wrong. Try again.');
    return body as Answer;
  }
}

export class ServerRefusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}
