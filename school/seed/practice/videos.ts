/** The image names of videos with more than one image. Each sentence of the video has one name. */
const imagesByVideo: Record<number, string> = {
  4001: 'hello bakery market people hello',
  4002: 'train travel sea ferry train',
  4003: 'toaster food',
  4005: 'garden nature market plants',
  4007: 'hike hike dog hike',
  4008: 'library home',
  4009: 'my-day city rain meal-coffee',
  4010: 'grandpa travel meal-cake',
  4101: 'media people lamp work media',
  4103: 'suit suit suit work suit',
  4104: 'meal-coffee rain letter people',
  4105: 'work work bakery work',
};

/** Short videos with captions. `dialogId` names the sound and caption files in `school/media/dialogs`. */
export const videoItems = (
  [
    [4001, 'My street', 'Nina shows us where she lives.', 'bakery', 'Daily life'],
    [4002, 'On the train to the coast', 'A stranger has a good tip.', 'train', 'Travel'],
    [4003, 'Dinner in five minutes', 'Ben has never cooked before.', 'toaster', 'Food'],
    [4004, 'A sore throat', 'Marco goes to see the doctor.', 'health', 'Health'],
    [4005, 'What bees do for us', 'Small animals with a big job.', 'garden', 'Nature'],
    [4006, 'New shoes', 'A little tight, or just right?', 'shopping', 'Shopping'],
    [4007, 'A weekend without a phone', 'Mia tries it once a month.', 'hike', 'Daily life'],
    [4008, 'Three words a day', "Aylin's trick needs a fridge.", 'home', 'Learning'],
    [4009, 'Running at five', 'Why would anybody do that?', 'my-day', 'Health'],
    [4010, 'Surprise!', 'Grandpa is eighty today.', 'meal-cake', 'Family'],
    [4101, 'Three things to remember', 'How to begin a talk.', 'media', 'Presentations'],
    [4102, 'Where is my lamp?', 'A call to customer service.', 'lamp', 'Telephone'],
    [4103, 'A good answer', 'Kerem is at a job interview.', 'suit', 'Working'],
    [4104, 'It began at a kitchen table', 'How a company was born.', 'meal-coffee', 'Companies'],
    [4105, 'Up by eight percent', 'The numbers of a quarter.', 'work', 'Earnings Calls'],
  ] as const
).map(([dialogId, title, description, picture, topic]) => ({
  id: 7000 + dialogId,
  type: 'VIDEOS' as const,
  title,
  description,
  picture,
  scenes: (imagesByVideo[dialogId] ?? picture).split(' '),
  topics: [topic],
  mediaData: `${dialogId}`,
}));
