import { ActivityContextTest } from '@talkvane/lesson-player';

export const group = 'Lesson player';
export const title = 'State of a lesson, without its screens';

const slides = [{ name: 'A text' }, { name: 'Questions', steps: [{}, {}, {}] }, { name: 'A text' }];

export const Page = () => <ActivityContextTest slides={slides} />;
