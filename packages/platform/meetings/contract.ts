/** How a student enters a meeting. The number and the password stand in its address too. */
export type MeetingEntry = {
  meetingUrl: string;
  meetingNumber: number;
  password: string;
  userName: string;
};
