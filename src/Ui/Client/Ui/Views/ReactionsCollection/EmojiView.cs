/*
 * Adds the emoji picture to the shared state of a collected reaction.
 */
using Orvex;

namespace Client.Ui.Views.ReactionsCollection;

public class EmojiView : ReactionView
{
    public Sprite emojiImage;
}
