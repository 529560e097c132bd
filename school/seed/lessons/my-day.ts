import { project, translated, type ContentRecord } from './record';

const day = (type: string, name: string, record: object): ContentRecord => ({
  templateName: `U3L1_${type} - EXTENDED`,
  projectId: project,
  elementId: 'my-day',
  name,
  ...record,
});

const title = day('TITLE', 'My day', {
  title: 'My day',
  image: 'wake-up.jpg',
  ...translated(
    'objective',
    'Talk about what you do every day, and when.',
    'Habla de lo que haces cada día y a qué hora.',
    'Fale sobre o que você faz todos os dias e a que horas.',
    'Her gün ne yaptığını ve saat kaçta yaptığını anlat.',
  ),
  ...translated(
    'summary',
    '<p>Omar is a nurse. His day starts when others go to bed.</p>',
    '<p>Omar es enfermero. Su día empieza cuando los demás se van a dormir.</p>',
    '<p>Omar é enfermeiro. O dia dele começa quando os outros vão dormir.</p>',
    '<p>Omar bir hemşire. Onun günü, başkaları uyumaya giderken başlar.</p>',
  ),
});

const times = day('LEARNING', 'Every day', {
  ...translated('instructions', 'Read the rule.', 'Lee la regla.', 'Leia a regra.', 'Kuralı oku.'),
  image: 'bus.jpg',
  ...translated(
    'text',
    '<p>With <b>he</b> and <b>she</b>, the verb gets an <u>s</u>:</p><ul><li>I take the bus. Omar take<u>s</u> the bus.</li><li>We drink coffee. She drink<u>s</u> tea.</li></ul>',
    '<p>Con <b>he</b> y <b>she</b>, el verbo lleva una <u>s</u>:</p><ul><li>I take the bus. Omar take<u>s</u> the bus.</li><li>We drink coffee. She drink<u>s</u> tea.</li></ul>',
    '<p>Com <b>he</b> e <b>she</b>, o verbo ganha um <u>s</u>:</p><ul><li>I take the bus. Omar take<u>s</u> the bus.</li><li>We drink coffee. She drink<u>s</u> tea.</li></ul>',
    '<p><b>He</b> ve <b>she</b> ile fiile <u>s</u> eklenir:</p><ul><li>I take the bus. Omar take<u>s</u> the bus.</li><li>We drink coffee. She drink<u>s</u> tea.</li></ul>',
  ),
});

const verbs = day('TAB', 'From morning to night', {
  ...translated(
    'instructions',
    'Listen and repeat.',
    'Escucha y repite.',
    'Ouça e repita.',
    'Dinle ve tekrar et.',
  ),
  word_1: 'wake up',
  wordAudio_1: 'wake-up.mp3',
  definition_1: 'To open your eyes after sleeping.',
  definitionAudio_1: 'wake-up-meaning.mp3',
  image_1: 'wake-up.jpg',
  word_2: 'take the bus',
  wordAudio_2: 'take-the-bus.mp3',
  definition_2: 'To travel by bus.',
  definitionAudio_2: 'take-the-bus-meaning.mp3',
  image_2: 'bus.jpg',
  word_3: 'go to bed',
  wordAudio_3: 'go-to-bed.mp3',
  definition_3: 'To lie down at night and sleep.',
  definitionAudio_3: 'go-to-bed-meaning.mp3',
  image_3: 'bed.jpg',
});

const two = day('DND', 'Morning or night?', {
  ...translated(
    'instructions',
    'What does Omar do first, and what last?',
    '¿Qué hace Omar primero y qué hace al final?',
    'O que Omar faz primeiro e o que faz por último?',
    'Omar önce ne yapar, en son ne yapar?',
  ),
  word_1: 'He wakes up.',
  image_1: 'wake-up.jpg',
  word_2: 'He goes to bed.',
  image_2: 'bed.jpg',
});

const five = day('DND', 'What do they do?', {
  ...translated(
    'instructions',
    'Put each verb under its picture.',
    'Pon cada verbo debajo de su imagen.',
    'Coloque cada verbo embaixo da sua imagem.',
    'Her fiili resminin altına koy.',
  ),
  word_1: 'drink',
  image_1: 'coffee.jpg',
  word_2: 'read',
  image_2: 'book.jpg',
  word_3: 'sleep',
  image_3: 'bed.jpg',
  word_4: 'wake up',
  image_4: 'wake-up.jpg',
  word_5: 'drive',
  image_5: 'bus.jpg',
});

const story = day('DIB', 'Omar’s night', {
  ...translated(
    'instructions',
    'Listen to Omar and complete his story.',
    'Escucha a Omar y completa su historia.',
    'Ouça Omar e complete a história dele.',
    'Omar’ı dinle ve hikâyesini tamamla.',
  ),
  audio: 'omar.mp3',
  text: '<p>I’m a nurse, and I [[work]] at night. I [[wake up]] at six in the evening. First I [[drink]] a big coffee, then I [[take]] the bus. At work I [[don%27t]] sit down much! In the morning I [[read]] for ten minutes, and then I [[sleep]].</p>',
});

const routine = day('TIB', 'And she?', {
  ...translated(
    'instructions',
    'Type the verbs with he or she. Remember the s!',
    'Escribe los verbos con he o she. ¡Recuerda la s!',
    'Digite os verbos com he ou she. Lembre-se do s!',
    'Fiilleri he ya da she ile yaz. s harfini unutma!',
  ),
  text: '<p>Omar [[takes]] the bus.</p><p>His sister [[drives]] to work.</p>',
});

const when = day('MC', 'When does he sleep?', {
  ...translated(
    'instructions',
    'Choose the right answer.',
    'Elige la respuesta correcta.',
    'Escolha a resposta certa.',
    'Doğru cevabı seç.',
  ),
  question: 'When does Omar sleep?',
  image: 'bed.jpg',
  correctAnswer: 'In the morning, after work',
  incorrectAnswer_1: 'At night, like everybody else in his family',
});

const long = day('UNSCRAMBLE', 'A long sentence', {
  ...translated(
    'instructions',
    'Listen and put the words in order.',
    'Escucha y ordena las palabras.',
    'Ouça e coloque as palavras em ordem.',
    'Dinle ve kelimeleri sıraya koy.',
  ),
  audio: 'sentence.mp3',
  text: '[[On]] [[the]] [[bus]] [[Omar]] [[reads]] [[the]] [[news]] [[and]] [[drinks]] [[tea.]]',
});

export const myDay = [title, verbs, times, two, story, five, routine, when, long];
