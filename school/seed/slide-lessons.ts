const numberSlides = (slides: ({ type: string } & Record<string, unknown>)[]) =>
  slides.map((slide, index) => ({ slide: index + 1, ...slide }));

/**
 * A lesson in the older slide format. Its images and sounds are in `school/media/lessons/commons/resources`.
 * In exercises, `<u>` marks the words that the student has to find.
 */
export const orderingFood = {
  id: 'ordering-food',
  lesson: '3',
  background: 'meal-restaurant',
  slides: numberSlides([
    {
      type: 'title',
      title: 'A table for two',
      objective: 'In this lesson you order a meal in a restaurant and ask for the bill.',
      summary:
        '<p>Ana is hungry, and Leo is her waiter tonight. With them you will:</p><ul><li>learn the <b>parts of a meal</b></li><li>ask for things <b>politely</b></li><li>order a meal of your own</li></ul>',
      vocab: ' starter, main course, dessert, drink, menu, bill ',
    },
    {
      type: 'tab',
      tabs: [
        {
          word: 'starter',
          definition: 'A small dish at the beginning of a meal.',
          image: 'meal-soup',
          wordaudio: 'meal-starter',
        },
        {
          word: 'main course',
          definition: 'The biggest part of a meal.',
          image: 'meal-fish',
          wordaudio: 'meal-main-course',
        },
        {
          word: 'dessert',
          definition: 'Something sweet at the end of a meal.',
          image: 'meal-cake',
          wordaudio: 'meal-dessert',
        },
        {
          word: 'drink',
          definition: 'Water, juice, coffee or tea, for example.',
          image: 'meal-juice',
          wordaudio: 'meal-drink',
        },
        {
          word: 'menu',
          definition: 'The list of food and drinks, with their prices.',
          image: 'meal-menu',
          wordaudio: 'meal-menu',
        },
        {
          word: 'bill',
          definition: 'It tells you how much you have to pay.',
          image: 'meal-bill',
          wordaudio: 'meal-bill',
        },
      ],
    },
    {
      type: 'dialog',
      instructions: 'Listen to Ana and Leo. What does Ana order?',
      audio: 'meal-dialog',
      image: 'meal-order',
      dialog: [
        { speaker: 'Leo', line: 'Good evening! Are you ready to order?' },
        { speaker: 'Ana', line: "Yes, please. I'd like the vegetable soup as a starter." },
        { speaker: 'Leo', line: 'Good choice. And for your main course?' },
        { speaker: 'Ana', line: 'The fish with salad, please. Is it spicy?' },
        { speaker: 'Leo', line: 'No, not at all. Would you like anything to drink?' },
        { speaker: 'Ana', line: 'An orange juice with no ice, please.' },
        { speaker: 'Leo', line: "Of course. I'll be right back." },
      ],
    },
    {
      type: 'learning',
      instructions: 'Read how to ask politely.',
      image: 'meal-table',
      text: '<p><b>I want a coffee</b> is correct, but it sounds rude. In a restaurant we say <b>I&#39;d like</b> <i>(I would like)</i>.</p><table><tr><th>You want &hellip;</th><th>You say &hellip;</th></tr><tr><td>to order</td><td><b>I&#39;d like</b> the soup, please.</td></tr><tr><td>to ask for something</td><td><b>Could we have</b> the menu, please?</td></tr><tr><td>to know more</td><td><b>Is it</b> spicy?</td></tr></table><p>The waiter asks: <em>Would you like</em> <b>anything to drink?</b></p>',
    },
    {
      type: 'mc',
      instructions: 'Listen and choose the correct answer.',
      audio: 'meal-question',
      image: 'meal-coffee',
      question: 'What does Ana order after her meal?',
      answers: [
        { answer: 'Only a coffee', correct: 'yes' },
        { answer: 'A coffee and a dessert', correct: 'no' },
        { answer: 'Nothing, because she is full', correct: 'no' },
        { answer: 'Another main course', correct: 'no' },
      ],
    },
    {
      type: 'dnd',
      instructions: 'Which part of the meal is it? Choose a word for each picture.',
      answers: [
        { word: 'starter', image: 'meal-soup' },
        { word: 'main course', image: 'meal-fish' },
        { word: 'dessert', image: 'meal-cake' },
        { word: 'drink', image: 'meal-juice' },
      ],
    },
    {
      type: '4sq',
      instructions: 'You want to pay. What do you ask for?',
      word: 'the bill',
      images: [
        { image: 'meal-bill', correct: 'yes' },
        { image: 'meal-menu', correct: 'no' },
        { image: 'meal-coffee', correct: 'no' },
        { image: 'meal-sandwich', correct: 'no' },
      ],
    },
    {
      type: 'dib',
      audio: 'meal-blanks',
      image: 'meal-order',
      text: '<p>Excuse me. Could we see the <u>menu</u>, please?</p><p>I&#39;d like the <b><u>soup</u></b>, and my friend <u>would</u> like a <u>sandwich</u>.</p><div>We <u>don&#39;t</u> want any dessert today.</div>',
    },
    {
      type: 'tib',
      image: 'meal-table',
      text: '<p>Write what Ana says to her waiter.</p><ul><li>Could we <u>have</u> the menu, please?</li><li><u>I&#39;d</u> like the fish with salad.</li><li>An orange juice with <u>no</u> ice, <u>please</u>.</li></ul>',
    },
    {
      type: 'unscramble',
      instructions: 'Ana wants to pay. Listen and put her words in order.',
      audio: 'meal-sentence',
      image: 'meal-order',
      text: '<p><u>Could</u> <u>we</u> <u>have</u> <u>the</u> <u>bill,</u> <u>please?</u></p>',
    },
    {
      type: 'reviewtitle',
      title: 'You can order a meal!',
      objective: 'That was the last lesson about food. Say these sentences once more, out loud.',
      summary:
        '<ul><li>Could we see the menu, please?</li><li>I&#39;d like the soup as a starter.</li><li>Is it spicy?</li><li>Could we have the bill, please?</li></ul>',
      vocab: 'starter, main course, dessert, drink, menu, bill',
    },
    { type: 'writing' },
  ]),
};

const foodQuiz = {
  id: 'ordering-food-quiz',
  lesson: 'A',
  background: 'meal-table',
  slides: numberSlides([
    {
      type: 'title',
      title: 'Review quiz: ordering food',
      objective: 'Show what you can do in a restaurant.',
      summary: '<p>Five tasks. You can try each of them <b>as often as you like</b>.</p>',
    },
    {
      type: 'mc',
      instructions: 'Listen and choose the correct answer.',
      audio: 'meal-quiz',
      image: 'meal-salad',
      question: 'What is the problem?',
      answers: [
        { answer: 'The waiter brought the wrong dish.', correct: 'yes' },
        { answer: 'The soup is cold.', correct: 'no' },
        { answer: 'There is no salad left.', correct: 'no' },
      ],
    },
    {
      type: '4sq',
      instructions: 'You would like something sweet. What do you order?',
      word: 'a dessert',
      images: [
        { image: 'meal-cake', correct: 'yes' },
        { image: 'meal-salad', correct: 'no' },
        { image: 'meal-soup', correct: 'no' },
        { image: 'meal-fish', correct: 'no' },
      ],
    },
    {
      type: 'dib',
      image: 'meal-restaurant',
      text: '<p>Are you <u>ready</u> to order?</p><p>Yes. I&#39;d <u>like</u> the salad, please.</p><p>Would you like <u>anything</u> to drink?</p>',
    },
    {
      type: 'unscramble',
      instructions: 'What does the waiter ask? Put the words in order.',
      image: 'meal-order',
      text: '<p><u>Would</u> <u>you</u> <u>like</u> <u>to</u> <u>see</u> <u>the</u> <u>menu?</u></p>',
    },
    {
      type: 'tib',
      image: 'meal-bill',
      text: '<p>Excuse me, <u>could</u> we have the <u>bill</u>, please?</p>',
    },
    // Real quizzes end with two slides of this type. The app shows only one of them, which says "Good job!".
    { type: 'writing' },
    { type: 'writing' },
  ]),
};

/** All units share the same slides. The fifth lesson of a unit is its quiz. */
export const slideLessonFor = ({ lesson }: { lesson: string }) =>
  lesson === '5' ? foodQuiz : orderingFood;
