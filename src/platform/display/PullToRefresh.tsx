import { RefreshControl, type ViewProps } from 'react-native';

export interface PullToRefreshProps extends ViewProps {
  onRefresh: () => void;
  color: string;
}

/** Given to a scroll view as its `refreshControl`. Its wheel is only seen during the pull. */
export function PullToRefresh({ color, ...props }: PullToRefreshProps) {
  return <RefreshControl {...props} refreshing={false} colors={[color]} tintColor={color} />;
}
