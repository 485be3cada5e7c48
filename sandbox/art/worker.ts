// A thread that draws: gets a name, answers with its file.
import { parentPort } from 'node:worker_threads';
import { make } from './make.ts';

parentPort?.on('message', async (name: string) => {
  try {
    parentPort?.postMessage({ files: await make(name) });
  } catch (error) {
    parentPort?.postMessage({ error: String(error instanceof Error ? error.stack : error) });
  }
});
