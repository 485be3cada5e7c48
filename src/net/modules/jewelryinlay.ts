// Gems.
import { long, record, records, varint } from '../fields.ts';
import { module } from '../module.ts';

/** `equipIndex` is a slot, `index` a socket from 0. */
const gem = record({ equipIndex: varint, index: varint, jewelryId: varint });
const socket = record({ equipIndex: varint, grooveIndex: varint });

export const Jewelryinlay = module({
  id: 112,
  name: 'JewelryinlayModel',
  requests: {
    /** body, gem, its item, socket, position */
    inlay: [1, varint, long, varint, varint, varint],
    /** body, socket, position */
    takeOut: [2, varint, varint, varint],
    /** body, position, socket */
    openSocket: [5, varint, varint, varint],
    /** body */
    inlayAll: [8, varint],
    /** body, socket, position */
    raiseInPlace: [9, varint, varint, varint],
  },
  replies: {
    /** The gems of one position. */
    112003: record({ roleType: varint, equipIndex: varint, jewelryBeans: records(gem) }),
    112004: record({ jewelryBeans: records(gem), roleType: varint }),
    /** The unlocked sockets of one position. */
    112006: record({ roleType: varint, equipIndex: varint, grooveBeans: records(socket) }),
    112007: record({ grooveBeans: records(socket), roleType: varint }),
  },
});
