import { project } from './lessons/record';

/** Practice items for students' jobs. Each plays the lesson with the same id in `school/seed/lessons`. */
export const industryItems = (
  [
    [
      9001,
      'Checking in a guest',
      'Welcome people to your hotel and give them their key.',
      'Tourism',
      'hotel/reception',
    ],
    [9006, 'The soup is cold', 'Turn a problem into a happy guest.', 'Tourism', 'restaurant/scene'],
    [
      9002,
      'Answering the phone',
      'Take a message for a colleague who is busy.',
      'Office work',
      'office/phone',
    ],
    [
      9007,
      'Moving a meeting',
      'Find another time that suits everybody.',
      'Office work',
      'meeting/scene',
    ],
    [
      9003,
      'At the front desk of a clinic',
      'Make patients feel welcome.',
      'Health care',
      'clinic/scene',
    ],
    [9004, 'A frozen screen', 'Help a colleague step by step.', 'Technology', 'helpdesk/scene'],
    [9005, 'The right backpack', 'Find out what a customer needs.', 'Sales', 'shop/scene'],
  ] as const
).map(([id, title, description, industry, image]) => ({
  id,
  type: 'INDUSTRY' as const,
  title,
  description,
  industry,
  image: `${image}.jpg`,
  mediaData: `${project}/${id}`,
}));
