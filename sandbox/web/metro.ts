/*
 * Passes requests and live-reload sockets on to Metro, the bundler, so that the browser needs just
 * one origin. Ordinary requests are streamed through Node's own request and response, past Hono;
 * web sockets are joined as raw connections.
 */
import { type IncomingMessage, request } from 'node:http';
import { connect } from 'node:net';
import type { Duplex } from 'node:stream';
import { RESPONSE_ALREADY_SENT } from '@hono/node-server/utils/response';
import type { SandboxEnv } from '@sandbox/core/area';
import type { Context } from 'hono';

const METRO_HOST = 'localhost';

/**
 * The path must come without its query, since the endings are anchored: "/index.bundle" matches,
 * but "/index.bundle?dev=true" would not.
 */
export const isMetroPath = (path: string) =>
  /\.(bundle|map)$|^\/(_expo|assets)\b|^\/(symbolicate|logs|open-stack-frame|status)$/.test(path);

export function forwardToMetro(
  { env: { incoming, outgoing } }: Context<SandboxEnv>,
  port: number,
  path = incoming.url,
) {
  const { method, headers } = incoming;
  const forwarded = request({ host: METRO_HOST, port, path, method, headers }, (answer) => {
    outgoing.writeHead(answer.statusCode ?? 502, answer.headers);
    // The status has been sent by now, so a broken answer can be shown only by cutting the
    // connection.
    answer.on('error', () => outgoing.destroy()).pipe(outgoing);
  });
  forwarded.on('error', () => {
    // Refresh makes the browser try again after a second, so the page appears by itself once Metro
    // is up.
    if (!outgoing.headersSent) outgoing.writeHead(502, { 'Content-Type': 'text/plain', Refresh: '1' });
    outgoing.end('Waiting for Metro…');
  });
  // The pipe also ends the forwarded request, even for a GET without a body; until then Metro
  // would keep waiting.
  incoming.pipe(forwarded);
  return RESPONSE_ALREADY_SENT;
}

/** Joins a live-reload web socket to Metro. */
export function tunnelToMetro(port: number) {
  return ({ url, headers }: IncomingMessage, socket: Duplex, head: Buffer) => {
    const metro = connect(port, METRO_HOST);
    const lines = Object.entries(headers).map(([name, value]) => `${name}: ${value}`);
    // Node has already consumed the handshake, so it is written out again. The two empty strings
    // produce the blank line that ends the headers.
    metro.write([`GET ${url} HTTP/1.1`, ...lines, '', ''].join('\r\n'));
    // head holds bytes that arrived right behind the handshake, and has to go before the rest of
    // the stream.
    metro.write(head);
    metro.on('error', () => socket.destroy());
    socket.on('error', () => metro.destroy());
    socket.pipe(metro).pipe(socket);
  };
}
