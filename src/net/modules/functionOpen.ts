// Which functions the server has opened or closed.
import { list, long, record, varint } from '../fields.ts';
import { module } from '../module.ts';

const changes = record({ type: list(varint), value: list(long) });

export const FunctionOpen = module({ id: 17, name: 'FunctionOpenModel', requests: {}, replies: { 17005: changes, 17006: changes } });
