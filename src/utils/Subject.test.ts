import { expect, test, vi } from 'vitest';
import { type IObserver, Subject } from './Subject.ts';

test('everybody who stays hears once, whoever fails or leaves meanwhile', () => {
  const failures = vi.spyOn(console, 'error').mockImplementation(() => {});
  const subject = new Subject<{ bag: boolean }>();
  const heard: string[] = [];
  const observer = (name: string, then = () => {}): IObserver => ({
    update(id, payload) {
      heard.push(`${name} ${id} ${payload}`);
      then();
    },
  });
  const late = observer('late');
  const gone = observer('gone');
  const all = [
    observer('first', () => {
      subject.removeObserver(gone);
      subject.addObserver(late);
    }),
    observer('broken', () => {
      throw new Error('a window fails');
    }),
    gone,
    observer('last'),
  ];
  for (const one of [...all, ...all]) subject.addObserver(one);
  subject.sendNotif('bag', true);
  expect(heard).toEqual(['first bag true', 'broken bag true', 'last bag true']);
  expect(failures).toHaveBeenCalledOnce();
  failures.mockRestore();
});
