import { useRoute } from '@react-navigation/native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { Box } from '#/components/Atoms/Box/Box';
import { Button } from '#/components/Atoms/Button/Button';
import { Text } from '#/components/Atoms/Text/Text';
import { useAppStackNavigation } from '#/navigation/hooks';

/** Stands where a screen is still to be built. */
export function Placeholder() {
  const { name } = useRoute();
  const navigation = useAppStackNavigation();
  return (
    <Box as={SafeAreaView} flex={1} p="24" gap="24" background="appBackground.fill">
      <Box flex={1} alignItems="center" justifyContent="center" gap="8">
        <Text variant="title.sm">{name}</Text>
        <Text variant="subHeading.regular">This screen is still to be built.</Text>
      </Box>
      {navigation.canGoBack() && (
        <Button variant="outline" action="primary" label="Back" onPress={navigation.goBack} />
      )}
    </Box>
  );
}
