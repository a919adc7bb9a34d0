namespace Common.Core.Pool8Match.Participant.ReactionToShow;

public interface IController
{
    /// <summary>Does nothing while another reaction is held.</summary>
    void TrySetReaction(string reactionId);

    void SetShowingStarted();

    void SetShowingFinished();

    /// <summary>Drops a reaction that isn't on the screen yet.</summary>
    void SkipReaction();
}
