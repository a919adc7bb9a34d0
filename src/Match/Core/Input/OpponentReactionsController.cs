/*
 * Shows the opponent's reactions through an inner player controller, but only while reactions
 * aren't locked. The lock is read at each call, and a reaction refused then isn't queued.
 */
using Common.Core.Components.ReactionToShow;

namespace Common.Core.Input;

public sealed class OpponentReactionsController(
    IController reactionToShowController,
    Components.Reactions.IModel reactionsModel,
    Components.ReactionsLocker.IModel reactionsLockerModel) : IReactionsController
{
    private readonly PlayerReactionsController _reactions = new(reactionToShowController, reactionsModel);

    public void ShowReaction(string reactionKey)
    {
        if (!reactionsLockerModel.reactionsLocked)
            _reactions.ShowReaction(reactionKey);
    }
}
