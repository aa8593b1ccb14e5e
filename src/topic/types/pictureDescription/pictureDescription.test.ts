/*
 * Checks the parser and the steps of a picture description together, with three pictures and with
 * none.
 */
import { expect, it } from 'vitest';
import { countdown, play } from '@/answering/steps';
import { parsePictureDescription } from './parse';
import { pictureDescriptionSteps } from './steps';

const parse = (pictures: string[]) =>
  parsePictureDescription({
    id: 44,
    name_conf: { name: '看图说话' },
    chap_info: [{ intro_audio: 'intro.mp3' }],
    desc: 'One windy day,',
    desc_audio: 'opening.mp3',
    desc_pic: 'all.png',
    desc_sub_pic: pictures,
    prepare_main_pic_time: 10,
    prepare_sub_pic_time: 5,
    prepare_time: 30,
    answer_time: 60,
    answer: [['A story.', 'The story.']],
  });

it('keeps the stored step numbers, whatever the number of pictures', () => {
  const item = parse(['1.png', '2.png', '3.png']);
  const steps = pictureDescriptionSteps(item);
  expect(steps).toMatchObject([
    play('intro.mp3'),
    play('opening.mp3'),
    countdown(10),
    ...[countdown(5), countdown(5), countdown(5)],
    countdown(30),
    { do: 'record' },
    countdown(0),
  ]);
  // Entering comes first because it moves curRecordIndex, which the picture is then looked up
  // with. Steps with another show give false and are filtered out below.
  const pictures = steps.map((step) => {
    step.enter?.();
    return step.show === 'part' && item.descPicList[0]?.descSubPic[item.curRecordIndex];
  });
  expect(pictures.filter(Boolean)).toEqual(['1.png', '2.png', '3.png']);
  // Three pictures make nine steps. Without any, their countdowns fall away and six remain, the
  // recording and the final rest among them.
  expect(pictureDescriptionSteps(parse([]))).toHaveLength(6);
});
