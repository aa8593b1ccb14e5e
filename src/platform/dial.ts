/** The device's telephone. */
import { channel } from './channel';

const dialler = channel('dialler');

dialler.provide(() => ({
  dial(number: string) {
    if (!/Android|iPhone/.test(navigator.userAgent)) return false;
    location.assign(`tel:${number.replaceAll('-', '')}`);
    return true;
  },
}));

/** Opens the dialler with a number. Gives whether there is one. */
export const dial = (number: string) => dialler.invoke<boolean>('dial', number);
