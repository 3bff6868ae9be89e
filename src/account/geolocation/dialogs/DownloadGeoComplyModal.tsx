import { isNative } from '#/config/platform/platformChecks';
import { Text } from '#/design-system/sportsbook/text/Text';

/** Over the buttons of the dialog that offers the location plugin. In the app these say everything. */
export function DownloadGeoComplyModal() {
  if (isNative) return null;
  return (
    <>
      <Text type="h1" accessibilityRole="header" fontSize="heading" fontVariation="bold">
        {QVLocalisedString('geoComply.pluginNotDetected.title')}
      </Text>
      <Text marginBottom="siblingSpace">{QVLocalisedString('geoComply.pluginNotDetected.body')}</Text>
    </>
  );
}
