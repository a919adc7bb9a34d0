namespace Common.Core.Pool8Match.Ui;

public sealed class EmojiReactionWidget : Pool8.UI.EmojiReactionWidget;
