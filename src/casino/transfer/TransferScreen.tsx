import { QVScreenBase, QVScreenBaseBody } from '#/navigation/frame/QVScreenBase';
import { TransferScreenBody, type TransferScreenProps } from './TransferScreenBody';

/** For pages to come that lead to another product; today a dialog does, with the same body. */
export function TransferScreen(props: TransferScreenProps) {
  return (
    <QVScreenBase hideGeoComply>
      <QVScreenBaseBody>
        <TransferScreenBody {...props} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
