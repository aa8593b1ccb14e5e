interface Size {
  width: number;
  height: number;
}

interface Box extends Size {
  x: number;
  y: number;
}

/** Where a popup stands: centred below its anchor, and inside the screen. */
export const placeBelow = (
  anchor: Box,
  popup: Size,
  screen: Size,
): { left: number; top: number } => ({
  left: inside(anchor.x + (anchor.width - popup.width) / 2, popup.width, screen.width),
  top: inside(anchor.y + anchor.height, popup.height, screen.height),
});

/** What would begin before the edge is mirrored by the same distance. */
const inside = (start: number, length: number, room: number) =>
  Math.min(Math.abs(start), room - length);
