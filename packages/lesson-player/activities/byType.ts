import type { ComponentType } from 'react';
import { SectionComplete } from '../finish/SectionComplete';
import {
  ComprehensionChoose,
  ComprehensionImage1,
  ComprehensionImage2,
  ComprehensionVideo,
} from './comprehension/Comprehension';
import { DialogActivity } from './dialog/DialogActivity';
import {
  DefinitionsChoose,
  DefinitionsChooseAudio,
  DefinitionsImage,
} from './definitions/DefinitionsChoose';
import { DefinitionsList, DefinitionsMatch } from './definitions/DefinitionsFill';
import { DefinitionsOrder } from './definitions/DefinitionsOrder';
import { GenericActivity } from './GenericActivity';
import { NotImplementedActivity } from './NotImplementedActivity';
import { Reading, ReadingListening } from './reading/Reading';
import { VocabularyRead, VocabularyVideo } from './reading/Vocabulary';
import { Pronunciation } from './speaking/Pronunciation';
import { SpellingAudio, SpellingImage, SpellingWriting } from './spelling/SpellingActivity';
import { ComprehensionTrueFalse } from './true-false/ComprehensionTrueFalse';
import { TemplateType, type ActivityProps, type ActivitySlideType } from './types';

/**
 * The activity that plays each type of slide. A new activity needs its line here and nothing else.
 * Types are compared exactly; what isn't listed plays as `NotImplementedActivity`.
 */
export const ActivityComponentByType: ReadonlyMap<string, ComponentType<ActivityProps>> = new Map<
  ActivitySlideType,
  ComponentType<ActivityProps>
>([
  ['generic', GenericActivity],
  ['SectionComplete', SectionComplete],
  ['ComprehensionChoose', ComprehensionChoose],
  ['ComprehensionImage1', ComprehensionImage1],
  ['ComprehensionImage2', ComprehensionImage2],
  ['ComprehensionVideo', ComprehensionVideo],
  ['ComprehensionTrueFalse', ComprehensionTrueFalse],
  ['DefinitionsChoose', DefinitionsChoose],
  ['DefinitionsChooseAudio', DefinitionsChooseAudio],
  ['DefinitionsImage', DefinitionsImage],
  ['DefinitionsList', DefinitionsList],
  ['DefinitionsMatch', DefinitionsMatch],
  ['DefinitionsOrder', DefinitionsOrder],
  ['Pronunciation', Pronunciation],
  ['Reading', Reading],
  ['ReadingListening', ReadingListening],
  ['SpellingAudio', SpellingAudio],
  ['SpellingImage', SpellingImage],
  ['SpellingWriting', SpellingWriting],
  ['VocabularyRead', VocabularyRead],
  ['VocabularyVideo', VocabularyVideo],
  [TemplateType.DIALOG, DialogActivity],
  [TemplateType.DIALOG_EXTENDED, DialogActivity],
]);

export const activityFor = (type = '') =>
  ActivityComponentByType.get(type) ?? NotImplementedActivity;
