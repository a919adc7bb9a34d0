using Client.Core;
using Common.Core.Pool8.UI;
using QuarnMobile.Processes;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Shows what a participant says, one thing after another.</summary>
internal sealed class ReactionsApplier(ReactionShowerWidget reactionShowerWidget, Participant participant, IProcessor processor)
{
    private readonly ReactionShowerWidget _widget = reactionShowerWidget;
    private readonly Components.ReactionToShow.Component _reactions = participant.reactionToShow;
    private readonly ProcessSlot _bubble = new(processor);

    public void Tick()
    {
        if (_bubble.isActive || !_reactions.HasReactionsToShow())
            return;
        var reaction = _reactions.GetFirstReactionToShow();
        _reactions.RemoveFirstReactionToShow();
        _bubble.Start(_widget.ShowReaction(new()
        {
            emojiContext = reaction.emojiContext is { } emoji ? new() { emojiIcon = emoji.emojiIcon } : null,
            phraseContext = reaction.phraseContext is { } phrase ? new() { localizedPhrase = phrase.phraseLocalized } : null,
        }));
    }

    public void Deinitialize()
    {
        _bubble.Interrupt();
        _reactions.Clear();
    }
}
