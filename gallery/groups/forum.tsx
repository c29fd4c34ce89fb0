/*
 * Exports the gallery group for forum posts, comments, the banner and the dialog for a new post.
 * One author, one picture and one body of content are defined first and reused, so a change to
 * them shows in several samples. Empty objects are passed beside the full ones to show the widgets
 * with no data.
 */
import { Banner, CommentView, PostView } from '@/features/community/communityWidgetsIndex';
import { ForumPostItem } from '@/features/community/forum/list/ForumPostItem';
import { ModalCreatePost } from '@/features/community/forum/ModalCreatePost';
import { type Group, Sample } from '../Sample';
import { avatars, longName, nothing, paragraph, picture } from '../samples';

/**
 * The spread comes last, so a field of `avatars[0]` would replace an `id` or `nick` of the same
 * name.
 */
const author = { id: 1, nick: longName, ...avatars[0] };
/**
 * The stated width and height repeat those passed to `picture`; change them together. `content`
 * nests a copy as the high-resolution variant, marked as having several frames.
 */
const still = { url: picture(200, 120), width: 200, height: 120 };
const content = [
  { text: paragraph },
  { imageRef: { ...still, highResolution: { ...still, isMultiFrame: true } } },
];
const post = {
  title: longName,
  snippet: paragraph,
  statuses: [1],
  createdByUser: author,
  editedTime: '2024-03-14T12:15:00Z',
  thumbnailUrls: [picture(90, 90)],
  commentCount: 12345,
};
/**
 * The colour doubles as the item's key, so the colours must differ. The pictures measure 300 by
 * 150, the size the banner is given below.
 */
const banners = ['#2A6EFF', '#00BA6B', '#FF8E00'].map(color => ({
  key: color,
  imageUrl: picture(300, 150, color),
  textLabel: longName,
}));

export const forum: Group = {
  name: 'forum',
  samples: [
    [
      'ForumPostItem: pinned, as a digest, and bare',
      <Sample key="">
        <ForumPostItem post={post} jump={nothing} />
        <ForumPostItem post={post} jump={nothing} isDigestPost />
        <ForumPostItem post={{}} jump={nothing} />
      </Sample>,
    ],
    [
      'PostView and CommentView',
      <Sample key="" ground="light">
        <PostView
          post={{ content }}
          extra={{ ...post, author, tags: [{ id: 11, name: 'NBA' }], commentNum: 2 }}
        />
        <CommentView
          comment={{ content, createdByUser: author, parentCommentUser: author }}
          onImagePress={nothing}
          onCommentReplyPress={nothing}
        />
        <CommentView comment={{}} />
      </Sample>,
    ],
    ['Banner', <Banner key="" autoplay items={banners} bannerWidth={300} bannerHeight={150} />],
    [
      'ModalCreatePost',
      <Sample key="" height={420}>
        <ModalCreatePost onClosePress={nothing} />
      </Sample>,
    ],
  ],
};
