export type GrammarTopic = { id: number | string; topicName: string; topicUrl: string };

/** The topics whose name holds the text, letter for letter except for capitals. */
export const filterTopics = (topics: GrammarTopic[], text: string) =>
  topics.filter(({ topicName }) => topicName.toLowerCase().includes(text.toLowerCase()));
