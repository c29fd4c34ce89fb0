/*
 * Exports a gallery group: a name and a list of pairs, a title and the element drawn under it. The
 * elements show chat widgets fed with fixed data, so they need no chat connection of their own
 * here. Handlers that have nothing to do get the shared `nothing`, while the input bar sits in a
 * small stateful wrapper so that typing and sending work.
 */
import { useState } from 'react';
import { Connecting } from '@/features/community/chat/Connecting';
import { InputBar } from '@/features/community/chat/composer/InputBar';
import { QuickBar } from '@/features/community/chat/composer/QuickBar';
import { EmojiPicker } from '@/features/community/chat/emoji/EmojiPicker';
import { MessageList } from '@/features/community/chat/messages/MessageList';
import { MessageRow } from '@/features/community/chat/messages/MessageRow';
import { type Group, Sample } from '../Sample';
import { avatars, longName, nothing, paragraph, picture } from '../samples';

const createdAt = '2024-03-14T12:15:00Z';
const friend = { _id: '1', name: longName, avatar: avatars[0].avatarUrl };
/**
 * The first sample decides `isOwn` with `message.user === me`, which compares references. A
 * message must therefore reuse this very object; a copy with the same `_id` would be drawn as
 * someone else's.
 */
const me = { _id: '2', name: '阿强', avatar: '' };
const messages = [
  { _id: 'long', user: friend, createdAt, text: paragraph },
  { _id: 'link', user: me, createdAt, text: '今晚的赛程 https://example.com/nba' },
  {
    _id: 'image',
    user: friend,
    createdAt,
    image: picture(200, 120),
    imageDescription: '阿强的阵容',
  },
];

/**
 * Widths grow with the index, so the eleven blue pictures run from 60 to 70 wide at a fixed height
 * of 60.
 */
const emojisOf = (count: number, color: string) =>
  Array.from({ length: count }, (_, index) => ({ image: picture(60 + index, 60, color) }));
const emojis = { blue: emojisOf(11, '#2A6EFF'), green: emojisOf(3, '#00BA6B') };

function Composer({ draft }: { draft: string }) {
  // `draft` is read on the first render alone; a later change of the prop would not reach the
  // input. Sending empties the text and does not bring the draft back.
  const [text, setText] = useState(draft);
  return <InputBar text={text} onTextChanged={setText} onSend={() => setText('')} />;
}

export const chat: Group = {
  name: 'chat',
  samples: [
    [
      "MessageRow: a long text, the user's own with a link, a picture",
      <Sample key="" ground="light">
        {messages.map(message => (
          <MessageRow
            key={message._id}
            message={message}
            isOwn={message.user === me}
            jump={nothing}
          />
        ))}
      </Sample>,
    ],
    [
      'MessageList without messages, Connecting',
      <Sample key="" ground="light" height={240}>
        <MessageList rows={[]} jump={nothing} />
        <Connecting />
      </Sample>,
    ],
    [
      'InputBar: empty and long, QuickBar',
      <Sample key="" ground="light">
        <Composer draft="" />
        <Composer draft={paragraph} />
        <QuickBar expanded={false} onEmojiPress={nothing} onExpandPress={nothing} />
      </Sample>,
    ],
    [
      'EmojiPicker with PageDots',
      <Sample key="" ground="light">
        <EmojiPicker emojis={emojis} />
      </Sample>,
    ],
  ],
};
