import dialogs from '../../school/messages/lesson-player-dialogs.json';
import player from '../../school/messages/lesson-player.json';
import login from '../../school/messages/login.json';
import shell from '../../school/messages/shell.json';

const texts: Record<string, Record<string, string>> = { ...shell, ...login, ...player, ...dialogs };

/** What a build takes along for students whose first visit meets a school without texts. */
export const builtInTexts = (language: string) =>
  Object.fromEntries(Object.entries(texts).map(([key, text]) => [key, text[language] ?? text.en]));
