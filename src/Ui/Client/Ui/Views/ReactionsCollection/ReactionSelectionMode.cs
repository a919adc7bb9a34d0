/*
 * Selects which kind of reaction is chosen; Emoji is the default value.
 */
namespace Client.Ui.Views.ReactionsCollection;

public enum ReactionSelectionMode
{
    Emoji,
    Phrase,
}
