// The tap event, as every listener names it.
export const TP = 'pointertap';
