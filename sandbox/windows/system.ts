// Of what the gallery lists the filter's single things.
export const opened = { 605: [1] };
