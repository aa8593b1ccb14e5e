export type PopDirection = 'left' | 'top' | 'right' | 'bottom';

interface Size {
  width: number;
  height: number;
}

interface Box extends Size {
  x: number;
  y: number;
}

/** Where a popup stands: centred at one side of its anchor, and inside the screen. */
export function placeBeside(
  anchor: Box,
  popup: Size,
  screen: Size,
  direction: PopDirection,
  offset = 0,
): { left: number; top: number } {
  const middle = anchor.x + anchor.width / 2 - popup.width / 2;
  const centre = anchor.y + anchor.height / 2 - popup.height / 2;
  const [left, top] = {
    left: [anchor.x - popup.width - offset, centre],
    top: [middle, anchor.y - popup.height - offset],
    right: [anchor.x + anchor.width + offset, centre],
    bottom: [middle, anchor.y + anchor.height + offset],
  }[direction] as [number, number];
  return {
    left: inside(left, popup.width, screen.width),
    top: inside(top, popup.height, screen.height),
  };
}

/** What would begin before the edge is mirrored by the same distance. */
const inside = (start: number, length: number, room: number) =>
  Math.min(Math.abs(start), room - length);
