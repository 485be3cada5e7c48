// With what the gallery opens the activity window: a group.
export const opened = { 536: [null, 1] };
