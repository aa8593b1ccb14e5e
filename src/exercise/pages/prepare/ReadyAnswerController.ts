/*
 * Loads what a homework holds as soon as its page is made, and opens the homework once the student
 * starts. Both use the id and type from the route's arguments. `start` derives the identity of the
 * saved progress from them, so a homework begun earlier is found again.
 */
import type { QuestionModule } from '@/base/modules';
import { oneAtATime } from '@/base/oneAtATime';
import type { Route } from '@/platform/nav';
import { Load } from '@/ui/Load';
import { getExerciseInfo } from '../../api';
import { exerciseFlow } from '../../flow';
import { loadPractice } from '../../loading/loadPractice';
import { idList } from '../../model/practice';
import { practiceIdentity } from '../../model/progress';
import type { ReadyAnswer } from '../../model/readyAnswer';
import type { HomeworkArguments } from '../../openHomework';

/** Shows a homework before it is begun, and begins it or goes on with it. */
export class ReadyAnswerController {
  readonly load: Load<ReadyAnswer>;
  readonly moduleType: QuestionModule;
  private readonly homeId: number;

  constructor(private readonly route: Route) {
    const { id, type } = route.args as HomeworkArguments;
    this.homeId = id;
    this.moduleType = type;
    this.load = new Load((signal) => getExerciseInfo(id, signal), route.signal);
    this.load.keepFresh();
    void this.load.start();
  }

  readonly start = oneAtATime(async (title: string, quesSubIds: number[] | undefined) => {
    const { homeId, moduleType } = this;
    const uniqueIdentify = practiceIdentity(moduleType, { homeId });
    // Has to come before loading: if it returns true, no session is made at all.
    if (exerciseFlow.joinUpload(uniqueIdentify, this.route)) return;
    // A homework belongs to no place in a textbook, so those ids are empty. Missing question ids
    // become the text 'null' through `idList`.
    const session = await loadPractice({
      uniqueIdentify,
      moduleType,
      moduleId: homeId,
      quesSubIds: idList(quesSubIds),
      bookId: '',
      unitId: '',
      sectionId: '',
      title,
    });
    if (session) await exerciseFlow.open(session, { place: this.route });
  });
}
