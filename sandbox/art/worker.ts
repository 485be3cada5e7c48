// A process that draws: gets a name, answers with its file.
import { make } from './make.ts';

// Whoever asked has gone, and with it the way back.
process.on('disconnect', () => process.exit());
process.on('message', async (name: string) => {
  try {
    process.send?.({ files: await make(name) });
  } catch (error) {
    process.send?.({ error: String(error instanceof Error ? error.stack : error) });
  }
});
