import { promptPlayer } from '@/platform/player';
import { toast } from '@/ui/toast';

/** Plays what the student has asked to hear. Who can't hear it reads so. */
export async function playSound(
  source = '',
  options: Parameters<typeof promptPlayer.play>[1],
): Promise<void> {
  if ((await promptPlayer.play(source, options)) === 'unplayable') toast('播放失败');
}
