import { createContext, useContext } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { ScrollPage } from './ScrollPage';

const InVerticalListContext = createContext(false);

function ListScroller(props: ScrollViewProps) {
  const isNested = useContext(InVerticalListContext);
  if (props.horizontal) return <ScrollPage {...props} />;
  if (isNested) {
    // As with FlatList's own scroller, the outer list scrolls for the inner one.
    const { onContentSizeChange: _, ...viewProps } = props;
    return <View {...viewProps} />;
  }
  return (
    <InVerticalListContext value>
      <ScrollPage {...props} />
    </InVerticalListContext>
  );
}

/** For a `FlatList`'s `renderScrollComponent`: the end of the list clears the bottom bars. */
export const renderScrollPage = (props: ScrollViewProps) => <ListScroller {...props} />;
