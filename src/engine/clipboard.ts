// The system's clipboard. Where the page may not write to it, a field and the browser's own command do.
import { assign } from './assign.ts';
export async function pageCopy(text: string): Promise<boolean> {
  try {
    await navigator.clipboard.writeText(text);
    return true;
  } catch {
    return copyFromField(text);
  }
}
function copyFromField(text: string): boolean {
  const field = assign(document.createElement('textarea'), { value: text, readOnly: true });
  field.style.cssText = 'position:fixed;opacity:0';
  document.body.append(field);
  field.select();
  const worked = document.execCommand('copy');
  field.remove();
  return worked;
}
