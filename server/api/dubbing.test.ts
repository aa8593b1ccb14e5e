/*
 * Follows dubbing clips from the filters to the report, using the app's api modules on a server
 * started before each test. The clips in the content are the measure: what the lists bring is
 * compared with their names. The last test hands in a dubbed clip, finds it in the history and
 * opens the report by the record id found there.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import * as exercise from '@/exercise/api';
import type { ExerciseDubbing } from '@/exercise/types/dubbing/item';
import * as home from '@/home/api';
import * as oral from '@/oral/api';
import type { PlacedPractice } from '../content/books/index.ts';
import { clips } from '../content/clips/index.ts';
import { answer, load, practiceFor } from '../testing/practices.ts';
import { dataOf, expectMedia, startServer } from '../testing/server.ts';

const { signal } = new AbortController();

beforeEach(startServer);

describe('dubbing', () => {
  const names = (list: { name: string }[]) => list.map(({ name }) => name);

  it('finds clips by stage, grade and type, the stage of the student first', async () => {
    const { studySection, typeList } = await dataOf(oral.getOralComposeFilter(signal));
    // The order matters: the signed-in student's own stage has to come first.
    expect(names(studySection)).toEqual(['初中', '小学']);
    const find = (sectionId: number, gradeId = 0, typeId = 0) =>
      dataOf(oral.getOralComposeList({ sectionId, gradeId, typeId, page: 1, lastId: 0 }, signal));
    // Grade and type stay 0 here, so the stages alone divide the clips, and together they must
    // give each clip once.
    const found = await Promise.all(studySection.map(({ id }) => find(id)));
    expect(names(found.flat()).sort()).toEqual(names(clips).sort());
    await expectMedia(found.flat().map(({ imgUrl }) => imgUrl));
    for (const { id, gradeList } of studySection) {
      // A filter on offer must lead somewhere: no grade of a stage, and no type within it, may
      // bring an empty list.
      for (const grade of gradeList) expect(await find(id, grade.id)).not.toEqual([]);
      for (const type of typeList) expect(await find(id, 0, type.id)).not.toEqual([]);
    }
  });

  it('brings other clips each time, and related ones to each', async () => {
    // 0 is the id of no clip, so the first batch starts at the beginning. The second starts after
    // the last clip of the first. With two clips a batch, the names add up only while there are
    // exactly four clips.
    const first = await dataOf(home.getDubbingList(0, signal));
    const next = await dataOf(home.getDubbingList(first.at(-1)?.id ?? 0, signal));
    expect(names([...first, ...next]).sort()).toEqual(names(clips).sort());
    const [clip] = await load(practiceFor(clips[0] as PlacedPractice));
    const related = await dataOf(exercise.getDubbingRelation(clip as ExerciseDubbing, signal));
    // The clip itself is left out of its related ones.
    expect(names(related)).not.toContain(clip?.topicTitle);
  });

  it('gives the film back in the report, which the history leads to', async () => {
    const practice = practiceFor(clips[0] as PlacedPractice);
    const film = 'https://storage/film.mp4';
    // The film's address is set on the item before it is handed in, and must come back in the
    // report as composeVideo.
    await answer(practice, 90, (item) => Object.assign(item, { composeVideoUrl: film }));
    const [record] = await dataOf(oral.getOralHistoryList('practiceDubbing', undefined, 1, signal));
    expect(record).toMatchObject({ peiyinName: clips[0]?.name, duration: clips[0]?.time });
    await expectMedia([record?.imgUrl ?? '']);
    // The id is taken from the history and not from the submission, which proves that the history
    // leads to the right report.
    const recordId = record?.practiceFinishId ?? 0;
    const submitted = { moduleType: practice.moduleType, id: -1, recordId };
    const { answers } = await dataOf(exercise.getReport(submitted, signal));
    expect(answers).toMatchObject([{ compose: { composeVideo: film } }]);
    await expectMedia([answers[0]?.compose?.imgUrl ?? '']);
  });
});
