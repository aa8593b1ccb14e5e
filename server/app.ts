/**
 * The practice server: it serves the app and plays everything that lies outside it, the API host,
 * the resource host and the object storage. `api/` has a file a feature, `content/` its data.
 */
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type MiddlewareHandler } from 'hono';
import { compress } from 'hono/compress';
import { account } from './api/account.ts';
import { avatars } from './api/avatars.ts';
import { chats } from './api/chats.ts';
import { classes } from './api/classes.ts';
import { drills } from './api/drills.ts';
import { dubbing } from './api/dubbing.ts';
import { examSets } from './api/examSets.ts';
import { homework } from './api/homework.ts';
import { papers } from './api/papers.ts';
import { phonetics } from './api/phonetics.ts';
import { practices } from './api/practices.ts';
import { readerLists } from './api/readers.ts';
import { releases } from './api/releases.ts';
import { reports } from './api/reports.ts';
import { resources } from './api/resources.ts';
import { session } from './api/session.ts';
import { start } from './api/start.ts';
import { student } from './api/student.ts';
import { study } from './api/study.ts';
import { teachingAids } from './api/teachingAids.ts';
import { tutor } from './api/tutor.ts';
import { tutorMedia } from './api/tutorMedia.ts';
import { userCentre } from './api/userCentre.ts';
import { writing } from './api/writing.ts';
import { faultSwitch } from './faults.ts';
import { pages } from './pages.ts';
import { type Env, refuse } from './replies.ts';
import { Malformed } from './scoring.ts';
import { State } from './state/index.ts';
import { storage } from './storage.ts';
import { vocabulary } from './vocabulary.ts';

const parts = [
  start,
  session,
  account,
  student,
  avatars,
  userCentre,
  classes,
  study,
  // Before the practices, whose paths they share.
  drills,
  practices,
  readerLists,
  dubbing,
  phonetics,
  homework,
  examSets,
  papers,
  reports,
  teachingAids,
  tutor,
  chats,
  tutorMedia,
  writing,
  resources,
  storage,
  pages,
  vocabulary,
];

export interface Options {
  /** Where the server keeps what it remembers. */
  data: string;
  /** The built app. */
  site?: string;
  /** Lets tests delay, refuse, break and drop replies. */
  faults?: boolean;
  /** Offers a newer version of the app: `optional`, or `forced`, which leaves no choice. */
  update?: string;
}

export function createServer({ data, site, faults, update }: Options) {
  const state = new State(data);
  const server = new Hono<Env>();
  server.use((c, next) => {
    c.set('state', state);
    return next();
  });
  if (faults) server.route('/', faultSwitch());
  for (const part of parts) server.route('/', part);
  server.route('/', releases(update));
  server.onError((error, c) => {
    if (error instanceof Malformed) return refuse(c, error.message);
    console.error(error);
    return c.text('Internal Server Error', 500);
  });
  if (site) {
    // The speech model has no type that says how much there is to pack.
    server.use('/assets/:model{speech-model.+}/*', compress({ contentTypeFilter: /./ }));
    server.use(compress());
    server.use('/assets/*', cacheForever);
    server.use(serveStatic({ root: site }));
  }
  return server;
}

/** The names of built files change with their content. */
const cacheForever: MiddlewareHandler = async (c, next) => {
  await next();
  if (c.res.ok) c.header('Cache-Control', 'public, max-age=31536000, immutable');
};
