/*
 * Adds the phrase text to the key of an offered reaction.
 */
namespace Client.Ui.Views.Goods.Reaction;

public class PhraseGoodView : ReactionGoodView
{
    public string phrase;
}
