/*
 * Holds at most one reaction, from the moment it is set until it has been shown or skipped.
 * TrySetReaction stores it and raises onReactionAdded; the code that displays it then calls
 * SetShowingStarted and SetShowingFinished, in that order, and finishing frees the place for the
 * next one.
 */
namespace Common.Core.Pool8Match.Participant.ReactionToShow;

public interface IModel
{
    /// <summary>Needs a reaction.</summary>
    string reactionId { get; }
    bool hasReaction { get; }
    bool isShowingInProgress { get; }
}

public interface IController
{
    /// <summary>Does nothing while another reaction is held.</summary>
    void TrySetReaction(string reactionId);

    void SetShowingStarted();

    void SetShowingFinished();

    /// <summary>Drops a reaction that isn't on the screen yet.</summary>
    void SkipReaction();
}

public interface IEvents
{
    event Action<string>? onReactionAdded;
    event Action? onShowingProgressChanged;
}

/// <summary>One reaction at a time; whoever shows it reports when it begins and ends.</summary>
public sealed class ParticipantComponent : IModel, IEvents, IController
{
    private string? _reactionId;

    public event Action<string>? onReactionAdded;
    public event Action? onShowingProgressChanged;

    /// <summary>
    /// Null in spite of its type while nothing is held, so check hasReaction first.
    /// </summary>
    public string reactionId => _reactionId!;
    public bool hasReaction => _reactionId != null;
    public bool isShowingInProgress { get; private set; }

    public void TrySetReaction(string reactionId)
    {
        // The newcomer is dropped, not queued, and no event tells of it.
        if (hasReaction)
            return;
        _reactionId = reactionId;
        onReactionAdded?.Invoke(reactionId);
    }

    public void SetShowingStarted()
    {
        if (isShowingInProgress)
            throw new InvalidOperationException("reaction already mark showing");
        isShowingInProgress = true;
        onShowingProgressChanged?.Invoke();
    }

    public void SetShowingFinished()
    {
        if (!isShowingInProgress)
            throw new InvalidOperationException("reaction showing is not started");
        (_reactionId, isShowingInProgress) = (null, false);
        // The reaction is already cleared here, so a handler can set the next one at once but
        // can't read which one has ended.
        onShowingProgressChanged?.Invoke();
    }

    public void SkipReaction()
    {
        if (!hasReaction)
            throw new InvalidOperationException("Reaction is not exists");
        // One that is on the screen stays until SetShowingFinished clears it. Skipping raises no
        // event.
        if (!isShowingInProgress)
            _reactionId = null;
    }
}
