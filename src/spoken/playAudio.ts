import { promptPlayer } from '@/platform/player';
import { toast } from '@/ui/toast';

/** Plays a sound of the server. Who can't hear it reads why. */
export async function playAudio(
  source: string,
  options: Parameters<typeof promptPlayer.play>[1],
): Promise<void> {
  if (!source) {
    toast('音频为空');
    return;
  }
  if ((await promptPlayer.play(source, options)) === 'unplayable') toast('音频异常');
}
