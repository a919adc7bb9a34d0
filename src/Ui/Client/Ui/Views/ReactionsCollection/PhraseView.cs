/*
 * Adds the phrase text to the shared state of a collection reaction.
 */
namespace Client.Ui.Views.ReactionsCollection;

public class PhraseView : ReactionView
{
    public string phrase;
}
