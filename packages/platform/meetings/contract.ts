/** The data for joining a meeting. The URL contains the number and the password too. */
export type MeetingEntry = {
  meetingUrl: string;
  meetingNumber: number;
  password: string;
  userName: string;
};
