import { spawnSync } from 'node:child_process';
import { createHash } from 'node:crypto';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:net';
import path from 'node:path';
import { fail, ROOT, run } from './run.mjs';

/** The headless shell comes first: it opens a page with a third of the work. */
const BROWSER_NAMES = ['chromium-headless-shell', 'chromium', 'chromium-browser', 'google-chrome'];

/** Installs the packages unless those of this very lock file are already there. */
export async function ensurePackages() {
  const [major, minor] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && minor < 19)) {
    fail(`Node ${process.versions.node} is too old: install Node 20.19 or later and run this again.`);
  }
  const stamp = path.join(ROOT, 'node_modules/.installed');
  const lock = createHash('sha256')
    .update(readFileSync(path.join(ROOT, 'package-lock.json')))
    .digest('hex');
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === lock) return;
  await run('npm', ['ci']);
  writeFileSync(stamp, lock);
}

/** Tests run against the sandbox, even when the developer's `.env` or shell names a real store. */
export function ignoreSettings() {
  process.env.EXPO_NO_DOTENV = '1';
  for (const name of Object.keys(process.env)) if (name.startsWith('EXPO_PUBLIC_')) delete process.env[name];
}

function findChromium() {
  const folders = (process.env.PATH ?? '').split(path.delimiter);
  const onPath = BROWSER_NAMES.flatMap((name) => folders.map((folder) => path.join(folder, name)));
  return process.env.CHROMIUM_PATH || onPath.find((file) => existsSync(file));
}

/** Gives the path of a Chromium, or an empty text when Playwright's own download is to be used. */
export async function ensureChromium() {
  if (!findChromium() && process.getuid?.() === 0) {
    spawnSync('apt-get', ['update', '-qq'], { stdio: 'inherit' });
    spawnSync('apt-get', ['install', '-y', '-qq', 'chromium-headless-shell'], {
      stdio: 'inherit',
      env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' },
    });
  }
  const found = findChromium();
  if (!found) await run('playwright', ['install', 'chromium']);
  return found ?? '';
}

/** Gives the port if it is free on the loopback address; port 0 picks a free one. */
export function claimPort(port) {
  return new Promise((resolve) => {
    const probe = createServer();
    probe.on('error', () => fail(`Port ${port} is taken: stop what uses it, or set PORT to another one.`));
    probe.listen(port, '127.0.0.1', () => {
      const free = probe.address().port;
      probe.close(() => resolve(String(free)));
    });
  });
}

export const claimAppPort = () => claimPort(Number(process.env.PORT ?? 4300));
