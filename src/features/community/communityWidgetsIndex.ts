/** The community's widgets. Its screens import them directly, never through this file. */
export { CommentView } from './forum/post/CommentView';
export { Content } from './forum/post/Content';
export { PostView } from './forum/post/PostView';
export { Banner } from './home/Banner';
export { SectionMenu } from './home/SectionMenu';
