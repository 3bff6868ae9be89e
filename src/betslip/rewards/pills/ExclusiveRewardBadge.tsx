/*
 * Draws a badge picture at a fixed height and takes its width from the loaded file, so until
 * onLoad reports the real size it holds a square place.
 */
import { useState } from 'react';
import LocalisedString from '#/config/copy/LocalisedString';
import { isAndroidDevice } from '#/config/platform/platformChecks';
import { Image } from '#/design-system/talvora/layout/Image';

const HEIGHT = 12;

/** Marks a reward that only some customers get. The picture keeps its proportions. */
export function ExclusiveRewardBadge({ src }: { src: string }) {
  const [aspectRatio, setAspectRatio] = useState(1);
  return (
    <Image
      src={src}
      alt={LocalisedString('betslipRewards.accessibility.rewardDrawerExclusiveRewardLogo')}
      resizeMode="contain"
      style={{ height: HEIGHT, aspectRatio, marginRight: 4, top: isAndroidDevice ? 2 : 0 }}
      onLoad={({ nativeEvent: { source } }) => {
        // A height of 0 or a missing source keeps the old ratio and avoids a division by zero; a
        // picture of 48 by 24 gives 2, so it is drawn 24 wide and 12 high.
        if (source?.height) setAspectRatio(source.width / source.height);
      }}
    />
  );
}
