/*
 * Shows one participant's reactions as a bubble that fades in, stays and fades out. OnStarted
 * picks the participant and listens for added reactions; OnReactionAdded then either skips the
 * reaction or fills the bubble, reports the start and plays the clip. OnUpdate watches for the
 * clip to stop and reports the end, so both reports go through the participant's
 * reactionToShowController.
 */
using Art.Theme;
using Client.Core;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

/// <summary>What a player says, as a bubble below their picture.</summary>
/// <param name="isOpponent">Whose.</param>
public sealed class ReactionShowerWidget(bool isOpponent) : KelvoBehavior
{
    private const float Seconds = 2.6f;
    private const float ArrivingSeconds = .26f;
    private const float LeavingSeconds = .22f;
    private const float EmojiSize = 92;

    private SimpleAnimationController _showAnimationController;
    private SceneObject _emojiReactionContent;
    private Image _emojiReactionImage;
    private SceneObject _phraseReactionContent;
    private Text _phraseReactionText;
    private int _participantIndex;

    /// <summary>
    /// Looked up anew at each use, so it needs a live Billiard8Pool and the index that OnStarted
    /// sets.
    /// </summary>
    private MatchParticipant participant => Billiard8Pool.instance.participants[_participantIndex];

    protected override Node Build()
    {
        // Both contents share one place and take turns. Raycasts are off so that the bubble
        // doesn't catch touches.
        var bubble = Stack(
                Row(Box().Size(EmojiSize, EmojiSize).As(out _emojiReactionImage)).Padding(Space.Row).As(out _emojiReactionContent),
                Row(Parts.Text("", Parts.Strong with { size = 28 }).As(out _phraseReactionText)).Padding(Space.Cards, Space.Row).As(out _phraseReactionContent))
            .On(new ToolTip(isOpponent ? 1 : 0, true), true).Fit().With<CanvasGroup>(group => group.blocksRaycasts = false);
        bubble.As(out _showAnimationController);
        // Opaque from .26 s to 2.38 s (2.6 - .22), gone at 2.6 s; the growth from .9 to full size
        // ends with the fade-in.
        _showAnimationController.Clip(Seconds)
            .Track(alpha => bubble.alpha = alpha, (0, 0), (ArrivingSeconds, 1), (Seconds - LeavingSeconds, 1), (Seconds, 0))
            .Track(scale => bubble.Scale(scale), .9f, 1, 0, ArrivingSeconds, Ease.Out);
        return bubble;
    }

    protected override void OnStarted()
    {
        var match = Billiard8Pool.instance;
        _participantIndex = isOpponent ? match.opponentParticipantIndex : match.playerParticipantIndex;
        HideContents();
        // Time 0 has opacity 0, so the bubble starts out invisible.
        _showAnimationController.SetNormalizedTimeWithStop(0);
        participant.reactionToShowEvents.onReactionAdded += OnReactionAdded;
    }

    protected override void OnDestroyed()
    {
        // The participant is reached through the pool, which may be gone before this widget.
        if (Billiard8Pool.instance != null)
            participant.reactionToShowEvents.onReactionAdded -= OnReactionAdded;
    }

    protected override void OnUpdate()
    {
        if (participant.reactionToShowModel.hasReaction && !_showAnimationController.isPlaying)
            participant.reactionToShowController.SetShowingFinished();
    }

    private void OnReactionAdded(string reactionId)
    {
        var otherSide = Billiard8Pool.instance.participants[Billiard8Pool.GetAnotherPlayerIndex(_participantIndex)];
        // The lock is read from the other side, not from the one who speaks. Leaving here keeps a
        // bubble that is already showing as it is.
        if (otherSide.reactionShowingLockerModel.isLocked)
        {
            participant.reactionToShowController.SkipReaction();
            return;
        }
        HideContents();
        var deck = participant.reactionDeckModel;
        // Emojis are searched first, so an id in both decks shows the emoji.
        if (Array.Find(deck.emojiSlots, slot => slot.id == reactionId) is { } emoji)
        {
            _emojiReactionImage.sprite = emoji.sprite;
            _emojiReactionContent.SetActive(true);
        }
        else if (Array.Find(deck.phraseSlots, slot => slot.id == reactionId) is { } phrase)
        {
            _phraseReactionText.text = phrase.localizedText;
            _phraseReactionContent.SetActive(true);
        }
        participant.reactionToShowController.SetShowingStarted();
        // Rewinds first, so a reaction that arrives during another gets its full time.
        _showAnimationController.SetNormalizedTimeWithStop(0);
        _showAnimationController.Play(1f);
    }

    private void HideContents()
    {
        _emojiReactionContent.SetActive(false);
        _phraseReactionContent.SetActive(false);
    }
}
