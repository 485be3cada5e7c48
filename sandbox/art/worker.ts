// A process that draws: gets a name, answers with its file.
import { make } from './make.ts';

process.on('message', async (name: string) => {
  try {
    process.send?.({ files: await make(name) });
  } catch (error) {
    process.send?.({ error: String(error instanceof Error ? error.stack : error) });
  }
});
