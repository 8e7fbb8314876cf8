// Brings what a fresh machine lacks. Runs on Node.js alone, before anything is installed.
import { execFileSync, spawnSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const LOCK = 'package-lock.json';
const MARK = 'node_modules/.installed-from';

export const succeeds = (command, ...args) => spawnSync(command, args, { stdio: 'inherit' }).status === 0;

/** Does what everything after it needs. */
export function run(command, ...args) {
  if (!succeeds(command, ...args)) process.exit(1);
}

/** Installs the packages when they are missing or no longer those that the project asks for. */
export function installPackages() {
  const wanted = readFileSync(LOCK, 'utf8');
  if (existsSync(MARK) && readFileSync(MARK, 'utf8') === wanted) return;
  run('npm', 'ci', '--no-audit', '--no-fund', '--loglevel=error');
  writeFileSync(MARK, wanted);
}

const has = (program) => spawnSync('sh', ['-c', `command -v ${program}`]).status === 0;

/** The tests play in a real browser: Debian's Chromium, where there is none. */
export function installBrowser() {
  if (['chromium', 'chromium-browser', 'google-chrome'].some(has)) return;
  const asRoot = process.getuid?.() === 0 ? [] : ['sudo'];
  const apt = (...args) =>
    execFileSync([...asRoot, 'apt-get'][0], [...asRoot, 'apt-get', ...args].slice(1), { stdio: 'ignore' });
  try {
    apt('update');
    apt('install', '-y', '--no-install-recommends', 'chromium');
  } catch {
    console.error('Chromium is missing and cannot be installed here. Install it and try again.');
    process.exit(1);
  }
}
