/*
 * Checks how takeUpUnsent brings back a stored sentence: keepUnsent keeps it under chat 7, and a
 * conversation with the same id, its messages and usableRound set by hand, picks it up.
 */
import { expect, it } from 'vitest';
import { files } from '@/platform/files';
import { messageContent, messageRecord } from '../api';
import { recordingFolder } from '../recordingFolder';
import { Conversation } from './Conversation';
import { Message } from './messages';
import { keepUnsent } from './unsent';

/**
 * With hints present, expectAnswer returns before it asks the server.
 */
const hints = [{ text: 'Yes.', audioUrl: '', translation: '' }];
const said = (id: number, sendUid = 0) =>
  new Message(messageRecord.create({ id, sendUid, content: messageContent.create({ hints }) }));

// Message 3 is the student's last. Without replacedId the turn costs one, 5 - 1 = 4; with 3,
// messages 4 and 3 go and 5 stays.
it.each([
  ['a new sentence', undefined, 4, [-1, 4, 3, 2]],
  ['one in the place of the last', 3, 5, [-1, 2]],
])(
  '%s that never arrived is offered again, and counts as one turn',
  async (_, replacedId, rounds, ids) => {
    const recording = `${recordingFolder}/said.wav`;
    await files.write(recording, 'sound');
    await keepUnsent(7, { recording, replacedId, analysis: undefined });
    const { signal } = new AbortController();
    const nothing = async () => undefined;
    const conversation = new Conversation(7, {} as never, nothing, nothing, signal);
    conversation.messages.items = [said(4), said(3, 1), said(2)];
    conversation.usableRound = 5;
    await conversation.takeUpUnsent();
    expect(conversation.messages.items.map(({ id }) => id)).toEqual(ids);
    expect(conversation.usableRound).toBe(rounds);
  },
);
