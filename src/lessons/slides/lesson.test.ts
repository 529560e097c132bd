import { orderingFood } from '../../../school/seed/slide-lessons';
import { topicOf } from './lesson';

test('a slide is told by what it is about, without the answers of its blanks', () => {
  const topics = orderingFood.slides.map(topicOf);
  expect(topics).toMatchObject({
    1: 'starter, main course, dessert, drink, menu, bill',
    4: 'What does Ana order after her meal?',
    7: 'Excuse me. Could we see the …, please?',
    10: 'You can order a meal!',
    11: '',
  });
});
