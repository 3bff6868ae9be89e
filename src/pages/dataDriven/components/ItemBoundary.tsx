import { Component, type ReactNode } from 'react';
import { errorReporting } from '#/shell/vendors/errorReporting';
import type { DataDrivenUiItem } from '../screenState/screenStateTypes';

interface ItemBoundaryProps {
  item: DataDrivenUiItem;
  children: ReactNode;
}

/** An item that can't be drawn costs the page its own place only, until the service sends it anew. */
export class ItemBoundary extends Component<ItemBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown) {
    errorReporting.captureException(error);
  }

  override componentDidUpdate({ item }: ItemBoundaryProps) {
    if (this.state.hasFailed && item !== this.props.item) this.setState({ hasFailed: false });
  }

  override render() {
    return this.state.hasFailed ? null : this.props.children;
  }
}
