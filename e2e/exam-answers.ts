import type { Page } from '@playwright/test';
import type { Choice } from '../school/pages/choice-practice';
import { button } from './harness';

export const examFrame = (page: Page) => page.frameLocator('iframe');

/** Answers all questions, the first `rightCount` of them correctly, and sends the answers. */
export const answerExam = async (
  page: Page,
  questions: Choice[],
  rightCount = questions.length,
) => {
  for (const [index, [sentence, right, wrong]] of questions.entries()) {
    const group = examFrame(page)
      .getByRole('group')
      .filter({ hasText: sentence.replace('___', '…') });
    await button(group, index < rightCount ? right : wrong).click();
  }
  await button(examFrame(page), 'Send my answers').click();
};
