/*
 * Defines the inputs that prepare a match, activate an attempt and show reactions, with their
 * controllers. The prepare and activation controllers have empty bodies, so calling them changes
 * no state by itself. Reactions do act: the player's controller turns a key into a context and
 * hands it on, and the opponent's controller puts a lock check in front of that same path.
 */
using Common.Core.Components.ReactionToShow;
using Orvex;

namespace Common.Core.Input;

public interface IPrepareMatchInputController
{
    void Prepare(byte[] physicsStateBytes, ScreenOverrideContext screenOverrideContext);

    /// <summary>The screen that a replay has to reproduce, in pixels.</summary>
    public class ScreenOverrideContext
    {
        public int screenWidth;
        public int screenHeight;
        public Rect safeArea;
        public string runtimePlatform = "";
    }
}

/// <summary>Does nothing itself: it is there to be recorded.</summary>
public sealed class PrepareMatchInputController : IPrepareMatchInputController
{
    public void Prepare(byte[] physicsStateBytes, IPrepareMatchInputController.ScreenOverrideContext screenOverrideContext) { }
}

public interface IAttemptActivationInputController
{
    void ActivateNewAttempt(int attemptId, string hash128);
}

/// <summary>Does nothing itself: it is there to be recorded.</summary>
public sealed class AttemptActivationInputController : IAttemptActivationInputController
{
    public void ActivateNewAttempt(int attemptId, string hash128) { }
}

public interface IReactionsController
{
    void ShowReaction(string reactionKey);
}

public sealed class PlayerReactionsController(
    Components.ReactionToShow.IController reactionToShowController, Components.Reactions.IModel reactionsModel) : IReactionsController
{
    /// <summary>
    /// Exactly one of the two contexts is filled in: a key that isn't an emoji is looked up as a
    /// phrase, with no third case here.
    /// </summary>
    public void ShowReaction(string reactionKey) => reactionToShowController.AddReactionToShow(
        reactionsModel.IsEmoji(reactionKey)
            ? new ReactionToShowContext { emojiContext = reactionsModel.GetEmojiContext(reactionKey) }
            : new ReactionToShowContext { phraseContext = reactionsModel.GetPhraseContext(reactionKey) });
}

public sealed class OpponentReactionsController(
    Components.ReactionToShow.IController reactionToShowController,
    Components.Reactions.IModel reactionsModel,
    Components.ReactionsLocker.IModel reactionsLockerModel) : IReactionsController
{
    /// <summary>
    /// Shares the lookup of the player's controller, so both sides turn a key into the same kind of
    /// context.
    /// </summary>
    private readonly PlayerReactionsController _reactions = new(reactionToShowController, reactionsModel);

    public void ShowReaction(string reactionKey)
    {
        // The lock is read at each call, and a reaction that comes while locked is dropped, not
        // kept for later.
        if (!reactionsLockerModel.reactionsLocked)
            _reactions.ShowReaction(reactionKey);
    }
}
