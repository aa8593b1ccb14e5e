/**
 * Talks with the coach as the practice server does: `npm run talk -- my-family "I live with my mum."`
 * prints the conversation. Without sentences it listens to the keyboard, and "free" is a conversation
 * about anything. `COACH=3` chooses another coach.
 */
import { createInterface } from 'node:readline/promises';
import { answerTo, isOver, openingOf } from '../server/coach/conversation.ts';
import { talks } from '../server/content/talks/index.ts';
import { type Chat, chatTypes } from '../server/state/chats.ts';
import type { Student } from '../server/state/index.ts';

const [name, ...sentences] = process.argv.slice(2);
const talk = talks.find(({ file }) => file === name);
if (!talk && name !== 'free') {
  console.error(`Which talk? free, ${talks.map(({ file }) => file).join(', ')}`);
  process.exit(1);
}
const student = { realName: '林小满' } as Student;
const chat: Chat = {
  id: 1,
  uid: 1,
  type: chatTypes[talk?.kind ?? 'free'],
  contentId: talk?.id ?? 0,
  coachId: Number(process.env.COACH) || 1,
  turns: [],
};

const write = (text?: string) => console.log(`  ${text}`);
async function say(text: string) {
  const at =
    chat.turns.push({ text, recordUrl: '', duration: 0, analysis: undefined, time: 0 }) - 1;
  write((await answerTo(chat, at, student))?.line.join('\n  '));
}

write(openingOf(chat, student).line.join('\n  '));
const keyboard = sentences.length ? undefined : createInterface(process.stdin);
for await (const text of keyboard ?? sentences) {
  if (!keyboard) console.log(`> ${text}`);
  await say(text);
  if (isOver(chat)) break;
}
keyboard?.close();
if (isOver(chat)) console.log('(The conversation is over.)');
