import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import type { SnackbarConfig } from './Snackbar';
import { SnackbarProvider } from './SnackbarProvider';

/** Closes a screen once what it is about is gone, and says so. */
export function useLeaveGone(isGone: boolean, message: SnackbarConfig) {
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isGone || !isFocused || !navigation.isFocused()) return;
    navigation.goBack();
    SnackbarProvider.show(message);
  }, [isGone, isFocused, navigation, message]);
}
