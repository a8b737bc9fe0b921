/** Only developers see them. */
export const texts = {
  close: 'Close the chat',
  emptyTitle: 'How can we help?',
  emptyText: 'Write to your care team here. Their answer comes to this chat.',
  placeholder: 'Write a message',
  send: 'Send',
  sending: 'Sending…',
  notSent: 'Not sent. Tap to try again.',
  answering: 'Writing an answer…',
  failedTitle: 'The chat could not be opened',
  failedText: 'Check your connection, then try again.',
  tryAgain: 'Try again',
};
