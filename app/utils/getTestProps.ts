/** The same name for tests and for screen readers. */
export const getTestProps = (label: string) => ({ accessibilityLabel: label, testID: label });
