import { memo } from 'react';
import { Button } from '#/components/Atoms/Button/Button';
import { Stack } from '#/components/Atoms/Stack/Stack';

type DualButtonsProps = {
  title1?: string;
  button1Press?: () => void;
  button1TestID?: string;
  title2?: string;
  button2Press?: () => void;
  button2TestID?: string;
};

/** What the screen is for, and below it the other way. */
export const DualButtons = memo((props: DualButtonsProps) => (
  <Stack gap="8">
    {props.title1 && props.button1Press && (
      <Button
        variant="filled"
        action="primary"
        label={props.title1}
        onPress={props.button1Press}
        testID={props.button1TestID}
      />
    )}
    {props.title2 && props.button2Press && (
      <Button
        variant="outline"
        action="primary"
        label={props.title2}
        onPress={props.button2Press}
        testID={props.button2TestID}
      />
    )}
  </Stack>
));
