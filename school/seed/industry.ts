import { project } from './lessons/record';

/** Practice for the students' jobs. `content` is a lesson of `activityLessons`. */
export const industryItems = [
  {
    id: 9001,
    title: 'Checking in a guest',
    description: 'Welcome people to your hotel and give them their key.',
    industry: 'Tourism',
    image: 'hotel/reception.jpg',
    content: `${project}/9001`,
  },
  {
    id: 9002,
    title: 'Answering the phone',
    description: 'Take a message for a colleague who is busy.',
    industry: 'Office work',
    image: 'office/phone.jpg',
    content: `${project}/9002`,
  },
];
