import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { TransferScreenBody, type TransferScreenProps } from './TransferScreenBody';

/** The way to another product as a screen. The app shows a dialog with the same body. */
export function TransferScreen(props: TransferScreenProps) {
  return (
    <QVScreenBase hideGeoComply>
      <QVScreenBaseBody>
        <TransferScreenBody {...props} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
