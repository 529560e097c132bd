export type Topic = {
  keywords: RegExp;
  /** The beginning of the tutor's reply when a student mentions the topic. */
  reactions: string[];
  /** `easy` is for beginners, `full` for all others. */
  questions: { easy: string[]; full: string[] };
  /** Suggestions for the student's next message. */
  hints: { easy: string[]; full: string[] };
};

/** The tutor uses the first topic that matches, so narrow topics come before wide ones. */
export const topics: Record<string, Topic> = {
  food: {
    keywords:
      /\b(food|eat|eats|ate|eating|cook\w*|restaurant|breakfast|lunch|dinner|hungry|pizza|rice|chicken|fruit|coffee|tea|recipe|delicious|bread|cheese|chocolate|soup|tacos?)\b/i,
    reactions: ['That sounds tasty!', 'Now I am hungry!', 'Good choice!'],
    questions: {
      easy: [
        'What do you eat for breakfast?',
        'Do you like to cook?',
        'What is your favorite food?',
        'Who cooks at your home?',
      ],
      full: [
        'How do you make it? Tell me the first three steps.',
        'What dish from your country should a visitor try, and why?',
        'When did you last eat something completely new?',
        'Do you prefer eating at home or going out? What decides it?',
      ],
    },
    hints: {
      easy: ['I eat bread and fruit.', 'My favorite food is soup.', 'I cook on Sundays.'],
      full: [
        'First you cut the onions, then you fry them slowly.',
        'Visitors should try our street food because it is fresh.',
        'I prefer eating at home, because I love cooking.',
      ],
    },
  },
  travel: {
    keywords:
      /\b(travel\w*|trip|holidays?|vacation|beach|plane|airport|hotel|flight|passport|tourist|country|visit\w*|abroad)\b/i,
    reactions: ['What a nice place to think about!', 'I love stories from the road.', 'Lovely!'],
    questions: {
      easy: [
        'Where do you want to go?',
        'Do you like the beach or the mountains?',
        'Who do you travel with?',
        'What is in your bag?',
      ],
      full: [
        'What surprised you most on your last trip?',
        'If you could leave tomorrow, where would you go first?',
        'Do you plan everything, or do you see what happens?',
        'What would you tell somebody who visits your city for one day?',
      ],
    },
    hints: {
      easy: ['I want to go to the beach.', 'I travel with my family.', 'I like the mountains.'],
      full: [
        'I was surprised by how friendly everybody was.',
        'I would go to Japan, because I love the food.',
        'I plan the flights, and the rest just happens.',
      ],
    },
  },
  work: {
    keywords:
      /\b(work\w*|job|office|boss|company|meeting|colleagues?|customers?|interview|salary|business|teacher|engineer|nurse|doctor|project)\b/i,
    reactions: ['That sounds like a full day.', 'Thank you for telling me.', 'Interesting work!'],
    questions: {
      easy: [
        'What is your job?',
        'When do you start work?',
        'Do you like your job?',
        'Do you speak English at work?',
      ],
      full: [
        'What part of your work would you never give up?',
        'How would you explain your job to a child?',
        'When do you need English at work? Let’s practice exactly that.',
        'What has changed in your job in the last few years?',
      ],
    },
    hints: {
      easy: ['I work in an office.', 'I start at nine.', 'I like my job.'],
      full: [
        'I need English for calls with our customers.',
        'Let’s practice a job interview.',
        'I enjoy working with people the most.',
      ],
    },
  },
  family: {
    keywords:
      /\b(family|mother|father|mom|dad|sisters?|brothers?|sons?|daughters?|wife|husband|children|kids|grand\w+|married|baby|parents)\b/i,
    reactions: ['How nice!', 'Family is a big topic!', 'They sound lovely.'],
    questions: {
      easy: [
        'How many people are in your family?',
        'What does your family do on Sundays?',
        'Who is the funny one in your family?',
        'Where does your family live?',
      ],
      full: [
        'Who in your family are you most like, and how?',
        'What did you argue about as children?',
        'Which family tradition would you like to keep?',
      ],
    },
    hints: {
      easy: ['I have two sisters.', 'We eat together on Sundays.', 'My brother is very funny.'],
      full: [
        'I am most like my grandmother, because we both love music.',
        'We always cook together at New Year.',
      ],
    },
  },
  music: {
    keywords:
      /\b(music|songs?|sing\w*|band|guitar|piano|concert|dance|dancing|movies?|films?|series|cinema|books?|read|reading|novel)\b/i,
    reactions: ['Good taste!', 'That is a fine way to learn English, too.', 'I like that.'],
    questions: {
      easy: [
        'Do you sing in the shower?',
        'What do you watch in the evening?',
        'What music do you like?',
        'Do you read books?',
      ],
      full: [
        'What is it about, in two sentences?',
        'Which song do you know by heart? What does it say?',
        'Do you watch with subtitles? Does it help you?',
        'Would you recommend it to me? Why?',
      ],
    },
    hints: {
      easy: ['I like pop music.', 'I watch series.', 'I sing at home.'],
      full: [
        'It is about two friends who open a restaurant.',
        'I watch with English subtitles, and it helps a lot.',
      ],
    },
  },
  sport: {
    keywords:
      /\b(sports?|football|soccer|run|running|ran|gym|swim\w*|tennis|basketball|yoga|bike|bicycle|match|team|exercise|walk\w*)\b/i,
    reactions: ['Well done!', 'That sounds good!', 'Great!'],
    questions: {
      easy: [
        'How often do you do it?',
        'Do you do it alone or with friends?',
        'What is your favorite sport?',
      ],
      full: [
        'What do you think about while you do it?',
        'How did you start?',
        'What would make you train on a rainy day?',
      ],
    },
    hints: {
      easy: ['I run on Saturdays.', 'I play with friends.', 'I like football.'],
      full: ['I started when a friend took me along.', 'I usually listen to podcasts while I run.'],
    },
  },
  animals: {
    keywords: /\b(dogs?|cats?|pets?|animals?|birds?|horses?|puppy|kitten|rabbits?)\b/i,
    reactions: ['Oh, how sweet!', 'I would love to meet it.'],
    questions: {
      easy: ['What is its name?', 'What color is it?', 'What does it eat?'],
      full: ['What was the funniest thing it ever did?', 'How did it come to you?'],
    },
    hints: {
      easy: ['His name is Max.', 'She is black and white.', 'He sleeps on my bed.'],
      full: ['It once ate a whole cake that was for my birthday.', 'We found her in the street.'],
    },
  },
  weather: {
    keywords: /\b(weather|rain\w*|sun|sunny|snow\w*|cold|hot|wind\w*|cloud\w*|warm|storm)\b/i,
    reactions: ['English people would be proud: you talk about the weather!', 'I see.'],
    questions: {
      easy: ['What do you do on a rainy day?', 'Do you like the sun?', 'Is it cold today?'],
      full: ['Which season do you look forward to, and why?', 'Does the weather change your mood?'],
    },
    hints: {
      easy: ['I stay at home.', 'I like the sun.', 'It is cold today.'],
      full: ['I look forward to spring, because everything is green.'],
    },
  },
  learning: {
    keywords:
      /\b(english|learn\w*|stud(?:y|ies|ied|ying)|lessons?|exam|test|class|speak|vocabulary|grammar|pronunciation|words)\b/i,
    reactions: [
      'Every talk like this one helps.',
      'You are doing well.',
      'Thank you for telling me.',
    ],
    questions: {
      easy: [
        'Why do you learn English?',
        'When do you study?',
        'Which English word do you like?',
        'Is speaking hard or easy for you?',
      ],
      full: [
        'What would you do with perfect English tomorrow?',
        'What is harder for you: understanding or speaking? When did you last notice it?',
        'Shall we practice a situation? A café, a hotel or a job interview?',
      ],
    },
    hints: {
      easy: ['I learn English for my job.', 'I study in the evening.', 'Speaking is hard for me.'],
      full: ['Let’s practice a job interview.', 'Understanding fast speakers is hard for me.'],
    },
  },
  time: {
    keywords:
      /\b(weekend|today|yesterday|tomorrow|morning|evening|night|monday|tuesday|wednesday|thursday|friday|saturday|sunday|week)\b/i,
    reactions: ['That sounds good!', 'Thank you for telling me about your day.', 'I see!'],
    questions: {
      easy: [
        'What did you do this morning?',
        'What do you do in the evening?',
        'What is your favorite day?',
      ],
      full: [
        'What was the best moment of it?',
        'What are you looking forward to this week?',
        'If the day had two more hours, what would you do with them?',
      ],
    },
    hints: {
      easy: ['I got up at seven.', 'I watch a movie.', 'My favorite day is Friday.'],
      full: ['The best moment was the breakfast with my friends.', 'I would sleep longer!'],
    },
  },
};

export const starters = {
  easy: ['Hello! How are you?', 'My name is … and I live in …', 'Can we talk about food?'],
  full: [
    'Can we practice a job interview?',
    'What is the difference between "since" and "for"?',
    'Let me tell you about my weekend.',
  ],
};
