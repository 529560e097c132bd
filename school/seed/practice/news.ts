import { answersOf, type Question } from './quiz';
import { shortNews } from './short-news';

type Article = {
  title: string;
  shortdesc: string;
  image: string;
  article: string;
  questions: Question[];
};

const news: Record<string, Article[]> = {
  'small-libraries': [
    {
      title: 'The smallest library in town',
      shortdesc: 'An old telephone box is full of books, and nobody needs a card.',
      image: 'library.jpg',
      article: `<p>For ten years, nobody used the red telephone box on Mill Street. Then <b>Rosa Lind</b>, a retired teacher, had an idea. She painted the box, put in four shelves and filled them with her own books.</p>
<p>"The rule is simple," she says. "Take a book and bring one back. If you forget, that's fine too."</p>
<p>Today the box holds about <b>150 books</b>. People stop on their way to work, and children come after school. Last month, somebody left a letter between the pages of a novel: <i>"Thank you. This book helped me through a hard winter."</i></p>`,
      questions: [
        [
          'What was the library before?',
          'A telephone box',
          'A bus stop',
          'A school',
          "A teacher's house",
        ],
        [
          'What do people do when they take a book?',
          'They bring another one back',
          'They pay a little money',
          'They show a card',
        ],
        [
          'What did somebody leave in a novel?',
          'A thank-you letter',
          'A photo of Rosa',
          'A train ticket',
          'Some money',
        ],
      ],
    },
    {
      title: 'A boat that brings books',
      shortdesc: 'Twice a month, readers on the islands wait for a special visitor.',
      image: 'ferry.jpg',
      article: `<p>There is no bookshop on the island of Sandholm, and the next library is two hours away. That is why the library comes by boat.</p>
<p>Every second Thursday, the <b>Lyra</b> arrives with 800 books, a reading corner and hot chocolate. It stays for three hours. "In summer we are busy," says the captain, "but in winter people borrow <b>twice as many</b> books. The evenings are long."</p>
<p>The most popular books? Detective stories and cookbooks.</p>`,
      questions: [
        [
          'How often does the boat come?',
          'Every two weeks',
          'Every Thursday',
          'Once a month',
          'Every day in summer',
        ],
        [
          'When do people borrow the most books?',
          'In winter',
          'In summer',
          'In spring',
          'On holidays',
        ],
        [
          'Why does the library come by boat?',
          'The next library is far away',
          'The island library is closed today',
          "The captain doesn't like cars",
        ],
      ],
    },
  ],
  'good-sleep': [
    {
      title: 'The office where you may sleep',
      shortdesc: 'A short rest after lunch makes this team happier, and faster.',
      image: 'work.jpg',
      article: `<p>At one o'clock the lights go down at <b>Fern &amp; Field</b>, a small design company. For twenty minutes, nobody writes e-mails. Most people close their eyes.</p>
<p>"At first I felt silly," says Amir, who has worked there <b>since</b> March. "Now I can't imagine an afternoon without it."</p>
<p>The company counted: people make fewer mistakes after the rest. But there is one rule. You must set an alarm, because after a longer sleep most people feel <i>more</i> tired than before.</p>`,
      questions: [
        ['How long is the rest?', 'Twenty minutes', 'Ten minutes', 'One hour'],
        ['How did Amir feel at first?', 'A little silly', 'Very angry', 'Hungry', 'Proud'],
        [
          'Why must everyone set an alarm?',
          'A long sleep makes people more tired',
          'The boss wakes up late',
          'The phone never rings',
        ],
      ],
    },
    {
      title: 'Put your phone to bed first',
      shortdesc: 'A school class tried one week without screens in the bedroom.',
      image: 'home.jpg',
      article: `<p>Twenty-four students had a simple task: <b>for seven nights, leave your phone in the kitchen</b>.</p>
<p>The first night was the hardest. "I didn't know what to do," says Lena, 15. "So I read the back of a shampoo bottle."</p>
<p>By the end of the week, the class slept <b>40 minutes longer</b> each night. Eighteen students want to go on. Lena is one of them. She has even bought an alarm clock, and three books.</p>`,
      questions: [
        [
          'Where did the phones spend the night?',
          'In the kitchen',
          'At school',
          'In the bathroom',
          'Under the bed',
        ],
        [
          'How much longer did the students sleep?',
          '40 minutes',
          '24 minutes',
          '7 hours',
          '15 minutes',
        ],
        ['What did Lena buy?', 'An alarm clock and books', 'A bottle of shampoo', 'A new phone'],
      ],
    },
  ],
  'street-food': [
    {
      title: 'One soup, one hundred years',
      shortdesc: 'The Tran family has cooked the same soup on the same corner since 1926.',
      image: 'meal-soup.jpg',
      article: `<p>Mai Tran gets up at <b>three in the morning</b>. By six, the first guests sit on the small blue chairs in front of her kitchen.</p>
<p>The soup is her great-grandmother's. It is written down nowhere. "My mother cooked, and I watched," says Mai. "Now my son watches me."</p>
<p>A hotel once offered her a lot of money for the recipe. She smiled, and gave them a bowl of soup <b>instead</b>.</p>`,
      questions: [
        [
          'How did Mai learn to cook the soup?',
          'She watched her mother',
          'She read it in a book',
          'She worked in a hotel',
        ],
        [
          'What did the hotel want?',
          'The recipe',
          'The blue chairs',
          'A job for her son',
          'A hundred bowls of soup',
        ],
        ['When do the first guests come?', "At six o'clock", "At three o'clock", 'At noon'],
      ],
    },
    {
      title: 'The café that sells yesterday',
      shortdesc: 'Bread from the day before, and a line around the corner.',
      image: 'food.jpg',
      article: `<p>Every evening, bakeries throw away good bread. Two friends, Ines and Paul, thought that was a <b>waste</b>. They opened the café <i>Yesterday</i>.</p>
<p>In the morning they collect what five bakeries haven't sold. Old bread becomes hot sandwiches, soup with toast, and a sweet bread cake that people travel across the city for.</p>
<p>In the first year they saved <b>eleven tons</b> of food. "Our guests don't come because it is cheap," says Ines. "They come back because it is good."</p>`,
      questions: [
        [
          'Where does the bread come from?',
          'From five bakeries',
          'From a farm',
          'From the guests',
          "From Ines's kitchen",
        ],
        [
          'What does "waste" mean here?',
          'Throwing away something that is still good',
          'A long line of people',
          'A kind of sweet cake',
        ],
        [
          'Why do guests come back, says Ines?',
          'The food is good',
          'The food is cheap',
          'The café is near',
        ],
      ],
    },
  ],
  'wild-neighbors': [
    {
      title: 'A fox takes the underground',
      shortdesc: 'Passengers on the night train had an unusual neighbor.',
      image: 'nature.jpg',
      article: `<p>The last train on line 4 was almost empty on Friday when a young fox walked in, looked around and lay down under a seat.</p>
<p>"He was calmer than most passengers," says the driver, Olga Brandt. Nobody <b>took off</b> their headphones. One man shared his sandwich.</p>
<p>After five stops the fox stood up and left the train, <b>as if</b> he had reached his station. It was the stop for the city park.</p>`,
      questions: [
        [
          'What did the fox do on the train?',
          'He lay down under a seat',
          'He stole a sandwich',
          'He ran to the driver',
        ],
        [
          'Where did the fox get off?',
          'Near the park',
          'At the last stop',
          'At the airport',
          'Near the zoo',
        ],
        ['How was the fox, says the driver?', 'Calm', 'Afraid', 'Hungry', 'Loud'],
      ],
    },
    {
      title: 'The gull that likes strawberry',
      shortdesc: 'On this beach, nobody eats ice cream alone.',
      image: 'sea.jpg',
      article: `<p>People on the beach of Porto Claro call him <b>Captain</b>. Every day at three he lands beside the ice cream van, and waits.</p>
<p>"He never touches chocolate," says Nadia, who has sold ice cream here <b>for</b> twelve years. "He looks for something pink, and then he is very fast."</p>
<p>Nadia has put up a sign: <i>Hold on to your strawberry!</i> Since then she sells twice as much of it. Everybody wants to meet the Captain.</p>`,
      questions: [
        [
          'What does the gull like best?',
          'Strawberry ice cream',
          'Chocolate ice cream',
          'Fish',
          'Small boats',
        ],
        [
          'How long has Nadia sold ice cream here?',
          'For twelve years',
          'Since three',
          'All summer',
        ],
        [
          'What happened after the sign went up?',
          'People bought more strawberry ice cream',
          'The gull stayed away',
          'Nadia moved her van',
        ],
      ],
    },
  ],
};

const articlesOf = (name: string): Article[] | undefined => {
  if (Object.hasOwn(news, name)) return news[name];
  if (!Object.hasOwn(shortNews, name)) return undefined;
  const { picture, text, ...rest } = shortNews[name];
  const article = text.map((paragraph) => `<p>${paragraph}</p>`).join('');
  return [{ ...rest, image: `${picture}.jpg`, article }];
};

export const newsContent = (name: string) =>
  articlesOf(name)?.map(({ questions, ...article }) => ({
    type: 'dailynews2',
    slides: [
      { type: 'dailynewsarticle', ...article },
      ...questions.map((question) => ({
        type: 'dailynewsmc',
        question: question[0],
        answers: answersOf(question),
      })),
    ],
  }));
