/*
 * Claims the data folder, then serves the app over HTTP and prints a sample sign-in. The claim has
 * to come before createServer gets the folder; if it is refused, the process ends with code 1.
 */
import { serve } from '@hono/node-server';
import { createServer } from './app.ts';
import { samplePassword, students } from './content/students.ts';
import { takeFolder } from './takeFolder.ts';

/**
 * An empty PORT gives 8080 too, which ?? would not do.
 */
const port = Number(process.env.PORT || 8080);
const { DATA: data = '.data', SITE: site, UPDATE: update } = process.env;
const [sample] = students;

// Two servers would write over each other's answers.
if (!(await takeFolder(data))) {
  console.error(`Another practice server uses ${data}. Choose another one: DATA=.data/2 npm start`);
  process.exit(1);
}

serve({ fetch: createServer({ data, site, update }).fetch, port }, (info) => {
  if (site) console.log(`\n  Open http://localhost:${info.port}`);
  console.log(`  Sign in with ${sample?.account} and the password ${samplePassword}\n`);
}).on('error', (error: NodeJS.ErrnoException) => {
  // Any error but a taken port is thrown again.
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another one: PORT=8090 npm start`);
  process.exit(1);
});
