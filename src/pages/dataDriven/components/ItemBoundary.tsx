import { Component, type ReactNode } from 'react';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';

interface ItemBoundaryProps {
  item: DataDrivenUiItem;
  children: ReactNode;
}

interface ItemBoundaryState {
  item?: DataDrivenUiItem;
  hasFailed: boolean;
}

/** An item that can't be drawn costs the page its own place only, until the service sends it anew. */
export class ItemBoundary extends Component<ItemBoundaryProps, ItemBoundaryState> {
  override state: ItemBoundaryState = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  static getDerivedStateFromProps = ({ item }: ItemBoundaryProps, state: ItemBoundaryState) =>
    item === state.item ? null : { item, hasFailed: false };

  override componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
