import { project, translated, wordCards, type ContentRecord } from './record';

const hello = (type: string, name: string, record: object): ContentRecord => ({
  templateName: `U1L1_${type}`,
  projectId: project,
  elementId: 'hello',
  name,
  ...record,
});

const title = hello('TITLE', 'Hello and goodbye', {
  title: 'Hello and goodbye',
  image: 'meet.jpg',
  ...translated(
    'objective',
    'Learn to greet people and to say goodbye.',
    'Aprende a saludar y a despedirte.',
    'Aprenda a cumprimentar e a se despedir.',
    'Selamlaşmayı ve vedalaşmayı öğren.',
  ),
  ...translated(
    'summary',
    '<p>Rosa meets <b>Tom</b>. He is new in town. What do they say?</p>',
    '<p>Rosa conoce a <b>Tom</b>. Él es nuevo en la ciudad. ¿Qué dicen?</p>',
    '<p>Rosa conhece o <b>Tom</b>. Ele é novo na cidade. O que eles dizem?</p>',
    '<p>Rosa, <b>Tom</b> ile tanışıyor. Tom şehirde yeni. Ne diyorlar?</p>',
  ),
  vocabulary: 'hello, good morning, good night, goodbye',
});

const words = hello('TAB', 'First words', {
  ...translated(
    'instructions',
    'Listen to the words, and say them too.',
    'Escucha las palabras y dilas tú también.',
    'Ouça as palavras e diga-as também.',
    'Kelimeleri dinle ve sen de söyle.',
  ),
  ...wordCards([
    ['hello', 'We say it when we meet.'],
    ['good morning', 'We say it before lunch.'],
    ['good night', 'We say it when we go to bed.'],
    ['goodbye', 'We say it when we go.'],
  ]),
});

const meeting = hello('DIALOG', 'Rosa and Tom', {
  ...translated(
    'instructions',
    'Listen to the conversation.',
    'Escucha la conversación.',
    'Ouça a conversa.',
    'Konuşmayı dinle.',
  ),
  audio: 'dialog.mp3',
  image: 'meet.jpg',
  speaker_1: 'Rosa',
  ...translated(
    'line_1',
    'Hello! I’m Rosa.',
    '¡Hola! Soy Rosa.',
    'Oi! Eu sou a Rosa.',
    'Merhaba! Ben Rosa.',
  ),
  speaker_2: 'Tom',
  ...translated(
    'line_2',
    'Good morning, Rosa! My name is Tom.',
    '¡Buenos días, Rosa! Me llamo Tom.',
    'Bom dia, Rosa! Meu nome é Tom.',
    'Günaydın Rosa! Benim adım Tom.',
  ),
  speaker_3: 'Rosa',
  ...translated(
    'line_3',
    'Nice to meet you, Tom.',
    'Mucho gusto, Tom.',
    'Prazer em conhecê-lo, Tom.',
    'Tanıştığımıza memnun oldum, Tom.',
  ),
  speaker_4: 'Tom',
  ...translated(
    'line_4',
    'Nice to meet you, too. Here is my bus. Goodbye!',
    'Igualmente. Ahí viene mi autobús. ¡Adiós!',
    'O prazer é meu. Meu ônibus chegou. Tchau!',
    'Ben de memnun oldum. Otobüsüm geldi. Hoşça kal!',
  ),
});

const pictures = hello('DND', 'What do we say?', {
  ...translated(
    'instructions',
    'Put the words under their pictures.',
    'Pon las palabras debajo de sus imágenes.',
    'Coloque as palavras embaixo das suas imagens.',
    'Kelimeleri resimlerinin altına koy.',
  ),
  word_1: 'good morning',
  image_1: 'morning.jpg',
  word_2: 'good night',
  image_2: 'night.jpg',
  word_3: 'goodbye',
  image_3: 'goodbye.jpg',
});

const answer = hello('MC', 'Your answer', {
  ...translated(
    'instructions',
    'Listen to Tom and answer him.',
    'Escucha a Tom y respóndele.',
    'Ouça o Tom e responda a ele.',
    'Tom’u dinle ve ona cevap ver.',
  ),
  question: 'What do you say to Tom?',
  audio: 'tom.mp3',
  correctAnswer: 'Nice to meet you, too.',
  incorrectAnswer_1: 'Good night.',
  incorrectAnswer_2: 'Goodbye.',
});

const order = hello('UNSCRAMBLE', 'Say who you are', {
  ...translated(
    'instructions',
    'Put the words in order.',
    'Ordena las palabras.',
    'Coloque as palavras em ordem.',
    'Kelimeleri sıraya koy.',
  ),
  text: '[[Hello,]] [[my]] [[name]] [[is]] [[Tom.]]',
});

/** The first lesson of the course. It needs no English words except those that it teaches. */
export const helloAndGoodbye = [title, words, meeting, pictures, answer, order];
