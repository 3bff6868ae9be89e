import { QVScreenBase, QVScreenBaseBody } from '../../frame/QVScreenBase';
import { TransferScreenBody, type TransferScreenProps } from './TransferScreenBody';

export function TransferScreen(props: TransferScreenProps) {
  return (
    <QVScreenBase hideGeoComply>
      <QVScreenBaseBody>
        <TransferScreenBody {...props} />
      </QVScreenBaseBody>
    </QVScreenBase>
  );
}
