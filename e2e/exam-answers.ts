import type { Page } from '@playwright/test';
import type { Choice } from '../school/pages/choice-practice';

export const examIn = (page: Page) => page.frameLocator('iframe');

/** Answers the questions one after the other, the first `rights` of them right, and sends them. */
export const answerExam = async (page: Page, questions: Choice[], rights = questions.length) => {
  for (const [index, [sentence, right, wrong]] of questions.entries()) {
    await examIn(page)
      .getByRole('group')
      .filter({ hasText: sentence.replace('___', '…') })
      .getByRole('button', { name: index < rights ? right : wrong, exact: true })
      .click();
  }
  await examIn(page).getByRole('button', { name: 'Send my answers' }).click();
};
