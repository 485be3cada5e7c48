// With what the gallery opens the pieces of the main screen.
const event = { id: 1, name: '沉睡者苏醒', activityType: 1, startTime: 0, overTime: 1440, link: '2#7' };

export const opened = { 221: [event], 224: [{ id: 6 }] };
