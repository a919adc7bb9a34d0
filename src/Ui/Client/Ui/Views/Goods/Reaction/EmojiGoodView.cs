/*
 * Adds the emoji picture to the key of an offered reaction.
 */
using Orvex;

namespace Client.Ui.Views.Goods.Reaction;

public class EmojiGoodView : ReactionGoodView
{
    public Sprite emojiImage;
}
