/** A pop-up as the server describes it, and the dialog that it becomes. */
import {
  anything,
  field,
  flag,
  int,
  list,
  map,
  maybe,
  type RecordOf,
  record,
  text,
} from '@/base/codec';
import type { ButtonStyle, CommonDialogOptions } from '../CommonDialog';

/** Actions hold further actions, so each list is read when its turn comes. */
const actions = (key: string) => list(key, anything, []);

const followUps = record({ success: actions('success'), failure: actions('failure') });

const apiData = record({
  url: text('url'),
  method: text('method'),
  data: field('data', map, {}),
  event: field('event', followUps, followUps.create()),
});
export type PopupRequest = RecordOf<typeof apiData>;

const toastText = record({ msg: text('msg', ''), duration: int('duration', 2000) });

/** What a button does, or a request once it is answered. */
export const popupAction = record({
  action: text('action', ''),
  showNextPop: flag('show_next_pop', false),
  jumpData: field('jump_data', anything, undefined),
  apiData: maybe(field('api_data', apiData)),
  args: field('args', toastText, toastText.create()),
});
export type PopupAction = RecordOf<typeof popupAction>;

const style = record({
  bgColor: field('bg_color', anything, undefined),
  textColor: field('text_color', anything, undefined),
});

/** A button is an action itself, or has a list of them. */
const button = record({
  ...popupAction.fields,
  text: text('text', ''),
  style: field('style', style, style.create()),
  event: actions('event'),
});
export type PopupButton = RecordOf<typeof button>;

export const popup = record({
  type: text('type', 'public'),
  title: text('title', ''),
  content: text('content', ''),
  showClose: flag('show_close', false),
  dialogTopBg: text('dialog_top_bg', ''),
  btnList: list('btn_list', button, []),
});
export type Popup = RecordOf<typeof popup>;

/** The first button cancels, the last one confirms; a single one is the latter. */
export function dialogOptionsOf({ btnList, ...popup }: Popup): CommonDialogOptions {
  const [first] = btnList;
  const last = btnList.at(-1);
  return {
    title: popup.title,
    content: popup.content,
    showClose: popup.showClose,
    dialogTopBg: popup.dialogTopBg,
    cancelable: false,
    confirmContent: last?.text ?? '',
    confirmStyle: styleOf(last),
    cancelContent: btnList.length < 2 ? null : first?.text || undefined,
    cancelStyle: styleOf(first),
  };
}

function styleOf(button: PopupButton | undefined): ButtonStyle {
  const [color] = colorsOf(button?.style.textColor);
  const fill = colorsOf(button?.style.bgColor);
  return {
    color,
    background: fill.length > 1 ? `linear-gradient(to right, ${fill.join(', ')})` : fill[0],
  };
}

/** One colour or several, each written as hexadecimal AARRGGBB. */
const colorsOf = (value: unknown): string[] =>
  [value].flat().flatMap((each) => {
    if (typeof each !== 'string' || !/^[\da-f]{1,8}$/i.test(each)) return [];
    const argb = each.padStart(8, '0');
    return `#${argb.slice(2)}${argb.slice(0, 2)}`;
  });
