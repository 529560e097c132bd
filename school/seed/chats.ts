export type ChatMessage = {
  id: number;
  role: 'bot' | 'user';
  type: 'chat';
  message: string;
  created_at: string;
  audio_url?: string;
  feedback_status?: 'POSITIVE' | 'NEGATIVE';
};

export type Conversation = {
  /** Sorted from old to new. A question and its answer have the same id. */
  messages: ChatMessage[];
  questionsLeft: number;
  /** The day to which `questionsLeft` applies. The limit starts again on the next day. */
  day?: number;
};

export const DAILY_QUESTIONS = 200;

const HOUR = 3_600_000;

/** Earlier conversations, by person id. Each has its age in days, then pairs of question and answer. */
const earlierConversations: Record<
  number,
  [daysAgo: number, ...exchanges: [question: string, answer: string][]][]
> = {
  1001: [
    [
      9,
      ['Hello!', 'Hello, Maria! I am Zorlan, your English tutor. What did you do this morning?'],
      [
        'I drink coffee and go to work',
        'Almost! We say: "I drank coffee and went to work." It is over, so the verb goes into the past. How do you go to work?',
      ],
      ['I go by bus', 'By bus, very good! Is it a long way?'],
      ['Yes, one hour', 'That is long! What do you do on the bus?'],
      [
        'I listen music',
        'Good try! We say: "I listen to music." We listen "to" something. What music do you like?',
      ],
      ['I like Mexican pop and old rock songs', 'Good taste! Do you sing in the shower?'],
      ['Yes, every day!', 'Ha! Your neighbors are lucky. See you soon, Maria.'],
    ],
    [
      4,
      [
        'Can you explain the difference between much and many?',
        '"Many" is for things that you can count: many books. "Much" is for the rest: much water, much time. How many cups of coffee do you drink?',
      ],
      [
        'I drink many coffee',
        'So close! Coffee has no plural here: "I drink a lot of coffee." Is it good coffee?',
      ],
      [
        'Yes, from Chiapas. It is very strong.',
        'That sounds wonderful. Who makes it at your home?',
      ],
      ['My brother makes it', 'Perfect sentence! What does your brother do?'],
      [
        'He work in a bank',
        'Almost! We say: "He works in a bank." With he, she and it the verb ends in -s. Does he like it?',
      ],
      [
        'He likes the people, but not the mornings.',
        'I understand him! That was a very good sentence, Maria.',
      ],
    ],
    [
      1,
      [
        'How do you say gracias in English?',
        'We say "thank you". Can you put it into a sentence for me?',
      ],
      [
        'Thank you for your help!',
        'You are welcome! Now something new: what will you do this weekend?',
      ],
      [
        'I will visit my grandmother and cook with her',
        'How nice! And a perfect sentence. What will you cook together?',
      ],
      [
        'We will make tamales, it takes all the day',
        'Tasty! A small thing: we say "it takes all day", without "the". How many people will eat them?',
      ],
      [
        'Twelve people, the whole family',
        'Then you need a lot of tamales! Tell me on Monday how it was.',
      ],
    ],
  ],
  1003: [
    [
      2,
      [
        'Can we practice a hotel situation?',
        'Good evening, and welcome to our hotel. Do you have a reservation?',
      ],
      [
        'Yes, I have a reservation for two nights. My name is Deniz Kaya.',
        'Thank you, Ms. Kaya. Would you like a room with a view of the sea or of the garden?',
      ],
      [
        'The sea, please. Is breakfast included?',
        'It is, from seven to ten. You did that very well! What would you ask if the room was too loud?',
      ],
    ],
  ],
};

export const createConversations = (now = Date.now()) => {
  const conversations = new Map<number, Conversation>();
  let id = 70_000;
  for (const [personId, days] of Object.entries(earlierConversations)) {
    const messages = days.flatMap(([daysAgo, ...exchanges]) =>
      exchanges.flatMap(([question, answer], index): ChatMessage[] => {
        const at = now - daysAgo * 24 * HOUR + index * 90_000;
        id += 1;
        const common = { id, type: 'chat' } as const;
        return [
          { ...common, role: 'user', message: question, created_at: new Date(at).toISOString() },
          {
            ...common,
            role: 'bot',
            message: answer,
            created_at: new Date(at + 4000).toISOString(),
            ...(index === 2 && { feedback_status: 'POSITIVE' }),
          },
        ];
      }),
    );
    conversations.set(Number(personId), { messages, questionsLeft: DAILY_QUESTIONS });
  }
  // Omar has used up today's questions to the tutor.
  conversations.set(1007, { messages: [], questionsLeft: 0 });
  return conversations;
};
