// npm test   installs what is missing and checks everything: types, rules of the code, play, build, browser.
import { readFileSync, rmSync } from 'node:fs';
import { installBrowser, installPackages, succeeds } from './setup.mjs';

installPackages();
installBrowser();

let passed = 0;
let failed = 0;
const count = (good, bad) => {
  passed += good;
  failed += bad;
};

const CHECKS = {
  pictures: 'tsx art/tools/build.ts',
  types: 'tsc --noEmit',
  'rules of the code': 'biome check --error-on-warnings --diagnostic-level=warn',
  build: 'vite build --logLevel warn',
};
for (const [name, command] of Object.entries(CHECKS)) {
  console.log(`\n${name}`);
  const isGood = succeeds('npx', ...command.split(' '));
  count(Number(isGood), Number(!isGood));
}

const RESULTS = '.cache/tests.json';
rmSync(RESULTS, { force: true });
const isGood = succeeds(
  'npx',
  'vitest',
  'run',
  '--reporter=default',
  '--reporter=json',
  `--outputFile.json=${RESULTS}`,
);
try {
  const { numPassedTests, numFailedTests } = JSON.parse(readFileSync(RESULTS, 'utf8'));
  // A file that cannot even be read has no tests that could fail.
  count(numPassedTests, numFailedTests || Number(!isGood));
} catch {
  count(0, 1);
}

console.log(`${passed} passed, ${failed} failed`);
process.exitCode = failed ? 1 : 0;
