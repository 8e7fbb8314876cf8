// npm start   installs what is missing, draws the pictures and starts the game on this machine.
import { installPackages, run } from './setup.mjs';

installPackages();
run('npx', 'tsx', 'art/tools/build.ts');
run('npx', 'vite', '--host', ...process.argv.slice(2));
