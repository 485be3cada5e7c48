// The group whose amplification the gallery looks at.
export const opened = { 746: [{ group: 1, herotype: 1 }] };
