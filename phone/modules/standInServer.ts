/** The stand-in back-end, as the shell's own modules reach it. */
export class StandInServer {
  /** By how much the server's clock is ahead of this machine's, as of the last answer. */
  clockLeadInSeconds = 0;

  constructor(private readonly origin: string) {}

  get = <Answer>(path: string) => this.ask<Answer>(path);

  post = <Answer>(path: string, body: object) =>
    this.ask<Answer>(path, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify(body),
    });

  private async ask<Answer>(path: string, request?: RequestInit): Promise<Answer> {
    const answer = await fetch(this.origin + path, request).catch(() => {
      throw new Error('No connection. Check your network and try again.');
    });
    const serverTime = Date.parse(answer.headers.get('date') ?? '');
    if (serverTime) this.clockLeadInSeconds = Math.round((serverTime - Date.now()) / 1000);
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
