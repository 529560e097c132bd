/** The data for joining a meeting. `meetingUrl` also contains the number and the password. */
export type MeetingEntry = {
  meetingUrl: string;
  meetingNumber: number;
  password: string;
  userName: string;
};
