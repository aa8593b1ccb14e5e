/*
 * Lets the student pick a coach from a loaded list and saves the choice. A tap only changes
 * `chosenId` and plays the coach's introduction; nothing reaches the server before the button at
 * the foot is pressed. What follows a saved choice is up to the caller through `onConfirm`: the
 * home tab loads again, while a page opened from it closes.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { isSuccess } from '@/base/http/api';
import { type Route, useController, useRoute } from '@/platform/nav';
import { promptPlayer } from '@/platform/player';
import { Button } from '@/ui/Button';
import { busy } from '@/ui/busy';
import { DefaultAppBar } from '@/ui/DefaultAppBar';
import { Hills } from '@/ui/Hills';
import { ImageNormal } from '@/ui/ImageNormal';
import { Load } from '@/ui/Load';
import { LoadingAnimationWidget, LoadingStill } from '@/ui/LoadingAnimation';
import { LoadView } from '@/ui/LoadView';
import { Page } from '@/ui/Page';
import { Picture } from '@/ui/Picture';
import { toast } from '@/ui/toast';
import { saveSetting } from '../api';
import { playAudio } from '../playAudio';
import { getVoiceList, type Voice } from './api';
import css from './ChooseVoicePage.module.css';

class ChooseVoiceController {
  readonly voices: Load<Voice[]>;

  constructor({ signal }: Route) {
    this.voices = new Load(getVoiceList, signal);
    void this.voices.start();
  }
}

interface Props {
  /** The student's coach. Without one, 0, there is no way back: one must be chosen. */
  coachId: number;
  /** The choice is saved. */
  onConfirm: () => unknown;
}

export const ChooseVoicePage = observer(({ coachId, onConfirm }: Props) => {
  const { voices } = useController(ChooseVoiceController);
  // `coachId` is only the starting value: if the prop changes later, the choice stays. Starting
  // from 0, the confirm button is missing until a coach is tapped, so 0 is never saved.
  const [chosenId, setChosenId] = useState(coachId);

  // The choice outlives a refusal: the server's words are shown as a toast, the page stays, and
  // the student can confirm again.
  const confirm = () =>
    busy(
      async () => {
        // The player is shared and not part of this page, so an introduction still being spoken is
        // stopped here before the choice is saved.
        promptPlayer.stop();
        const reply = await saveSetting('stu_chat_voice', chosenId);
        // Awaited inside `busy`, so that the time a caller needs, such as loading the home tab
        // again, belongs to the same wait as the saving.
        if (isSuccess(reply)) await onConfirm();
        else toast(reply.msg);
      },
      { text: '保存中' },
    );

  return (
    <Page
      background="var(--header)"
      bar={<DefaultAppBar title="选教练" canPop={coachId > 0} />}
      foot={
        chosenId > 0 && (
          <Button className={css.confirm} onClick={() => void confirm()}>
            确定
          </Button>
        )
      }
    >
      <ChooseVoiceHeaderWidget />
      <div className={css.heading}>
        <h2>选择AI教练</h2>
        教练更换后会在新开启的对话中使用
      </div>
      <LoadView load={voices}>
        {(coaches) => (
          <div className={css.coaches}>
            {coaches.map((coach) => (
              <Coach
                key={coach.id}
                coach={coach}
                isChosen={coach.id === chosenId}
                onChoose={() => setChosenId(coach.id)}
              />
            ))}
          </div>
        )}
      </LoadView>
      <Hills />
    </Page>
  );
});

const ChooseVoiceHeaderWidget = () => (
  <div className={css.welcome}>
    <Picture name="spoken/choose_voice_welcom_left" />
    <Picture name="spoken/choose_voice_welcom_right" />
    <p>
      <b>欢迎来到AI口语家教！</b>
      快选择一个你喜欢的教练，开启全新的1V1口语之旅吧～
    </p>
  </div>
);

/**
 * A coach doesn't hold its own choice. The page compares each id with the one `chosenId`, so
 * choosing one takes the mark from the other.
 */
interface CoachProps {
  coach: Voice;
  isChosen: boolean;
  onChoose: () => void;
}

/** Introduces itself when it is tapped. */
const Coach = observer(({ coach, isChosen, onChoose }: CoachProps) => {
  const { signal } = useRoute();
  // Names this coach's introduction in the shared player. Comparing it with what is playing tells
  // which coach is speaking, and keeps the horns of the others still.
  const key = `coach ${coach.id}`;
  const isSpeaking = promptPlayer.playing === key;
  const choose = () => {
    onChoose();
    // A tap while the introduction is running lets it go on instead of starting it over. Once it
    // has ended, a tap on the chosen coach plays it again.
    if (!isSpeaking) void playAudio(coach.introUrl, { key, signal });
  };
  return (
    <button type="button" className={css.coach} aria-pressed={isChosen} onClick={choose}>
      {isChosen && (
        <>
          <span className={css.horn}>
            {isSpeaking ? (
              <LoadingAnimationWidget type="rightHorn" height={22} />
            ) : (
              <LoadingStill type="rightHorn" />
            )}
          </span>
          <Picture name="spoken/voice_selected" className={css.mark} />
        </>
      )}
      <ImageNormal name={coach.avatar} width={76} height={76} />
      {coach.nickname}
    </button>
  );
});
