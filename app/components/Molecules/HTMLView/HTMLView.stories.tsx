/*
 * Shows in the catalogue how HTMLView draws markup, from a short label to a long agreement in a
 * scrolling box. Sample strings are paired with looks, which are overrides by tag that build on
 * one shared small text. The list is given no overrides and so shows the component's own styles.
 */
import type { Meta, StoryObj } from '@storybook/react-native';
import type { ReactNode } from 'react';
import { ExampleLabel, Examples } from '#/catalogue/Examples';
import { CONSENT } from '#/catalogue/samples';
import { Box } from '#/components/Atoms/Box/Box';
import { Stack } from '#/components/Atoms/Stack/Stack';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { HTMLView, type TextPropOverrides } from './HTMLView';

export default { title: 'Molecules' } satisfies Meta;

const SMALL = { variant: 'footnote.body' } as const;
/**
 * 'invalid' is no standard HTML tag, but the overrides take it as a key like the others.
 */
const CONSENT_LOOK: TextPropOverrides = {
  a: { ...SMALL, color: 'secondary.11', textDecoration: 'text.textDecoration.underline' },
  invalid: { ...SMALL, color: 'caution.10' },
  p: SMALL,
  span: SMALL,
};
/**
 * Has no entry for links. The note adds one where it is used, and the agreement takes this as it
 * is.
 */
const NOTE_LOOK: TextPropOverrides = {
  p: { ...SMALL, textAlign: 'center' },
  span: { ...SMALL, color: 'primary.9' },
};

const LIST =
  '<p>This is the HTMLView component.</p><p>This component has some great features like:</p><ul><li>Renders HTML</li><li>Default element styles</li><li>Ability to override element styles</li></ul>';
/**
 * The span sits within the link, so two overrides meet on the same words: the underline from a,
 * the size and colour from span.
 */
const TESLA_NOTE =
  '<p>By tapping “Allow” you agree that <a href="#"><span>Orvane</span></a> talks to the maker of your car on your behalf.</p>';

/**
 * Uses line breaks and bullet characters instead of list tags. The break at the end keeps the
 * copies made by repeat apart.
 */
const RULES = `The program pays you for charging at the right time.
• You live where the utility delivers the electricity.
• Your car or your charger stays connected to the app.
• You charge at home, and mostly while little electricity is used.
`;
/**
 * Holds the rules 6 + 12 + 12 = 30 times, at four lines each 120 lines, far more than the box 400
 * high can show at once.
 */
const AGREEMENT = `<html><h3>Terms and Conditions</h3>
<h4>Defined Terms</h4>${RULES.repeat(6)}
<h4>General Eligibility Requirements</h4>${RULES.repeat(12)}
<h4>Smart Charger Rebate Requirements</h4>${RULES.repeat(12)}</html>`;

/**
 * The gap of 8 keeps a label closer to its own example than to the next one, which is 24 away.
 */
const Example = ({ label, children }: { label: string; children: ReactNode }) => (
  <Stack gap="8">
    <ExampleLabel>{label}</ExampleLabel>
    {children}
  </Stack>
);

export const HTMLViewExample: StoryObj = {
  name: 'HTMLView',
  // nestedScrollEnabled is for Android, where a scroll view inside another one needs it to scroll
  // by itself.
  render: () => (
    <Examples gap="24">
      <Example label="Checkbox label">
        <HTMLView value={CONSENT.body} textPropOverrides={CONSENT_LOOK} />
      </Example>
      <Example label="Checkbox invalid">
        <HTMLView value={CONSENT.invalidInput} textPropOverrides={CONSENT_LOOK} />
      </Example>
      <Example label="Example with list">
        <HTMLView value={LIST} />
      </Example>
      <Example label="Tesla button note">
        <HTMLView
          value={TESLA_NOTE}
          textPropOverrides={{
            ...NOTE_LOOK,
            a: { textDecoration: 'text.textDecoration.underline' },
          }}
        />
      </Example>
      <Example label="Participation Agreement">
        <Box height={400} borderWidth="sm" p="8">
          <ScrollView nestedScrollEnabled>
            <HTMLView value={AGREEMENT} textPropOverrides={NOTE_LOOK} />
          </ScrollView>
        </Box>
      </Example>
    </Examples>
  ),
};
