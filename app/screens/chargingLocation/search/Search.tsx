import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { hidden } from '#/components/Atoms/Box/unreachable';
import { Button } from '#/components/Atoms/Button/Button';
import { LoadingOverlay } from '#/components/legacy/LoadingOverlay/LoadingOverlay';
import { SearchInput } from '#/components/legacy/Molecules/SearchInput/SearchInput';
import { translate } from '#/i18n/translator';
import { getCurrentScene } from '#/navigation/navigationService';
import { AppStackRouteNames } from '#/navigation/routeNames';
import { useTheme } from '#/theme/AppThemeProvider';
import { useHardwareBackButton } from '#/utils/hooks/useHardwareBackButton';
import { SearchResults, type SearchResultsProps } from './SearchResults';
import { useSlide } from './useSlide';

type SearchProps<Item> = SearchResultsProps<Item> & {
  searchPlaceholder: string;
  /** Called once the user pauses. */
  onTextChange: (payload: { location: string }) => void;
  onSearchItemPress: (item: Item, hide: () => void) => void;
  onCancel: () => void;
  setLocationFromMap: (scene?: string) => void;
  /** The screen that has opened this one. */
  scene?: string;
  /** The screen below; what it gets opens the search. */
  children: (openSearch: () => void) => ReactNode;
};

const SEARCH_DELAY = 300;

/** Hands on what is typed when nothing more has followed for a moment. */
function useTyping(onPause: (text: string) => void) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const stop = useCallback(() => clearTimeout(timer.current), []);
  useEffect(() => stop, [stop]);
  const type = (text: string) => {
    stop();
    timer.current = setTimeout(() => onPause(text), SEARCH_DELAY);
  };
  return { type, stop };
}

/** A screen with a search that slides in over it. */
export function Search<Item>({ children, ...props }: SearchProps<Item>) {
  const { colors } = useTheme();
  const { isOpen, isStanding, slideIn, slideOut, fieldStyle, listStyle } = useSlide();
  const [searchString, setSearchString] = useState('');
  const typing = useTyping((location) => {
    setSearchString(location);
    props.onTextChange({ location });
  });

  const hideSearch = () => {
    typing.stop();
    setSearchString('');
    props.onCancel();
    slideOut();
  };
  const latestHide = useRef(hideSearch);
  latestHide.current = hideSearch;
  const handleBack = useCallback(() => {
    const isInFront = getCurrentScene() === AppStackRouteNames.LocationSearch;
    if (!isStanding || !isInFront) return false;
    latestHide.current();
    return true;
  }, [isStanding]);
  useHardwareBackButton(handleBack);

  const background = { backgroundColor: colors['appBackground.fill'] };
  return (
    <View style={styles.screen}>
      <View collapsable={false} style={styles.screen} {...(isOpen && hidden)}>
        {children(slideIn)}
      </View>
      {isOpen && (
        <SafeAreaView
          style={StyleSheet.absoluteFill}
          edges={['top']}
          pointerEvents={isStanding ? 'auto' : 'none'}
        >
          <Animated.View style={[StyleSheet.absoluteFill, background, listStyle]} />
          <Animated.View style={[styles.row, background, fieldStyle]}>
            <SearchInput
              autoFocus
              containerStyle={styles.field}
              placeholder={props.searchPlaceholder}
              onChangeText={typing.type}
              testID="input-searchWrapper"
            />
            <Button
              variant="text"
              action="primary"
              label={translate('locationSearchScreen.buttonCancel')}
              onPress={hideSearch}
              testID="button-search-cancel"
            />
          </Animated.View>
          <Animated.View style={[styles.screen, listStyle]}>
            <SearchResults
              {...props}
              searchString={searchString}
              onItemPress={(item) => props.onSearchItemPress(item, hideSearch)}
              onMapPress={() => props.setLocationFromMap(props.scene)}
            />
            <LoadingOverlay visible={props.searching} />
          </Animated.View>
        </SafeAreaView>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, zIndex: 1 },
  field: { flex: 1 },
});
