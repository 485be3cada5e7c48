// Soul pets: forms that the player wakes, raises and takes on.
import { record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

const form = record({ type: varint, level: varint });

export const SoulPet = module({
  id: 229,
  name: 'SoulPetModel',
  requests: {
    /** form */
    raise: [2, varint],
    /** form, 0 for none */
    show: [4, varint],
  },
  replies: {
    229001: record({ huaXingList: records(form), curType: varint }),
    229003: form,
    /** The form that is taken on. */
    229005: varint,
  },
});
