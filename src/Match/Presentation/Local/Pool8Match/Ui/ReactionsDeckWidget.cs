using Client.Core;
using Common.DataTypes;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.AnimationController;
using MatchParticipant = Common.Core.Pool8Match.Participant.Participant;

namespace Common.Core.Pool8Match.Ui;

using Billiard = Client.Core.Billiard;

/// <summary>The local player's reactions, behind a button.</summary>
public sealed partial class ReactionsDeckWidget : KelvoBehavior
{
    private UiInputClickRegistrator _reactionsClickRegistrator;
    private UiInputClickRegistrator _blockZoneClickRegistrator;
    private PingPongAnimationController _showPanelAnimationController;
    private EmojiReactionWidget _emojiReactionPrefab;
    private PhraseReactionWidget _phraseReactionPrefab;
    private RectTransform _emojisRoot;
    private RectTransform _phrasesRoot;
    private EmojiReactionWidget[] _emojiReactionWidgets = [];
    private PhraseReactionWidget[] _phraseReactionWidgets = [];
    private PanelAnimationDirection _lastPanelAnimationDirection;
    private int? _localParticipantIndex;
    private bool _canShow;

    private enum PanelAnimationDirection
    {
        Hiding = 0,
        Showing = 1,
    }

    private static Billiard8Pool match => Billiard8Pool.instance;

    private MatchParticipant localParticipant => match.participants[_localParticipantIndex!.Value];

    protected override void OnStarted()
    {
        _reactionsClickRegistrator.SetOnClick(ChangePanelActivity);
        _blockZoneClickRegistrator.SetOnClick(HidePanel);
        _localParticipantIndex = Enumerable.Range(0, match.participants.Count).Except(match.aiPlayers).Cast<int?>().FirstOrDefault();
        _canShow = _localParticipantIndex != null;
        _showPanelAnimationController.SetNormalizedTimeWithStop(0);
        match.onChangePlayer += OnChangePlayer;
        foreach (var participant in match.participants)
            participant.reactionToShowEvents.onShowingProgressChanged += RefreshCanShow;
    }

    protected override void OnDestroyed()
    {
        if (match == null)
            return;
        match.onChangePlayer -= OnChangePlayer;
        foreach (var participant in match.participants)
            participant.reactionToShowEvents.onShowingProgressChanged -= RefreshCanShow;
    }

    protected override void OnUpdate()
    {
        for (var i = 0; i < _emojiReactionWidgets.Length; i++)
            if (Take(_emojiReactionWidgets[i].clickRegistrator))
                Send(localParticipant.reactionDeckModel.emojiSlots[i]);
        for (var i = 0; i < _phraseReactionWidgets.Length; i++)
            if (Take(_phraseReactionWidgets[i].clickRegistrator))
                Send(localParticipant.reactionDeckModel.phraseSlots[i]);
    }

    /// <summary>A click that comes too early is lost, so that nothing is said later on.</summary>
    private bool Take(IUiInputClickRegistrator click)
    {
        var isClicked = click.isClicked && _canShow;
        click.ResetClicked();
        return isClicked;
    }

    private void Send(Context.Participant.BaseReaction reaction)
    {
        localParticipant.reactionToShowController.TrySetReaction(reaction.id);
        HidePanel();
    }

    private void ChangePanelActivity()
    {
        if (!Billiard.instance.inputLockerModel.inputLocked)
        {
            if (_lastPanelAnimationDirection == PanelAnimationDirection.Showing)
                HidePanel();
            else
                ShowPanel();
        }
        _reactionsClickRegistrator.ResetClicked();
    }

    private void ShowPanel()
    {
        Fill();
        if (_showPanelAnimationController.normalizedTime >= 1 || _lastPanelAnimationDirection != PanelAnimationDirection.Hiding)
            return;
        _showPanelAnimationController.Play(true);
        _lastPanelAnimationDirection = PanelAnimationDirection.Showing;
    }

    private void HidePanel()
    {
        if (_showPanelAnimationController.normalizedTime <= 0 || _lastPanelAnimationDirection != PanelAnimationDirection.Showing)
            return;
        _showPanelAnimationController.Play(false);
        _lastPanelAnimationDirection = PanelAnimationDirection.Hiding;
    }

    private void Fill()
    {
        if (_localParticipantIndex == null)
            return;
        var deck = localParticipant.reactionDeckModel;
        _emojiReactionWidgets = _emojisRoot.ResizeGrid(_emojiReactionPrefab, deck.emojiSlots.Length,
            (widget, i) => widget.Prepare(new() { sprite = deck.emojiSlots[i].sprite }));
        _phraseReactionWidgets = _phrasesRoot.ResizeGrid(_phraseReactionPrefab, deck.phraseSlots.Length,
            (widget, i) => widget.Prepare(new() { localizedText = deck.phraseSlots[i].localizedText }));
    }

    private void OnChangePlayer(FallReason fallReason)
    {
        if (!match.isLocalPlayerTurn)
            return;
        _localParticipantIndex = match.currentPlayerIndex;
        Fill();
        RefreshCanShow();
    }

    private void RefreshCanShow() => _canShow = _localParticipantIndex != null && !localParticipant.reactionToShowModel.hasReaction;
}
