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
import { DibActivity } from './templates/blanks/DibActivity';
import { VocabularyComplete } from './templates/blanks/VocabularyComplete';
import { TabActivity } from './templates/cards/TabActivity';
import { LearningActivity } from './templates/pages/LearningActivity';
import { TitleActivity } from './templates/pages/TitleActivity';
import { DNDActivity } from './templates/images/DNDActivity';
import { FourSquareActivity } from './templates/images/FourSquareActivity';
import { MultipleChoiceActivity } from './templates/words/MultipleChoiceActivity';
import { UnscrambleActivity } from './templates/words/UnscrambleActivity';
import { TemplateType, type ActivityProps } from './types';

/** Maps each slide type to its component. A new activity only needs a line here. */
const activities = {
  generic: GenericActivity,
  SectionComplete,
  ComprehensionChoose,
  ComprehensionImage1,
  ComprehensionImage2,
  ComprehensionVideo,
  ComprehensionTrueFalse,
  DefinitionsChoose,
  DefinitionsChooseAudio,
  DefinitionsImage,
  DefinitionsList,
  DefinitionsMatch,
  DefinitionsOrder,
  Pronunciation,
  Reading,
  ReadingListening,
  SpellingAudio,
  SpellingImage,
  SpellingWriting,
  VocabularyComplete,
  VocabularyRead,
  VocabularyVideo,
  [TemplateType.DIALOG]: DialogActivity,
  [TemplateType.DIALOG_EXTENDED]: DialogActivity,
  [TemplateType.DIB]: DibActivity,
  [TemplateType.DIB_EXTENDED]: DibActivity,
  [TemplateType.TIB]: DibActivity,
  [TemplateType.TIB_EXTENDED]: DibActivity,
  [TemplateType.DND]: DNDActivity,
  [TemplateType.DND_EXTENDED]: DNDActivity,
  [TemplateType.FOURSQ]: FourSquareActivity,
  [TemplateType.FOURSQ_EXTENDED]: FourSquareActivity,
  [TemplateType.MC]: MultipleChoiceActivity,
  [TemplateType.MC_EXTENDED]: MultipleChoiceActivity,
  [TemplateType.TAB]: TabActivity,
  [TemplateType.TAB_EXTENDED]: TabActivity,
  [TemplateType.UNSCRAMBLE]: UnscrambleActivity,
  [TemplateType.UNSCRAMBLE_EXTENDED]: UnscrambleActivity,
  [TemplateType.TITLE]: TitleActivity,
  [TemplateType.TITLE_EXTENDED]: TitleActivity,
  [TemplateType.LEARNING]: LearningActivity,
  [TemplateType.LEARNING_EXTENDED]: LearningActivity,
};

export type ActivitySlideType = keyof typeof activities;

/** Slide types are case-sensitive. `NotImplementedActivity` renders all types that aren't listed. */
export const ActivityComponentByType: ReadonlyMap<string, ComponentType<ActivityProps>> = new Map(
  Object.entries(activities),
);

export const activityFor = (type = '') =>
  ActivityComponentByType.get(type) ?? NotImplementedActivity;
