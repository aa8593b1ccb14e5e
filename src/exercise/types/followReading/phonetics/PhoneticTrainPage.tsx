import { useState } from 'react';
import { exerciseFlow } from '../../../flow';
import FollowReadingPage from '../FollowReadingPage';
import type { ExerciseSentenceFollow } from '../item';
import { MemorizePage } from './MemorizePage';

/** A sound: first how it is made, then its words and sentences. */
export default function PhoneticTrainPage() {
  // The choice holds as long as the page: the next one is another page in its place.
  const [isLearning] = useState(() => {
    const item = exerciseFlow.session?.curItem as ExerciseSentenceFollow;
    return item.showPhoneticMemorize && item.phoneticMemorize !== undefined;
  });
  return isLearning ? <MemorizePage /> : <FollowReadingPage />;
}
