// npm test   installs what is missing and checks everything: types, rules of the code, play, build, browser.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { installBrowser, installPackages, run } from './setup.mjs';

installPackages();
installBrowser();

const STEPS = [
  ['pictures', 'npx', 'tsx', 'art/tools/build.ts'],
  ['types', 'npx', 'tsc', '--noEmit'],
  ['lint', 'npx', 'biome', 'check', '--error-on-warnings'],
  ['build', 'npx', 'vite', 'build', '--logLevel', 'warn'],
];
for (const [name, ...command] of STEPS) {
  console.log(`\n${name}`);
  run(...command);
}

const RESULTS = '.cache/tests.json';
const reporters = ['--reporter=default', '--reporter=json', `--outputFile.json=${RESULTS}`];
const { status } = spawnSync('npx', ['vitest', 'run', ...reporters], { stdio: 'inherit' });
const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(RESULTS, 'utf8'));
console.log(`${numPassedTests} passed, ${numFailedTests} failed`);
process.exit(status ?? 1);
