import type { ComponentType } from 'react';
import LocalisedString, { asKitCopyKey, type KitCopyKey } from '#/config/copy/LocalisedString';
import type { CopyParams } from '#/config/copy/copyLookup';
import { asCopyKey, type CopyKey } from '#/config/copy/QVLocalisedString';
import { isNative } from '#/config/platform/platformChecks';
import { type RouteName, RouteNames } from '#/config/routes/routeNames';
import { DocHeadInjector } from '#/config/theme/sportsbook/DocHeadInjector';
import { Button, type ButtonProps } from '#/design-system/sportsbook/buttons/Button';
import { Icon } from '#/design-system/sportsbook/icons/Icon';
import type { IconName } from '#/design-system/sportsbook/icons/iconSets';
import { CentredPage } from '#/design-system/shared/page/CentredPage';
import { NetworkError } from '#/design-system/shared/page/NetworkError';
import { Text } from '#/design-system/sportsbook/text/Text';
import { useStateSelector } from '#/store/useStateSelector';
import { LoginButton } from '../entry/LoginButton';
import { seemsOffline } from '../model/appStateSlice';
import type { RouteParams } from '../router/routerTypes';
import { useNavigation } from '../router/useNavigation';

type AnyCopyKey = CopyKey | KitCopyKey;
type ButtonLook = Pick<ButtonProps, 'text' | 'type' | 'alignSelf'>;

export interface ScreenEmptyStateProps {
  titleCopy?: AnyCopyKey;
  subtitleCopy?: AnyCopyKey;
  /** Without it there is no button. */
  buttonCopy?: AnyCopyKey;
  /** What the three texts have placeholders for. */
  copyParams?: CopyParams;
  /** What the button opens; `LOGIN` shows the log-in button. */
  buttonRouteName?: RouteName;
  /** The custom page that the route shows. */
  buttonRouteId?: string;
  /** Of any other route. */
  buttonRouteParams?: RouteParams;
  buttonShouldNavigateBack?: boolean;
  /** What the button does that leads nowhere. */
  buttonAction?: Pick<ButtonProps, 'onInteraction' | 'disabled' | 'testID' | 'children' | 'accessibilityLabel'>;
  hideButtonOnNative?: boolean;
  includeIcon?: boolean;
  icon?: IconName;
  /** For crawlers of the web build: "404". */
  statusCode?: string;
  CustomButtonComponent?: ComponentType<ButtonLook>;
}

/** The shared betslip and rewards texts come first; what they lack is a text of the app. */
function resolveCopy(key: AnyCopyKey, params?: CopyParams): string {
  const kitText = LocalisedString(asKitCopyKey(key), params);
  return kitText === key ? QVLocalisedString(asCopyKey(key), params) : kitText;
}

/** What a screen shows that has nothing to show. */
export function ScreenEmptyState({ includeIcon = true, icon = 'emptyStateNfl', ...body }: ScreenEmptyStateProps) {
  const isOffline = useStateSelector(seemsOffline);
  if (isOffline) return <NetworkError />;
  return (
    <CentredPage paddingY={isNative ? 'smaller' : 'larger'} picture={includeIcon && <Icon name={icon} />}>
      <EmptyStateBody {...body} />
    </CentredPage>
  );
}

function EmptyStateBody({
  titleCopy = 'emptyState.emptyState.title',
  subtitleCopy = 'emptyState.emptyState.subtitle',
  statusCode,
  copyParams,
  ...button
}: Omit<ScreenEmptyStateProps, 'icon' | 'includeIcon'>) {
  return (
    <>
      {statusCode && (
        <DocHeadInjector>
          <meta name="render:status_code" content={statusCode} />
        </DocHeadInjector>
      )}
      <Text fontSize="title" color="heading" textAlign="center" marginTop="base">
        {resolveCopy(titleCopy, copyParams)}
      </Text>
      <Text color="copy" textAlign="center" marginTop="siblingSpace" marginBottom="base">
        {resolveCopy(subtitleCopy, copyParams)}
      </Text>
      <EmptyStateButton {...button} copyParams={copyParams} />
    </>
  );
}

function EmptyStateButton({
  buttonCopy,
  copyParams,
  buttonRouteName,
  buttonRouteId,
  buttonRouteParams = { customPageId: buttonRouteId },
  buttonShouldNavigateBack,
  buttonAction,
  hideButtonOnNative,
  CustomButtonComponent,
}: ScreenEmptyStateProps) {
  const { navigate, goBackWithinSite } = useNavigation();
  const text = buttonCopy && resolveCopy(buttonCopy, copyParams);
  if (!text || (isNative && hideButtonOnNative)) return null;

  const look: ButtonLook = { text, type: 'secondary', alignSelf: 'center' };
  if (CustomButtonComponent) return <CustomButtonComponent {...look} />;
  if (buttonAction) return <Button {...look} {...buttonAction} />;
  if (buttonRouteName === RouteNames.LOGIN) return <LoginButton text={text} alignSelf="center" />;
  if (buttonShouldNavigateBack) return <Button {...look} onInteraction={goBackWithinSite} />;
  if (!buttonRouteName) return null;
  return <Button {...look} onInteraction={() => navigate(buttonRouteName, buttonRouteParams)} />;
}
