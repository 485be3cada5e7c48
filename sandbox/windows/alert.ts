// With what the gallery opens the common dialogs.
export const opened = { 749: [1009] };
