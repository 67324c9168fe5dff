/*
 * Answers the game's requests over real HTTP from within a test. Opening it points the game's HTTP
 * service at its address and key; each request is then checked for its signature, noted as heard,
 * made to fail if the test asks for that, and otherwise handed to the handler of its command. The
 * test reads and sets the public fields between requests.
 */
import { createHmac } from 'node:crypto';
import { createServer, type IncomingMessage, type ServerResponse } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { services } from '../../core/services';

const key = 'courier';

/** How the server may fail a command, besides refusing it. */
type Trouble = 'silent' | 'down' | 'garbled' | 'refusing';

/** A small server of the game, on this machine: it checks signatures and keeps what it is given. */
export class GameServer {
  /** Commands whose signature was right, in the order in which they came. */
  readonly heard: string[] = [];
  readonly trouble: Record<string, Trouble> = {};
  /** The payments that the shop knows: receipt to order and product. */
  readonly payments: Record<string, { orderId: string; productId: string }> = {};
  readonly marked: string[] = [];
  archive: { archive: string; digest: string; time: number } | null = null;

  private readonly server = createServer((request, answer) => void this.serve(request, answer));

  async open(): Promise<void> {
    // Port 0 lets the system choose a free port, which is known only once the server listens.
    await new Promise<void>((resolve) => this.server.listen(0, resolve));
    const { port } = this.server.address() as AddressInfo;
    Object.assign(services.http, { server: `http://localhost:${port}/`, timeout: 5000, key });
  }

  close(): void {
    // Requests left without an answer hold their connections open, and closing the server alone
    // would wait for them.
    this.server.closeAllConnections();
    this.server.close();
  }

  private async serve(request: IncomingMessage, answer: ServerResponse): Promise<void> {
    const command = request.url!.slice(1);
    const body = await text(request);
    const [signed, signature] = body.split('&sign=');
    // The signature covers the form exactly as it was sent, so it is computed on the raw text
    // before any decoding.
    const isGenuine = createHmac('sha256', key).update(signed).digest('hex') === signature;
    const form = Object.fromEntries(new URLSearchParams(signed));
    if (isGenuine && form.command === command) this.heard.push(command);
    else return void answer.end('{"code":1}');
    const trouble = this.trouble[command];
    // The response is never ended, so the client waits until its own timeout.
    if (trouble === 'silent') return;
    if (trouble === 'down') return void request.socket.destroy();
    if (trouble === 'garbled') return void answer.end('<html>502');
    // Only a refusal is left of the troubles by now. It skips the handler, so nothing is stored,
    // and ends in code 2 like a handler's null.
    const data = trouble ? null : this.commands[command](form);
    answer.end(JSON.stringify(data ? { code: 0, data } : { code: 2 }));
  }

  private readonly commands: Record<string, (form: Record<string, string>) => object | null> = {
    identification: ({ identity }) => ({ uid: `uid of ${identity}`, time: this.archive?.time ?? 0 }),
    userArchive: ({ archive, digest }) => {
      this.archive = { archive, digest, time: 1_700_000_000_000 };
      return { time: this.archive.time };
    },
    getArchive: () => this.archive ?? {},
    iosPay: ({ receipt }) => this.payments[receipt] ?? null,
    updateStatus: ({ orderId }) => {
      this.marked.push(orderId);
      return {};
    },
  };
}
