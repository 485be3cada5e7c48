// With what the gallery opens the windows of the hub: an escort that arrived.
export const opened = { 665: [{ result: 1, isDouble: 1, type: 2, emsId: 3 }] };
