import { runnerImport } from 'vite';
const [,, file, expr] = process.argv;
const { module } = await runnerImport(file, { configFile: false, logLevel: 'error' });
await new Function('m', 'return (async()=>{'+expr+'})()')(module);
process.exit(0)
