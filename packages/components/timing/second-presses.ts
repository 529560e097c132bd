/** Whether a second press may be on its way to what comes now. Phones never know; browsers refuse most themselves. */
export const mayMeetPress = () => true;

/** Tells browsers that a press may meet another page now. */
export const meetPage = () => {};
