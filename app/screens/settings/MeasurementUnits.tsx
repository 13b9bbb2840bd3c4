import { useDispatch, useSelector } from 'react-redux';
import { Box } from '#/components/Atoms/Box/Box';
import { Text } from '#/components/Atoms/Text/Text';
import { CardList } from '#/components/Molecules/CardList/CardList';
import { ListItem } from '#/components/Molecules/ListItem/ListItem';
import { NavBar } from '#/components/Molecules/NavBar/NavBar';
import { RadioButton } from '#/components/Molecules/RadioButton/RadioButton';
import { ScreenFrame } from '#/components/Molecules/ScreenFrame/ScreenFrame';
import { ScrollView } from '#/components/Molecules/ScreenFrame/scrollers';
import { translate } from '#/i18n/translator';
import { useAppStackNavigation } from '#/navigation/hooks';
import { measurementSystemSelector, setMeasurementSystem } from '#/redux/device/slice';

const SYSTEMS = ['metric', 'imperial'] as const;

/** The choice between metric and imperial units, kept on this phone. */
export function MeasurementUnits() {
  const dispatch = useDispatch();
  const navigation = useAppStackNavigation();
  const current = useSelector(measurementSystemSelector);
  return (
    <ScreenFrame>
      <NavBar hasBackButton title={translate('measurementUnitsScreen.title')} />
      <ScrollView contentContainerStyle={{ paddingHorizontal: 16 }}>
        <CardList accessibilityRole="radiogroup">
          {SYSTEMS.map((system) => {
            const choose = () => {
              if (system === current) return;
              dispatch(setMeasurementSystem({ system }));
              navigation.goBack();
            };
            const title = translate(`measurementUnitsScreen.${system}`);
            const isCurrent = system === current;
            return (
              <ListItem
                key={system}
                title={title}
                repeatsControl
                onPress={choose}
                trailingComponent={
                  <RadioButton
                    accessibilityLabel={title}
                    selected={isCurrent}
                    inactive={isCurrent}
                    onPress={choose}
                    testID={`radio-${system}`}
                  />
                }
              />
            );
          })}
        </CardList>
        <Box px="8">
          <Text variant="footnote.body">{translate('measurementUnitsScreen.note')}</Text>
        </Box>
      </ScrollView>
    </ScreenFrame>
  );
}
