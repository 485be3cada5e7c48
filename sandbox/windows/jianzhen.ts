const data = { type: 1, part: 1 };
export const opened = { 600: [data], 633: [data] };
