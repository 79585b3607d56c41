/**
 * Serves a browser build as a production server should: compressed, with a Content Security Policy, and with the app's
 * page for all paths without a file extension.
 */
import {existsSync, readFileSync} from 'node:fs';
import {createServer} from 'node:http';
import {extname, join, normalize} from 'node:path';
import {gzipSync} from 'node:zlib';
import {root} from '../run.mjs';
import {policy} from './policy.mjs';

const types = {
  '.html': 'text/html; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
  '.css': 'text/css; charset=utf-8',
  '.json': 'application/json',
  '.txt': 'text/plain; charset=utf-8',
  '.png': 'image/png',
  '.ico': 'image/x-icon',
  '.ttf': 'font/ttf',
};
// Allows all ports: each worker of the browser tests starts a mock server on ports of its own.
const servers = 'http://localhost:* ws://localhost:*';
const compressible = ['.html', '.js', '.css', '.json', '.ttf'];

export function serve(folder, port) {
  const files = new Map();
  const read = (path) => {
    const type = extname(path);
    if (!files.has(path)) {
      const bytes = readFileSync(path);
      files.set(path, compressible.includes(type) ? gzipSync(bytes) : bytes);
    }
    return {type, bytes: files.get(path)};
  };
  const base = join(root, folder);
  const server = createServer((request, answer) => {
    const file = join(base, normalize(decodeURIComponent(new URL(request.url, 'http://x').pathname)));
    const isFile = file.startsWith(base) && extname(file) && existsSync(file);
    if (!isFile && extname(file)) return answer.writeHead(404).end();
    const {type, bytes} = read(isFile ? file : join(base, 'index.html'));
    answer.writeHead(200, {
      'Content-Type': types[type] ?? 'application/octet-stream',
      'Content-Security-Policy': policy(servers),
      'Cross-Origin-Opener-Policy': 'same-origin-allow-popups',
      'Cache-Control': type === '.html' ? 'no-cache' : 'public, max-age=31536000, immutable',
      ...(compressible.includes(type) ? {'Content-Encoding': 'gzip'} : {}),
    });
    answer.end(bytes);
  });
  return new Promise((ready, fail) => {
    server.on('error', ({message}) =>
      fail(new Error(`Port ${port} can't be used. Stop the process that uses it. (${message})`)),
    );
    server.listen(port, () => ready(server));
  });
}
