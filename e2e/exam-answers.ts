import type { Page } from '@playwright/test';
import type { Choice } from '../school/pages/choice-practice';
import { button } from './harness';

export const examIn = (page: Page) => page.frameLocator('iframe');

/** Answers all questions, the first `rights` of them correctly, and sends the answers. */
export const answerExam = async (page: Page, questions: Choice[], rights = questions.length) => {
  for (const [index, [sentence, right, wrong]] of questions.entries()) {
    const group = examIn(page)
      .getByRole('group')
      .filter({ hasText: sentence.replace('___', '…') });
    await button(group, index < rights ? right : wrong).click();
  }
  await button(examIn(page), 'Send my answers').click();
};
