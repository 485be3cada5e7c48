// A thread that draws: gets a job, answers with its file.
import { parentPort } from 'node:worker_threads';
import { type Job, make } from './make.ts';

parentPort?.on('message', async (job: Job) => {
  try {
    parentPort?.postMessage({ files: await make(job) });
  } catch (error) {
    parentPort?.postMessage({ error: String(error instanceof Error ? error.stack : error) });
  }
});
