/** In a browser a meeting is a page of its own, with nothing to make ready. */
export const startMeetings = async () => {};
