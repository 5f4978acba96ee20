/**
 * Holds the English texts for writing a story and for the page that shows one. Keys with roleStory
 * label the fields, their placeholders and the requests to fill them in; keys with roleStoryDetail
 * belong to the finished story, its review and its deletion. Some fields have a key in both
 * groups, and a change to one leaves the other as it was: plotTask reads "Plot Goal" in the first
 * and "Plot Task" in the second.
 */
const texts = {
  'roleStory.storyPlot': 'Story Plot',
  'roleStory.storyTitle': 'Story Title',
  'roleStory.storyTitlePlaceholder': 'Enter a story title',
  'roleStory.storyContent': 'Story Content',
  'roleStory.storyContentPlaceholder': 'Write your story',
  'roleStory.storyWelcome': 'Opening',
  'roleStory.storyWelcomePlaceholder': 'Write the opening line',
  'roleStory.storyVisibility': 'Story Visibility',
  'roleStory.plotTask': 'Plot Goal',
  'roleStory.taskGoal': 'Goal',
  'roleStory.taskGoalPlaceholder': "What's the goal?",
  'roleStory.completionCondition': 'Completion Condition',
  'roleStory.completionConditionPlaceholder': 'How is it completed?',
  'roleStory.create': 'Create',
  'roleStory.public': 'Public: visible in Discover',
  'roleStory.private': 'Private: only you can see it',
  'roleStory.storyTitleRequired': 'Enter a story title.',
  'roleStory.storyContentRequired': 'Please add story content.',
  'roleStory.storyWelcomeRequired': 'Please add an opening.',
  'roleStoryDetail.chatCount': 'Chat | Chats',
  'roleStoryDetail.completionCount': 'Completion | Completions',
  'roleStoryDetail.authorPrefix': 'Author:',
  'roleStoryDetail.audit': 'Review',
  'roleStoryDetail.chat': 'Chat',
  'roleStoryDetail.storyContent': 'Story Content',
  'roleStoryDetail.plotTask': 'Plot Task',
  'roleStoryDetail.storyDescription': 'Story Description',
  'roleStoryDetail.welcome': 'Welcome',
  'roleStoryDetail.taskGoal': 'Task Goal',
  'roleStoryDetail.completionCondition': 'Completion Condition',
  'roleStoryDetail.deleteStory': 'Delete Story',
  'roleStoryDetail.tip': 'Tip',
  'roleStoryDetail.auditResultPrompt': 'Please choose a review result.',
  'roleStoryDetail.deleteStoryConfirm': 'Delete Story',
  'roleStoryDetail.deleteStoryMessage': "Deleted stories can't be recovered. Delete this one?",
} as const

/**
 * The two counts, such as "Chat | Chats", hold a form for one and a form for more but no {n}, so
 * the number is not part of the text.
 */
export default texts

declare module '@/i18n/keys' {
  interface TextAreas {
    roleStory: typeof texts
  }
}
