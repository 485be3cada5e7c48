// With what the gallery opens the windows of sacred beasts and divine weapons.
export const opened = { 679: [{ type: 1, group: 7, selgroup: 1 }] };
