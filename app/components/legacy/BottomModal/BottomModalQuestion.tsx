import { Button } from '#/components/Atoms/Button/Button';
import {
  BottomModalButtonGroup,
  BottomModalContent,
  BottomModalHeading,
  BottomModalText,
} from './BottomModal';

type Answer = { label: string; onPress: () => void };

type QuestionProps = {
  title: string;
  text: string;
  /** The first one stands out. */
  answers: [Answer, Answer];
};

/** A sheet's content that asks before something is done. */
export const BottomModalQuestion = ({ title, text, answers: [first, second] }: QuestionProps) => (
  <>
    <BottomModalContent>
      <BottomModalHeading>{title}</BottomModalHeading>
      <BottomModalText>{text}</BottomModalText>
    </BottomModalContent>
    <BottomModalButtonGroup>
      <Button variant="filled" action="primary" {...first} />
      <Button variant="outline" action="primary" {...second} />
    </BottomModalButtonGroup>
  </>
);
