// The super gift is opened with its activity.
export const opened = { 592: [null, 2411] };
