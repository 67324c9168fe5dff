import { hmac } from '@noble/hashes/hmac.js';
import { sha256 } from '@noble/hashes/sha2.js';
import { bytesToHex, utf8ToBytes } from '@noble/hashes/utils.js';
import { now } from './wallClock';

/** Why a request brought nothing. */
export enum HttpEvent {
  NO_NETWORK = 'http_no_network',
  TIMEOUT = 'http_timeout',
  /** The answer is not in the server's form, or the server is in trouble itself. */
  UNKNOWN_ERROR = 'http_unknown_error',
  /** The server understood and said no. */
  REFUSED = 'http_refused',
}

export class HttpError extends Error {
  constructor(
    readonly command: string,
    readonly event: HttpEvent,
  ) {
    super(`${command}: ${event}`);
  }
}

/** Signed requests to the game's server. What they carry never gets into a message or a log. */
export class HttpRequest {
  /** Put before every command. */
  server = '';
  /** Milliseconds for the request and its answer together. */
  timeout = 10_000;
  /** The server knows it too. */
  key = '';

  /** Sends a form; answers the data of the server's "yes". Every failure is an `HttpError`. */
  async post(command: string, fields: Readonly<Record<string, string>>): Promise<Record<string, unknown>> {
    const answer = await this.send(command, this.sign({ ...fields, command, time: String(now()) }));
    if (!answer || typeof answer !== 'object' || !('code' in answer) || typeof answer.code !== 'number') {
      throw new HttpError(command, HttpEvent.UNKNOWN_ERROR);
    }
    if (answer.code !== 0) throw new HttpError(command, HttpEvent.REFUSED);
    const data = 'data' in answer ? answer.data : null;
    return data && typeof data === 'object' ? (data as Record<string, unknown>) : {};
  }

  private async send(command: string, body: URLSearchParams): Promise<unknown> {
    try {
      const signal = AbortSignal.timeout(this.timeout);
      const answer = await fetch(this.server + command, { method: 'POST', body, signal });
      if (!answer.ok) throw new HttpError(command, HttpEvent.UNKNOWN_ERROR);
      return await answer.json();
    } catch (error) {
      if (error instanceof HttpError) throw error;
      if (error instanceof DOMException && error.name === 'TimeoutError') {
        throw new HttpError(command, HttpEvent.TIMEOUT);
      }
      const isText = error instanceof SyntaxError;
      throw new HttpError(command, isText ? HttpEvent.UNKNOWN_ERROR : HttpEvent.NO_NETWORK);
    }
  }

  /** The signature covers all fields, in the order of their names. */
  private sign(fields: Record<string, string>): URLSearchParams {
    const form = new URLSearchParams(fields);
    form.sort();
    form.append('sign', bytesToHex(hmac(sha256, utf8ToBytes(this.key), utf8ToBytes(form.toString()))));
    return form;
  }
}
