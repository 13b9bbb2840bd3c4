/*
 * Puts a form's content in a scroll view inside a KeyboardAvoidingView, which pads on iOS and
 * changes its height elsewhere. The optional footer is part of the scrolled content, wrapped in
 * StickyBottomNav.
 */
import type { ComponentProps, ComponentType, ReactNode } from 'react';
import { KeyboardAvoidingView, Platform } from 'react-native';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { StickyBottomNav } from '../StickyBottomNav/StickyBottomNav';

type KeyboardAvoidingScrollViewProps = {
  children: ReactNode;
  /**
   * A component, not an element. Define it outside the render: a new function each time would be a
   * new type to React, which would remount the footer and lose its state.
   */
  FooterComponent?: ComponentType;
  /**
   * Spread after the defaults, so a style given here replaces flex: 1 and isn't merged with it.
   */
  keyboardViewProps?: ComponentProps<typeof KeyboardAvoidingView>;
  scrollViewProps?: ComponentProps<typeof ScrollView>;
};

/** The body of a form: it moves out of the keyboard's way. */
export const KeyboardAvoidingScrollView = ({
  children,
  FooterComponent,
  keyboardViewProps,
  scrollViewProps,
}: KeyboardAvoidingScrollViewProps) => (
  <KeyboardAvoidingView
    behavior={Platform.OS === 'ios' ? 'padding' : 'height'}
    style={{ flex: 1 }}
    {...keyboardViewProps}
  >
    <ScrollView
      alwaysBounceVertical={false}
      keyboardShouldPersistTaps="handled"
      {...scrollViewProps}
    >
      {children}
      {FooterComponent && (
        <StickyBottomNav shouldFillBottom>
          <FooterComponent />
        </StickyBottomNav>
      )}
    </ScrollView>
  </KeyboardAvoidingView>
);
