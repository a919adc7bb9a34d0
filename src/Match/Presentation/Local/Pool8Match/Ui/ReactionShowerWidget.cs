using Client.Core;
using Orvex;
using static Orvex.Nodes;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

using View = Pool8.UI.ReactionShowerWidget;

/// <summary>What a player says, as a bubble below their picture.</summary>
/// <param name="isOpponent">Whose.</param>
public sealed class ReactionShowerWidget(bool isOpponent) : KelvoBehavior
{
    private View _view;
    private Procedure? _showing;
    private int _participantIndex;

    private MatchParticipant participant => Billiard8Pool.instance.participants[_participantIndex];

    protected override Node Build() => New(() => new View(isOpponent), out _view);

    protected override void OnStarted()
    {
        var match = Billiard8Pool.instance;
        _participantIndex = isOpponent ? match.opponentParticipantIndex : match.playerParticipantIndex;
        _view.Prepare();
        participant.reactionToShowEvents.onReactionAdded += OnReactionAdded;
    }

    protected override void OnDestroyed()
    {
        if (Billiard8Pool.instance != null)
            participant.reactionToShowEvents.onReactionAdded -= OnReactionAdded;
    }

    protected override void OnUpdate()
    {
        if (participant.reactionToShowModel.hasReaction && _showing is not { isRunning: true })
            participant.reactionToShowController.SetShowingFinished();
    }

    private void OnReactionAdded(string reactionId)
    {
        var otherSide = Billiard8Pool.instance.participants[Billiard8Pool.GetAnotherPlayerIndex(_participantIndex)];
        if (otherSide.reactionShowingLockerModel.isLocked)
        {
            participant.reactionToShowController.SkipReaction();
            return;
        }
        participant.reactionToShowController.SetShowingStarted();
        _showing?.Stop();
        _showing = StartProcedure(_view.ShowReaction(Describe(reactionId)));
    }

    private View.Context Describe(string reactionId)
    {
        var deck = participant.reactionDeckModel;
        var emoji = Array.Find(deck.emojiSlots, slot => slot.id == reactionId);
        var phrase = Array.Find(deck.phraseSlots, slot => slot.id == reactionId);
        return new View.Context
        {
            emojiContext = emoji == null ? null : new() { emojiIcon = emoji.sprite },
            phraseContext = phrase == null ? null : new() { localizedPhrase = phrase.localizedText },
        };
    }
}
