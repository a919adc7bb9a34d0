/*
 * Adds the phrase text to the shared data of a granted reaction.
 */
namespace Client.Ui.Views.Goods.Reaction;

public class PhraseAppliedGoodView : ReactionAppliedGoodView
{
    public string phrase;
}
