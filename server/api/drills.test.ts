/*
 * Checks the drills through the app's own api modules against a started server. The first test
 * compares the paged lists with the drills there are, the second opens each drill and fetches its
 * media. The third follows one drill from the list through an unanswered submission to the report
 * and the history. The later steps need the record id which the submission returns.
 */
import { beforeEach, expect, it } from 'vitest';
import { answerContentOf } from '@/answering/submission';
import * as special from '@/special/api';
import * as topic from '@/topic/api';
import { parsePaper } from '@/topic/loading/parsePaper';
import type { TopicBaseItem } from '@/topic/model/records';
import { typeOf } from '@/topic/types';
import { drills } from '../content/drills/index.ts';
import { dataOf, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

/**
 * Kept in a variable because the media test sends its requests to the server directly, past the
 * api modules.
 */
let server: Awaited<ReturnType<typeof startServer>>;

beforeEach(async () => {
  server = await startServer();
});

/** The question of a drill, read the way the app does. */
async function drillOf(id: number) {
  const detail = await dataOf(topic.getTopicDetailInfo('stuSpecial', id));
  // The loader passed here takes each question from the detail already fetched, by the id in its
  // order. The first parsed item stands for the whole drill.
  const [item] = await parsePaper(
    detail,
    'stuSpecial',
    async (order) => detail.quesDetail?.[order.id],
  );
  return item as TopicBaseItem;
}

it('drills stand once in the pages of their kind', async () => {
  // 0 lifts both filters, so the pages together must hold all drills.
  const everything = { grade: 0, paperType: 0 };
  const collections = await dataOf(special.getSpecial(everything, [1, 2, 3], signal));
  const listed = await Promise.all(
    collections.map(async ({ modelType, total }) => {
      const kind = { grade: 0, paper_type: 0, model_type: modelType };
      // The server gives ten drills a page: a total of 23 would need three requests, for pages 1
      // to 3. The lengths agree only if total counts the same drills as the pages show.
      const pages = Array.from({ length: Math.ceil(total / 10) }, (_, at) =>
        dataOf(special.getSpecialList({ ...kind, page: at + 1 }, signal)),
      );
      const list = (await Promise.all(pages)).flatMap((page) => page?.list ?? []);
      expect(list.length).toBe(total);
      return list.map(({ quesSubId }) => quesSubId);
    }),
  );
  // Both sides are sorted alike, as order doesn't matter here. A drill listed under two kinds, or
  // under none, makes the lists differ.
  expect(listed.flat().sort()).toEqual(drills.map(({ id }) => id).sort());
});

it('drills open in the app, with all their sounds and pictures', async () => {
  for (const { id } of drills) {
    const { resourcesList } = await drillOf(id);
    for (const url of resourcesList) {
      // Asking for the first byte alone spares loading whole sounds and pictures. Status 206 shows
      // that the file was found and the range respected.
      const { status } = await server.request(url, { headers: { Range: 'bytes=0-0' } });
      // The url is compared along with the status so that a failure names the file.
      expect([url, status]).toEqual([url, 206]);
    }
  }
});

it('drills are counted, reported and remembered', async () => {
  const [collection] = await dataOf(special.getSpecial({ grade: 7, paperType: 0 }, [3], signal));
  const kind = { grade: 7, paper_type: 0, model_type: collection?.modelType ?? 0 };
  // A function, since the list is read twice: before the submission for the first drill, and after
  // it for the changed counts.
  const list = async () =>
    (await dataOf(special.getSpecialList({ ...kind, page: 1 }, signal))) ?? { list: [] };
  const [first] = (await list()).list as [special.Special];
  const { quesSubId: id, quesId, examCollectionId: collectionId } = first;

  const item = await drillOf(id);
  // The slots are taken from an item nobody has answered, which is why the score below is 0 of 5
  // points.
  const answerContent = answerContentOf([item], (item) => typeOf(item.biz).slots(item));
  const submission = { moduleId: id, answerContent, duration: 9, startTime: 1, collectionId };
  const sent = await dataOf(topic.submitData('stuSpecial', submission));
  expect(sent).toMatchObject({ drillScore: '0/5', finishStatus: 2 });
  expect(await list()).toMatchObject({ finish: 1, list: [{ quesId, isSubmit: 1, score: '0/5' }] });

  const submitted = { moduleType: 'stuSpecial', id, recordId: sent.recordId } as const;
  const report = await dataOf(topic.getReport(submitted, signal));
  // The time is the duration sent above, and the collection is the one the list named.
  expect(report).toMatchObject({ score: '0', time: 9, quesSubIds: [id], collectionId });
  expect(await dataOf(topic.fetchReportDetail(submitted, signal))).toHaveProperty('answerContent');
  const history = await dataOf(topic.getTrainHistoryList('stuSpecial', quesId, signal));
  expect(history).toMatchObject({ total: 1 });
});
