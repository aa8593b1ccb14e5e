/**
 * Lets the student choose a picture of the device; nothing when none was chosen. Only a tap may open
 * the chooser, so call it soon after one.
 */
export function pickPicture(): Promise<File | undefined> {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  return new Promise((resolve) => {
    input.addEventListener('change', () => resolve(input.files?.[0]));
    input.addEventListener('cancel', () => resolve(undefined));
    input.click();
  });
}
