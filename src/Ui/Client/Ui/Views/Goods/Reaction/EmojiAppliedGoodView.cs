/*
 * Adds the emoji picture to the shared data of a granted reaction.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Reaction;

public class EmojiAppliedGoodView : ReactionAppliedGoodView
{
    public Sprite emojiImage;
}
