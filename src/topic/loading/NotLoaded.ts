/** A paper that can't be opened. The message tells the student why. */
export class NotLoaded extends Error {}
