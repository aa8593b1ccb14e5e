/** Installs what is missing, then runs a script in TypeScript: `node scripts/run.mjs FILE ARGUMENTS`. */
import { installPackages, run } from './install.mjs';

installPackages();
run('node', ['--import', 'tsx', ...process.argv.slice(2)]);
