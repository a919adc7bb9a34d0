/*
 * Turns a reaction key into a context and passes it on to be shown. The model decides whether the
 * key is an emoji; any other key is looked up as a phrase.
 */
using Common.Core.Components.ReactionToShow;

namespace Common.Core.Input;

public sealed class PlayerReactionsController(
    IController reactionToShowController, Components.Reactions.IModel reactionsModel) : IReactionsController
{
    public void ShowReaction(string reactionKey) => reactionToShowController.AddReactionToShow(
        reactionsModel.IsEmoji(reactionKey)
            ? new ReactionToShowContext { emojiContext = reactionsModel.GetEmojiContext(reactionKey) }
            : new ReactionToShowContext { phraseContext = reactionsModel.GetPhraseContext(reactionKey) });
}
