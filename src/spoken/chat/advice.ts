/** What a student is told about the way a sentence was said. */
import type { EvaluateResult } from '@/speech';

/** Words a minute. */
export function speakingRate({ words = [], waveTime }: Partial<EvaluateResult> = {}): number {
  return waveTime ? Math.trunc((words.length * 60_000) / waveTime) : 0;
}

/** A line for the speed, the fluency and the pronunciation. */
export const adviceOn = (rate: number, fluency: number, pronunciation: number): string[] => [
  grade(rate, 110, 190, [
    '试着加快一点语速，会更接近自然的英语对话节奏',
    '语速掌握得很好，听众能很好地理解你的意思',
    '试着放慢节奏，听起来会更加清晰和自然',
  ]),
  grade(fluency, 59, 79, [
    '多参与对话，练习常用句型，提高语言连贯性',
    '多练习，提高语言组织能力，可以更流畅',
    '对话很自然，继续保持',
  ]),
  grade(pronunciation, 59, 79, [
    '发音需加强，多听多模仿，逐步提高',
    '有提升空间，可模仿标准发音，增强语感',
    '你的发音很地道，继续保持',
  ]),
];

const grade = (
  value: number,
  middle: number,
  high: number,
  [low, medium, best]: [string, string, string],
): string => (value < middle ? low : value < high ? medium : best);
