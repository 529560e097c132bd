import { project, translated, type ContentRecord } from './record';

const park = (type: string, name: string, record: object): ContentRecord => ({
  templateName: `U2L2_${type}`,
  projectId: project,
  elementId: 'park',
  name,
  ...record,
});

const title = park('TITLE', 'In the park', {
  title: 'In the park',
  image: 'picnic.jpg',
  ...translated(
    'objective',
    'Learn to say what people are doing and what the weather is like.',
    'Aprende a decir qué está haciendo la gente y cómo está el clima.',
    'Aprenda a dizer o que as pessoas estão fazendo e como está o tempo.',
    'İnsanların ne yaptığını ve havanın nasıl olduğunu söylemeyi öğren.',
  ),
  ...translated(
    'summary',
    '<p>Ana, Tom and their dog spend <b>a Sunday outside</b>. What are they doing? Look, read and listen!</p>',
    '<p>Ana, Tom y su perra pasan <b>un domingo al aire libre</b>. ¿Qué están haciendo? ¡Mira, lee y escucha!</p>',
    '<p>Ana, Tom e a cachorra deles passam <b>um domingo ao ar livre</b>. O que eles estão fazendo? Olhe, leia e ouça!</p>',
    '<p>Ana, Tom ve köpekleri <b>pazar gününü dışarıda</b> geçiriyor. Ne yapıyorlar? Bak, oku ve dinle!</p>',
  ),
  vocabulary: 'run, ride a bike, have lunch, sunny, rainy',
});

const sunday = park('ComprehensionChoose', 'A Sunday in the park', {
  ...translated(
    'instructions',
    'Read the text and answer the questions.',
    'Lee el texto y responde las preguntas.',
    'Leia o texto e responda às perguntas.',
    'Metni oku ve soruları cevapla.',
  ),
  ...translated(
    'text',
    '<p>It is Sunday, and it is <b>sunny</b>. Ana and Tom are having lunch in the park. They have some bread, some cheese and two apples. Their dog, Coco, is hungry too!</p>',
    '<p>Es domingo y hace <b>sol</b>. Ana y Tom almuerzan en el parque. Tienen pan, queso y dos manzanas. ¡Su perra, Coco, también tiene hambre!</p>',
    '<p>É domingo e faz <b>sol</b>. Ana e Tom almoçam no parque. Eles têm pão, queijo e duas maçãs. A cachorra deles, Coco, também está com fome!</p>',
    '<p>Günlerden pazar ve hava <b>güneşli</b>. Ana ve Tom parkta öğle yemeği yiyor. Biraz ekmekleri, biraz peynirleri ve iki elmaları var. Köpekleri Coco da aç!</p>',
  ),
  image_1: 'picnic.jpg',
  text_1: 'What are Ana and Tom doing?',
  answer_1: 'They are having lunch.',
  option1_1: 'They are playing football.',
  option2_1: 'They are going to work.',
  feedbackTitle_1: 'Right!',
  feedback_1: 'We say “have lunch”, “have breakfast” and “have dinner”.',
  image_2: 'picnic.jpg',
  text_2: 'What fruit do they have?',
  answer_2: 'Apples',
  option1_2: 'Bananas',
  option2_2: 'Oranges',
  option3_2: 'Bread and cheese',
  feedbackTitle_2: 'Well done!',
  image_3: 'picnic.jpg',
  text_3: 'Who is Coco?',
  answer_3: 'Their dog',
  option1_3: 'Their daughter',
  feedbackTitle_3: 'Exactly!',
  feedback_3: 'Coco wants some cheese.',
});

const happening = park('ComprehensionImage1', 'What is happening?', {
  ...translated(
    'instructions',
    'Look at the picture. Which sentence is true?',
    'Mira la imagen. ¿Qué oración es verdadera?',
    'Olhe a imagem. Qual frase é verdadeira?',
    'Resme bak. Hangi cümle doğru?',
  ),
  image_1: 'dog.jpg',
  answer_1: 'The dog is running.',
  option1_1: 'The dog is sleeping.',
  option2_1: 'The dog is eating.',
  feedbackTitle_1: 'Yes!',
  feedback_1: 'Run, running: the “n” is doubled.',
  image_2: 'bikes.jpg',
  answer_2: 'They are riding their bikes.',
  option1_2: 'They are driving a car.',
  option2_2: 'They are waiting for the bus.',
  feedbackTitle_2: 'Perfect!',
  image_3: 'rain.jpg',
  answer_3: 'It is raining.',
  option1_3: 'It is snowing.',
  option2_3: 'It is sunny.',
  option3_3: 'It is hot.',
  feedbackTitle_3: 'That’s right!',
  feedback_3: 'Take an umbrella with you.',
});

/** An activity for true beginners, who answer in their own language. */
const weatherWords = park('ComprehensionImage1', 'The weather: first words', {
  trueBeginner: true,
  ...translated(
    'instructions',
    'Look at the picture. What is it?',
    'Mira la imagen. ¿Qué es?',
    'Olhe a imagem. O que é?',
    'Resme bak. Bu ne?',
  ),
  image_1: 'rainy.jpg',
  ...translated('answer_1', 'Rain', 'Lluvia', 'Chuva', 'Yağmur'),
  ...translated('option1_1', 'Snow', 'Nieve', 'Neve', 'Kar'),
  ...translated('option2_1', 'Sun', 'Sol', 'Sol', 'Güneş'),
  feedbackTitle_1: 'Rain',
  image_2: 'snowy.jpg',
  ...translated('answer_2', 'Snow', 'Nieve', 'Neve', 'Kar'),
  ...translated('option1_2', 'Rain', 'Lluvia', 'Chuva', 'Yağmur'),
  ...translated('option2_2', 'Wind', 'Viento', 'Vento', 'Rüzgâr'),
  feedbackTitle_2: 'Snow',
});

const whichPicture = park('ComprehensionImage2', 'Find the picture', {
  ...translated(
    'instructions',
    'Read the sentence and choose the right picture.',
    'Lee la oración y elige la imagen correcta.',
    'Leia a frase e escolha a imagem certa.',
    'Cümleyi oku ve doğru resmi seç.',
  ),
  text_1: 'It is sunny today.',
  answer_1: 'sunny.jpg',
  option1_1: 'rainy.jpg',
  option2_1: 'snowy.jpg',
  feedbackTitle_1: 'Yes, it is sunny!',
  text_2: 'Tom goes to work by bus.',
  answer_2: 'bus.jpg',
  option1_2: 'bike.jpg',
  option2_2: 'car.jpg',
  feedbackTitle_2: 'Great!',
  feedback_2: 'By bus, by car, by bike – but: on foot.',
  image_3: 'bikes.jpg',
  text_3: 'What are Ana and Tom riding?',
  answer_3: 'bike.jpg',
  option1_3: 'car.jpg',
  feedbackTitle_3: 'Right!',
});

const theWay = park('ComprehensionVideo', 'Where is the station?', {
  ...translated(
    'instructions',
    'Watch the video and answer the questions.',
    'Mira el video y responde las preguntas.',
    'Assista ao vídeo e responda às perguntas.',
    'Videoyu izle ve soruları cevapla.',
  ),
  url: '/video/dialogue',
  text_1: 'What is the woman looking for?',
  answer_1: 'The station',
  option1_1: 'The park',
  option2_1: 'The bank',
  feedbackTitle_1: 'Right!',
  feedback_1: '“Excuse me” is a friendly way to start a question.',
  text_2: 'Where is it?',
  answer_2: 'Next to the park',
  option1_2: 'In the park',
  option2_2: 'Far from the park',
  feedbackTitle_2: 'Well done!',
});

export const inThePark = [title, sunday, happening, whichPicture, weatherWords, theWay];
