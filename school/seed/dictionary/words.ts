export type Note = { type: 'wordFormNote' | 'grammaticalNote' | 'registerNote'; text: string };
export type Sense = {
  definitions?: string[];
  domains?: { text: string }[];
  examples?: { text: string; notes?: Note[] }[];
  notes?: Note[];
  subsenses?: Sense[];
  crossReferenceMarkers?: string[];
  crossReferences?: { text: string }[];
};

type Category =
  | 'Noun'
  | 'Verb'
  | 'Adjective'
  | 'Adverb'
  | 'Preposition'
  | 'Conjunction'
  | 'Interjection'
  | 'Residual';

/** The meanings of a word in one word class. Words with several classes have several entries. */
export type Meaning = {
  word: string;
  category: Category;
  senses: Sense[];
  features?: string[];
  /** Numbers the entries of words that have the same spelling, but different origins. */
  origin?: number;
};

const sense = ([definition, ...examples]: string[]): Sense => ({
  definitions: [definition],
  ...(examples.length && { examples: examples.map((text) => ({ text })) }),
});

/** Each sense is a list with the definition, followed by examples. */
const meaning = (word: string, category: Category, ...senses: (string[] | Sense)[]): Meaning => ({
  word,
  category,
  senses: senses.map((one) => (Array.isArray(one) ? sense(one) : one)),
});

const formOf = (word: string, form: string, base: string): Meaning => ({
  word,
  category: 'Residual',
  senses: [{ crossReferenceMarkers: [`${form} of ${base}`], crossReferences: [{ text: base }] }],
});

export const meanings: Meaning[] = [
  meaning(
    'ability',
    'Noun',
    ['the fact of being able to do something', 'She has the ability to explain things simply.'],
    ['talent or skill', 'a writer of great ability'],
  ),
  meaning('abroad', 'Adverb', ['in or to a foreign country', 'Have you ever lived abroad?']),
  meaning('achieve', 'Verb', [
    'succeed in doing or reaching something by hard work',
    'He achieved his goal in two years.',
  ]),
  meaning('advice', 'Noun', {
    ...sense(['what you tell somebody to help them decide', 'Can you give me some advice?']),
    notes: [{ type: 'grammaticalNote', text: 'no plural' }],
  }),
  meaning('afford', 'Verb', {
    ...sense(['have enough money or time for something', "We can't afford a new car."]),
    notes: [{ type: 'grammaticalNote', text: 'with "can" or "could"' }],
  }),
  meaning(
    'agree',
    'Verb',
    ['have the same opinion as somebody', 'I agree with you.'],
    ['say yes to a plan or a request', 'They agreed to help us.'],
  ),
  meaning('airport', 'Noun', [
    'a place where planes land and take off',
    'I will meet you at the airport.',
  ]),
  meaning('almost', 'Adverb', ['nearly, but not quite', 'Dinner is almost ready.']),
  meaning('although', 'Conjunction', [
    'in spite of the fact that',
    'Although it was cold, we swam.',
  ]),
  meaning('amazing', 'Adjective', [
    'so good or surprising that it is hard to believe',
    'What an amazing view!',
  ]),
  meaning('angry', 'Adjective', [
    'having a strong feeling against somebody or something that is unfair or annoying',
    'My boss was angry about the mistake.',
  ]),
  meaning('answer', 'Noun', [
    'what you say or write when somebody asks you something',
    'Do you know the answer?',
  ]),
  meaning('answer', 'Verb', ['say or write something back', 'Please answer the question.']),
  meaning('apple', 'Noun', [
    'a round fruit with red, green or yellow skin',
    'An apple a day keeps the doctor away.',
  ]),
  meaning('appointment', 'Noun', [
    'an arrangement to meet somebody at a fixed time',
    'I have an appointment with the dentist.',
  ]),
  meaning('arrive', 'Verb', {
    ...sense(['reach the place to which you were going', 'The train arrives at noon.']),
    notes: [{ type: 'grammaticalNote', text: '"in" a city, "at" a building' }],
  }),
  {
    ...meaning(
      'bank',
      'Noun',
      ['a business that keeps and lends money', 'I need to go to the bank.'],
      {
        ...sense(['a supply of something that is kept until it is needed', 'a blood bank']),
        domains: [{ text: 'Medicine' }],
      },
    ),
    origin: 1,
  },
  {
    ...meaning('bank', 'Noun', {
      ...sense(['the land along the side of a river', 'We had a picnic on the bank.']),
      domains: [{ text: 'Geography' }],
      crossReferenceMarkers: ['compare with shore'],
      crossReferences: [{ text: 'shore' }],
    }),
    origin: 2,
  },
  {
    ...meaning('bat', 'Noun', {
      ...sense([
        'a small animal like a mouse with wings that flies at night',
        'Bats sleep upside down.',
      ]),
      domains: [{ text: 'Zoology' }],
    }),
    origin: 1,
  },
  {
    ...meaning('bat', 'Noun', {
      ...sense([
        'a piece of wood with which players hit the ball',
        'She picked up the bat and smiled.',
      ]),
      domains: [{ text: 'Sport' }],
    }),
    origin: 2,
  },
  meaning('beach', 'Noun', [
    'land covered with sand or small stones beside the sea',
    'The children played on the beach.',
  ]),
  meaning('beautiful', 'Adjective', [
    'very pleasant to look at or listen to',
    'What a beautiful song!',
  ]),
  meaning('because', 'Conjunction', ['for the reason that', "I'm tired because I worked late."]),
  meaning('believe', 'Verb', ['think that something is true', "I don't believe in ghosts."]),
  meaning(
    'big',
    'Adjective',
    ['large in size, amount or importance', 'They live in a big house.', 'It was a big mistake.'],
    { crossReferenceMarkers: ['see also big cat'], crossReferences: [{ text: 'big cat' }] },
  ),
  meaning('big cat', 'Noun', {
    ...sense([
      'a large wild animal of the cat family, such as a lion or a tiger',
      'Lions are the only big cats that live in groups.',
    ]),
    domains: [{ text: 'Zoology' }],
  }),
  meaning('book', 'Noun', [
    'printed pages that are held together in a cover',
    'I read this book in one night.',
  ]),
  meaning('book', 'Verb', [
    'arrange to have a room, a seat or a table at a later time',
    'I would like to book a table for two.',
  ]),
  meaning(
    'borrow',
    'Verb',
    [
      'take something that belongs to somebody else, and give it back later',
      'Can I borrow your pen?',
    ],
    { crossReferenceMarkers: ['compare with lend'], crossReferences: [{ text: 'lend' }] },
  ),
  meaning('brave', 'Adjective', [
    'ready to do things that are dangerous or difficult',
    'It was brave of her to tell the truth.',
  ]),
  meaning('bread', 'Noun', [
    'food made from flour and water and baked in an oven',
    'We need a loaf of bread.',
  ]),
  meaning(
    'break',
    'Verb',
    ['come apart or make something come apart', 'The glass fell and broke.'],
    ['do something against a rule, a law or a promise', 'He never breaks a promise.'],
  ),
  meaning('break', 'Noun', ['a short time when you stop working', "Let's have a coffee break."]),
  formOf('broke', 'past tense', 'break'),
  meaning(
    'busy',
    'Adjective',
    ['having a lot to do', "I'm busy this week."],
    ['full of people or traffic', 'a busy street'],
  ),
  meaning('buy', 'Verb', ['get something by paying for it', 'I bought a new phone.']),
  formOf('bought', 'past tense', 'buy'),
  meaning('careful', 'Adjective', [
    'giving a lot of attention so that nothing goes wrong',
    'Be careful with that knife!',
  ]),
  meaning(
    'cat',
    'Noun',
    [
      'a small animal with soft fur that people keep as a pet and that catches mice',
      'The cat is asleep on my keyboard.',
    ],
    { crossReferenceMarkers: ['see also big cat'], crossReferences: [{ text: 'big cat' }] },
  ),
  meaning('cheap', 'Adjective', ['costing little money', 'The tickets were surprisingly cheap.'], {
    ...sense(['of bad quality', 'cheap plastic toys']),
    notes: [{ type: 'registerNote', text: 'disapproving' }],
  }),
  meaning('choose', 'Verb', ['decide which person or thing you want', 'Choose a card.']),
  meaning('city', 'Noun', ['a large and important town', 'Lima is a city of ten million people.']),
  meaning('clever', 'Adjective', ['quick to learn and understand', 'What a clever idea!']),
  meaning('coffee', 'Noun', ['a hot dark drink made from roasted beans', 'Two coffees, please.']),
  meaning('cold', 'Adjective', ['having a low temperature', 'The water is too cold for me.']),
  meaning('cold', 'Noun', ['a common illness of the nose and throat', 'I have caught a cold.']),
  meaning('comfortable', 'Adjective', [
    'making you feel relaxed, without pain',
    'This chair is very comfortable.',
  ]),
  meaning('cook', 'Verb', ['prepare food by heating it', 'My father cooks on Sundays.']),
  meaning('cook', 'Noun', ['a person who prepares food', 'She is a good cook.']),
  meaning(
    'country',
    'Noun',
    ['an area of land with its own government', 'How many countries have you visited?'],
    {
      ...sense(['land that is away from towns and cities', 'We live in the country.']),
      notes: [{ type: 'wordFormNote', text: '"the country"' }],
    },
  ),
  meaning('curious', 'Adjective', ['wanting to know about something', 'Cats are curious animals.']),
  meaning('dangerous', 'Adjective', ['likely to hurt somebody', "It's dangerous to swim here."]),
  meaning('decide', 'Verb', ['think about something and choose what to do', 'We decided to stay.']),
  meaning('delicious', 'Adjective', ['tasting very good', 'This soup is delicious!']),
  meaning('dictionary', 'Noun', [
    'a book or an app that explains the meaning of words',
    'Look it up in the dictionary.',
  ]),
  meaning('difficult', 'Adjective', [
    'not easy to do or to understand',
    'English spelling can be difficult.',
  ]),
  meaning('dog', 'Noun', [
    'an animal that barks and that people keep as a pet or for work',
    'The dog wants to go out.',
  ]),
  meaning(
    'dream',
    'Noun',
    ['pictures and feelings that come while you sleep', 'I had a strange dream.'],
    ['something good that you hope will happen', 'Her dream is to open a café.'],
  ),
  meaning('dream', 'Verb', ['see and feel things while you sleep', 'I dreamed that I could fly.']),
  meaning('early', 'Adverb', ['before the usual or the planned time', 'We arrived early.']),
  meaning('easy', 'Adjective', ['not difficult', 'The test was easy.']),
  meaning('enjoy', 'Verb', {
    ...sense(['get pleasure from something', 'Did you enjoy the film?']),
    notes: [{ type: 'grammaticalNote', text: 'with "-ing"' }],
  }),
  meaning('enough', 'Adjective', [
    'as much or as many as you need',
    'There is enough food for everybody.',
  ]),
  meaning(
    'exercise',
    'Noun',
    ['activity that keeps your body healthy', 'I do some exercise every day.'],
    ['questions or tasks for practice', 'Do exercise 3 at home.'],
  ),
  meaning('expensive', 'Adjective', ['costing a lot of money', 'That hotel is too expensive.']),
  meaning('family', 'Noun', [
    'parents and their children, and others who are related to them',
    'My family lives in Bogotá.',
  ]),
  meaning('famous', 'Adjective', ['known by many people', 'a famous singer']),
  meaning('fast', 'Adjective', ['able to move or happen quickly', 'a fast car']),
  meaning('fast', 'Adverb', ['at high speed', "Don't speak so fast, please."]),
  meaning('feel', 'Verb', [
    'have an emotion or notice something in your body',
    'I feel happy.',
    'Do you feel the wind?',
  ]),
  meaning('forget', 'Verb', ['not remember something', "Don't forget your keys!"]),
  meaning(
    'free',
    'Adjective',
    ['costing nothing', 'Children travel free.'],
    ['not busy', 'Are you free tonight?'],
    ['able to do what you want', 'a free country'],
  ),
  meaning('friend', 'Noun', ['a person whom you know well and like', 'She is my best friend.']),
  meaning(
    'funny',
    'Adjective',
    ['making you laugh', 'He told a funny story.'],
    ['strange or hard to explain', 'My phone makes a funny noise.'],
  ),
  meaning('garden', 'Noun', [
    'land next to a house where flowers or vegetables grow',
    'We had lunch in the garden.',
  ]),
  {
    ...meaning('glasses', 'Noun', [
      'two pieces of glass in a frame that help you to see better',
      'I need my glasses for reading.',
    ]),
    features: ['Plural'],
  },
  meaning(
    'go',
    'Verb',
    {
      definitions: ['move from one place to another'],
      examples: [{ text: "Let's go home." }],
      subsenses: [
        sense(['leave a place', 'I have to go now.']),
        sense(['visit a place or take part in something', 'We go swimming on Fridays.']),
        {
          ...sense(['become', 'The milk has gone bad.']),
          subsenses: [sense(['be or live in a certain way', 'Many children go hungry.'])],
        },
      ],
    },
    {
      ...sense([
        'be going to do something: have the plan or expect to do it',
        "I'm going to learn Turkish.",
      ]),
      notes: [{ type: 'grammaticalNote', text: 'with "to" and the infinitive' }],
    },
  ),
  formOf('went', 'past tense', 'go'),
  formOf('gone', 'past participle', 'go'),
  meaning('goal', 'Noun', ['what you hope to achieve', 'My goal is to speak without fear.'], {
    ...sense(['a point that a team gets when the ball goes into the net', 'She scored two goals.']),
    domains: [{ text: 'Sport' }],
  }),
  meaning('grateful', 'Adjective', [
    'feeling that you want to thank somebody',
    'I am grateful for your help.',
  ]),
  meaning('happy', 'Adjective', ['feeling or showing pleasure', 'I am so happy to see you!']),
  meaning(
    'healthy',
    'Adjective',
    ['well, and not often ill', 'She is eighty and perfectly healthy.'],
    ['good for your body', 'a healthy breakfast'],
  ),
  meaning('hello', 'Interjection', [
    'what you say when you meet somebody or answer the phone',
    'Hello, Maria! How are you?',
  ]),
  meaning('help', 'Verb', [
    'make it easier for somebody to do something',
    'Can you help me, please?',
  ]),
  meaning(
    'holiday',
    'Noun',
    ['a time when you do not have to work or go to school', 'Where did you go on holiday?'],
    { ...sense(['a day on which most people do not work', 'Monday is a public holiday.']) },
  ),
  meaning('home', 'Noun', ['the place where you live', 'There is no place like home.']),
  meaning('hope', 'Verb', [
    'want something to happen and think that it can',
    'I hope you feel better soon.',
  ]),
  meaning('house', 'Noun', ['a building where people live', 'They have bought an old house.']),
  meaning('hungry', 'Adjective', ['wanting to eat', "I'm hungry. What's for dinner?"]),
  meaning('idea', 'Noun', ['a thought or a plan', "That's a great idea!"]),
  meaning('improve', 'Verb', ['become or make better', 'Your English has improved a lot.']),
  meaning('interesting', 'Adjective', ['keeping your attention', 'an interesting question']),
  meaning('invite', 'Verb', [
    'ask somebody to come to your home, a party or a meal',
    'They invited us to the wedding.',
  ]),
  meaning('job', 'Noun', ['the work for which you are paid', 'He has found a new job.']),
  meaning(
    'journey',
    'Noun',
    ['an act of traveling from one place to another', 'The journey takes two hours.'],
    { crossReferenceMarkers: ['compare with trip'], crossReferences: [{ text: 'trip' }] },
  ),
  meaning('kind', 'Adjective', ['friendly and ready to help', 'That is very kind of you.']),
  meaning('kind', 'Noun', ['a type of person or thing', 'What kind of music do you like?']),
  meaning('kitchen', 'Noun', ['a room where food is prepared', 'We always end up in the kitchen.']),
  meaning(
    'know',
    'Verb',
    ['have something in your mind because you learned it', 'I know the answer.'],
    ['have met a person before', 'Do you know my brother?'],
  ),
  meaning('language', 'Noun', [
    'the words that people of a country use to speak and write',
    'How many languages do you speak?',
  ]),
  meaning('laugh', 'Verb', [
    'make sounds because something is funny',
    'We laughed until we cried.',
  ]),
  meaning('learn', 'Verb', [
    'get knowledge of something or become able to do it',
    "I'm learning to swim.",
  ]),
  meaning(
    'lend',
    'Verb',
    ['give something to somebody who will give it back later', 'Could you lend me your umbrella?'],
    { crossReferenceMarkers: ['compare with borrow'], crossReferences: [{ text: 'borrow' }] },
  ),
  meaning(
    'lesson',
    'Noun',
    ['a time when you are taught something', 'The lesson starts at nine.'],
    ['something that experience teaches you', 'That was a lesson to me!'],
  ),
  {
    ...meaning('light', 'Noun', [
      'what comes from the sun or a lamp and lets us see',
      'Please turn on the light.',
    ]),
    origin: 1,
  },
  {
    ...meaning('light', 'Adjective', ['easy to lift, not heavy', 'My suitcase is very light.']),
    origin: 2,
  },
  meaning('listen', 'Verb', {
    ...sense(['pay attention to a sound', 'Listen to this song!']),
    notes: [{ type: 'grammaticalNote', text: 'with "to"' }],
  }),
  meaning('lonely', 'Adjective', [
    'unhappy because you are alone',
    'He felt lonely in the new city.',
  ]),
  meaning(
    'lose',
    'Verb',
    ['not know where something is', 'I have lost my keys.'],
    ['not win', 'We lost the match.'],
  ),
  meaning('love', 'Verb', [
    'like somebody or something very much',
    'I love you.',
    'She loves dancing.',
  ]),
  meaning('lucky', 'Adjective', [
    'having good things happen by chance',
    'You are lucky to live by the sea.',
  ]),
  meaning('market', 'Noun', [
    'a place where people buy and sell food and other things',
    'We buy our fruit at the market.',
  ]),
  meaning('meal', 'Noun', [
    'food that is eaten at a certain time of the day',
    'Breakfast is my favorite meal.',
  ]),
  meaning(
    'meet',
    'Verb',
    ['see and speak to somebody for the first time', 'Nice to meet you!'],
    ['come together at a place', "Let's meet at the station."],
  ),
  meaning(
    'memory',
    'Noun',
    ['something that you remember', 'happy memories of summer'],
    ['the ability to remember', 'She has a good memory.'],
  ),
  meaning('mistake', 'Noun', ['something that is wrong', 'Everybody makes mistakes.']),
  meaning('money', 'Noun', {
    ...sense(['coins and notes with which you pay', 'I have no money with me.']),
    notes: [{ type: 'grammaticalNote', text: 'no plural' }],
  }),
  meaning('moon', 'Noun', [
    'the round object in the sky that goes round the earth',
    'The moon is full tonight.',
  ]),
  meaning('morning', 'Noun', ['the early part of the day', 'Good morning!']),
  meaning(
    'mouse',
    'Noun',
    ['a small animal with a long tail', 'There is a mouse in the kitchen.'],
    {
      ...sense([
        'a small device that moves the pointer on a screen',
        'Click with the left button of the mouse.',
      ]),
      domains: [{ text: 'Computing' }],
      notes: [{ type: 'wordFormNote', text: 'plural also "mouses"' }],
    },
  ),
  { ...formOf('mice', 'plural', 'mouse'), features: ['Plural'] },
  meaning('music', 'Noun', ['sounds that are sung or played', 'What music do you listen to?']),
  meaning('neighbor', 'Noun', ['a person who lives near you', 'Our neighbors have a parrot.']),
  meaning('nervous', 'Adjective', ['worried or a little afraid', 'I was nervous before the exam.']),
  meaning('news', 'Noun', {
    ...sense(['information about what has just happened', 'Have you heard the news?']),
    notes: [{ type: 'grammaticalNote', text: 'with a singular verb' }],
  }),
  meaning('often', 'Adverb', ['many times', 'We often eat out.']),
  meaning('opinion', 'Noun', ['what somebody thinks about something', "What's your opinion?"]),
  meaning('orange', 'Noun', [
    'a round fruit with a thick skin and sweet juice',
    'I squeezed three oranges.',
  ]),
  meaning('orange', 'Adjective', ['of a color between red and yellow', 'an orange scarf']),
  meaning('outside', 'Preposition', ['not in a building or a room', 'Wait outside the door.']),
  meaning('patient', 'Adjective', ['able to wait without getting angry', 'Please be patient.']),
  meaning('patient', 'Noun', {
    ...sense(['a person who is treated by a doctor', 'The patient is feeling better.']),
    domains: [{ text: 'Medicine' }],
  }),
  meaning('people', 'Noun', {
    ...sense(['men, women and children', 'Many people were waiting.']),
    notes: [{ type: 'grammaticalNote', text: 'with a plural verb' }],
  }),
  meaning('practice', 'Noun', [
    'doing something many times to become better at it',
    'Practice makes perfect.',
  ]),
  meaning('promise', 'Verb', [
    'say that you will certainly do something',
    'I promise to call you.',
  ]),
  meaning('proud', 'Adjective', [
    'pleased about something that you or people close to you have done',
    'We are so proud of you!',
  ]),
  meaning('quick', 'Adjective', ['taking only a short time', 'a quick answer']),
  meaning('quiet', 'Adjective', ['making little or no noise', 'Please be quiet.']),
  meaning(
    'quite',
    'Adverb',
    ['a little, but not very', "It's quite cold today."],
    ['completely', 'You are quite right.'],
  ),
  meaning('rain', 'Noun', ['water that falls from the clouds', 'We walked home in the rain.']),
  meaning('read', 'Verb', ['look at words and understand them', 'I read before I go to sleep.']),
  meaning(
    'remember',
    'Verb',
    ['keep something in your mind or bring it back', 'Do you remember me?'],
    {
      ...sense(['not forget to do something', 'Remember to lock the door.']),
      notes: [{ type: 'grammaticalNote', text: 'with "to" and the infinitive' }],
    },
  ),
  meaning('restaurant', 'Noun', [
    'a place where you buy and eat a meal',
    'a small restaurant by the river',
  ]),
  meaning('river', 'Noun', [
    'a long stream of water that flows to the sea',
    'The river is very deep here.',
  ]),
  meaning('run', 'Verb', {
    definitions: ['move with quick steps, faster than walking'],
    examples: [{ text: 'She runs five kilometers every day.' }],
    subsenses: [
      sense(['be in charge of a business', 'They run a small hotel.']),
      sense(['work or be switched on', 'The engine is running.']),
      sense(['flow', 'Your nose is running.']),
    ],
  }),
  formOf('ran', 'past tense', 'run'),
  meaning('sad', 'Adjective', ['not happy', 'It was a sad film.']),
  meaning('school', 'Noun', [
    'a place where people learn',
    'The school has three hundred students.',
  ]),
  meaning('serendipity', 'Noun', [
    'finding something good by chance',
    'We met by pure serendipity.',
  ]),
  meaning('shore', 'Noun', [
    'the land along the edge of the sea or a lake',
    'They walked along the shore.',
  ]),
  meaning('shy', 'Adjective', [
    'nervous about meeting and speaking to people',
    'He was too shy to ask.',
  ]),
  meaning('sleep', 'Verb', ['rest with your eyes closed', 'Did you sleep well?']),
  meaning('smile', 'Verb', [
    'show that you are happy with the corners of your mouth',
    'The baby smiled at me.',
  ]),
  meaning(
    'speak',
    'Verb',
    ['say words', 'Can you speak a little louder?'],
    ['know a language', 'I speak Spanish and English.'],
  ),
  formOf('spoke', 'past tense', 'speak'),
  meaning(
    'spring',
    'Noun',
    ['the season between winter and summer', 'The garden is lovely in spring.'],
    ['a place where water comes out of the ground', 'They drank from the spring.'],
  ),
  meaning('strange', 'Adjective', ['unusual or surprising', 'I heard a strange noise.']),
  meaning('student', 'Noun', [
    'a person who learns at a school or a university',
    'The students have a test today.',
  ]),
  meaning('suitcase', 'Noun', [
    'a case for clothes when you travel',
    'Have you packed your suitcase?',
  ]),
  meaning('sun', 'Noun', ['the star that gives us light and warmth', 'The sun is shining.']),
  meaning('teacher', 'Noun', ['a person who helps others to learn', 'Our teacher is from Cork.']),
  meaning('ticket', 'Noun', [
    'a piece of paper or a code that lets you travel or go in',
    'I lost my ticket.',
  ]),
  meaning('tired', 'Adjective', ['needing rest or sleep', "I'm too tired to cook."]),
  meaning('travel', 'Verb', [
    'go from one place to another, often far away',
    'I would love to travel around the world.',
  ]),
  meaning(
    'trip',
    'Noun',
    ['a short journey to a place and back', 'We took a trip to the mountains.'],
    { crossReferenceMarkers: ['compare with journey'], crossReferences: [{ text: 'journey' }] },
  ),
  meaning('umbrella', 'Noun', [
    'what you hold over your head when it rains',
    'Take an umbrella with you.',
  ]),
  meaning('understand', 'Verb', ['know what something means', "Sorry, I don't understand."]),
  meaning('useful', 'Adjective', ['helping you to do something', 'a useful tip']),
  meaning('water', 'Noun', ['the clear liquid that falls as rain', 'A glass of water, please.']),
  meaning(
    'weather',
    'Noun',
    ['the sun, rain, wind and temperature at a place', 'What is the weather like?'],
    {
      crossReferenceMarkers: ['see also under the weather'],
      crossReferences: [{ text: 'under the weather' }],
    },
  ),
  meaning('under the weather', 'Adjective', {
    ...sense(['a little ill', "I'm feeling under the weather."]),
    notes: [{ type: 'registerNote', text: 'informal' }],
  }),
  meaning('win', 'Verb', ['be the best in a game or a competition', 'Who won the match?']),
  meaning('window', 'Noun', ['an opening with glass in a wall', 'Could you open the window?']),
  meaning('wonderful', 'Adjective', ['extremely good', 'We had a wonderful time.']),
  meaning('word', 'Noun', [
    'a group of letters or sounds with a meaning',
    'What does this word mean?',
  ]),
  meaning('work', 'Noun', ['what you do to earn money', 'I go to work by bike.']),
  meaning(
    'work',
    'Verb',
    ['do a job', 'She works in a bank.'],
    ['do what it should', "The elevator doesn't work."],
  ),
  meaning('worry', 'Verb', [
    'think about problems or bad things that could happen',
    "Don't worry, be happy.",
  ]),
  meaning('write', 'Verb', ['put words on paper or on a screen', 'Write your name here.']),
  meaning('yesterday', 'Adverb', ['on the day before today', 'I saw her yesterday.']),
];
