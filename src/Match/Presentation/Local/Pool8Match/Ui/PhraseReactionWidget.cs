namespace Common.Core.Pool8Match.Ui;

public sealed class PhraseReactionWidget : Pool8.UI.PhraseReactionWidget;
