import { isWeb } from '#/config/platform/platformChecks';
import { Box } from '../layout/Box';
import { Text } from '../text/Text';

/** The text for search engines at the foot of a web page. */
export function SEOFooter({ text }: { text?: string }) {
  if (!isWeb || !text) return null;
  return (
    <Box type="footer" paddingX="screenEdge" paddingY="base">
      <Text type="p" color="subCopy" fontSize="smallcopy" lineHeight="default">
        {text}
      </Text>
    </Box>
  );
}
