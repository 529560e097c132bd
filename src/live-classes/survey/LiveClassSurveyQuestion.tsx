import { useTranslation } from 'react-i18next';
import { Image, Pressable, StyleSheet, View, type ImageSourcePropType } from 'react-native';
import { space } from '@talkvane/themes';
import { BodyText, Box, Checkbox, Colors } from '../../ui';
import { LiveClassSurveyOption, type SurveyQuestion } from './survey';

const happyFace: ImageSourcePropType = require('../../assets/images/live-class-survey/happy_face.png');
const sadFace: ImageSourcePropType = require('../../assets/images/live-class-survey/sad_face.png');

type FaceProps = { selected?: boolean; onPress: () => void };

const FaceButton = ({
  selected = false,
  onPress,
  source,
  label,
}: FaceProps & { source: ImageSourcePropType; label: string }) => (
  <Pressable
    role="radio"
    aria-checked={selected}
    aria-label={label}
    onPress={onPress}
    style={[styles.ring, { borderColor: selected ? Colors.primary : Colors.background }]}
  >
    <Image source={source} style={styles.face} />
  </Pressable>
);

export const HappyButton = (props: FaceProps) => {
  const { t } = useTranslation();
  return <FaceButton {...props} source={happyFace} label={t('vtapp.notifications.happy')} />;
};
export const SadButton = (props: FaceProps) => {
  const { t } = useTranslation();
  return <FaceButton {...props} source={sadFace} label={t('vtapp.notifications.sad')} />;
};

type Props = { question: SurveyQuestion; onPress: (option: number) => void };

export const LiveClassSurveyImageQuestion = ({ question, onPress }: Props) => (
  <View style={styles.faces} role="radiogroup" aria-label={question.question}>
    {question.options.map(({ id, questionOption, selected }) => {
      if (questionOption === 'sad') {
        const { SAD } = LiveClassSurveyOption;
        return <SadButton key={id} selected={selected} onPress={() => onPress(SAD)} />;
      }
      if (questionOption === 'happy') {
        const { HAPPY } = LiveClassSurveyOption;
        return <HappyButton key={id} selected={selected} onPress={() => onPress(HAPPY)} />;
      }
      return null;
    })}
  </View>
);

export const LiveClassSurveyCheckboxQuestion = ({ question, onPress }: Props) => (
  <View style={styles.boxes}>
    {question.options.map(({ id, questionOption, selected }) => (
      <Checkbox
        key={id}
        name={questionOption}
        status={selected ? 'checked' : 'unchecked'}
        onPress={() => onPress(id)}
      />
    ))}
  </View>
);

const widgets: Partial<Record<string, typeof LiveClassSurveyImageQuestion>> = {
  image: LiveClassSurveyImageQuestion,
  single: LiveClassSurveyCheckboxQuestion,
  multi: LiveClassSurveyCheckboxQuestion,
};

/** A question with its options. Renders nothing if there is no question. */
export const LiveClassSurveyQuestion = ({
  question,
  onPress,
}: Omit<Props, 'question'> & { question: SurveyQuestion | null }) => {
  if (!question) return null;
  const Widget = widgets[question.type];
  return (
    <View>
      <BodyText size="row" style={styles.question}>
        {question.question}
      </BodyText>
      {Widget && <Widget question={question} onPress={onPress} />}
    </View>
  );
};

const styles = StyleSheet.create({
  question: { marginTop: 20 },
  faces: { ...Box.row, justifyContent: 'space-evenly', marginTop: 10 },
  ring: { borderWidth: 4, borderRadius: 45, padding: 4 },
  face: { width: 70, height: 70 },
  boxes: { marginTop: space.xs },
});
