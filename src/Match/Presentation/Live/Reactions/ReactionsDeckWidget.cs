using System.Collections;
using Common.Core.Hud;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8.UI;

/// <summary>All that the player can say, behind a button.</summary>
public sealed class ReactionsDeckWidget : KelvoBehavior
{
    private UiInputClickRegistrator _reactionsClickRegistrator;
    private UiInputClickRegistrator _blockZoneClickRegistrator;
    private PingPongAnimationController _showPanelAnimationController;
    private RectTransform _emojisRoot;
    private RectTransform _phrasesRoot;
    private EmojiReactionWidget _emojiReactionPrefab;
    private PhraseReactionWidget _phraseReactionPrefab;

    public EmojiReactionWidget[] emojiReactionWidgets { get; private set; } = [];
    public PhraseReactionWidget[] phraseReactionWidgets { get; private set; } = [];
    public IUiInputClickRegistrator reactionsClickRegistrator => _reactionsClickRegistrator;

    /// <summary>A tap beside the open panel.</summary>
    public IUiInputClickRegistrator blockZoneClickRegistrator => _blockZoneClickRegistrator;

    public void Prepare(Context context)
    {
        emojiReactionWidgets = _emojisRoot.ResizeGrid(_emojiReactionPrefab, context.emojiReactionWidgetContexts.Length,
            (widget, i) => widget.Prepare(context.emojiReactionWidgetContexts[i]));
        phraseReactionWidgets = _phrasesRoot.ResizeGrid(_phraseReactionPrefab, context.phraseReactionWidgetContexts.Length,
            (widget, i) => widget.Prepare(context.phraseReactionWidgetContexts[i]));
        _showPanelAnimationController.SetNormalizedTimeWithStop(0);
    }

    public bool IsOpened() => _showPanelAnimationController.normalizedTime > 0;

    public IEnumerator TogglePanelVisibility() => IsOpened() ? HidePanel() : ShowPanel();

    public IEnumerator ShowPanel() => Play(0, true);

    public IEnumerator HidePanel() => Play(1, false);

    protected override Node Build()
    {
        Original(out _emojiReactionPrefab);
        Original(out _phraseReactionPrefab);
        return HudParts.ReactionsDeck(
            out _reactionsClickRegistrator, out _blockZoneClickRegistrator, out _emojisRoot, out _phrasesRoot, out _showPanelAnimationController);
    }

    private IEnumerator Play(float from, bool forward)
    {
        _showPanelAnimationController.SetNormalizedTimeWithStop(from);
        _showPanelAnimationController.Play(forward);
        while (_showPanelAnimationController.isPlaying)
            yield return null;
    }

    public class Context
    {
        public EmojiReactionWidget.Context[] emojiReactionWidgetContexts = [];
        public PhraseReactionWidget.Context[] phraseReactionWidgetContexts = [];
    }
}
