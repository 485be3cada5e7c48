// With what the gallery opens the common dialogs.
const rewards = [
  { itemId: 1, count: 12000 },
  { itemId: 2, count: 100 },
];
const death = { id: 74, param: ['【荒原狼】'], times: 30, cost: '2#15' };

export const opened = { 700: [rewards, 1], 711: [{ storeId: 111, initNum: 2 }], 749: [1009], 792: [undefined, 3005], 992: [death] };
