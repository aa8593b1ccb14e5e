import { serve } from '@hono/node-server';
import { createServer } from './app.ts';
import { samplePassword, students } from './content/students.ts';

const port = Number(process.env.PORT || 8080);
const { DATA: data = '.data', SITE: site, UPDATE: update } = process.env;
const [sample] = students;

serve({ fetch: createServer({ data, site, update }).fetch, port }, (info) => {
  if (site) console.log(`\n  Open http://localhost:${info.port}`);
  console.log(`  Sign in with ${sample?.account} and the password ${samplePassword}\n`);
}).on('error', (error: NodeJS.ErrnoException) => {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Choose another one: PORT=8090 npm start`);
  process.exit(1);
});
