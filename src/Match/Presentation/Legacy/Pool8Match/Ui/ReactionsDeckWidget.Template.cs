/*
 * Builds the reactions button and the panel that hangs below it, with a grid of emojis above a
 * column of phrases. One clip fades the panel in, moves it and decides when it takes touches.
 */
using Art.Table.Hud;
using Art.Theme;
using Client.Core.Hud;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Pool8Match.Ui;

partial class ReactionsDeckWidget
{
    private const float ButtonSize = 72;
    /// <summary>
    /// The button's height and a gap of 22, so 94 down from the top.
    /// </summary>
    private const float PanelTop = ButtonSize + 22;
    private const float ShowingSeconds = .22f;
    private const float PanelCorner = 36;
    private const int Columns = 4;
    private const float EmojiSize = 88;

    protected override Node Build()
    {
        Original(out _emojiReactionPrefab);
        Original(out _phraseReactionPrefab);
        var panel = Column(
                Grid(EmojiSize, EmojiSize, Columns).Spacing(Space.Row).As(out _emojisRoot),
                Column().Spacing(Space.Row).Stretch().As(out _phrasesRoot))
            .On(new MatchWell(PanelCorner)).Padding(Space.Cards).Spacing(Space.Cards).Stretch().Fit().At(Anchor.TopRight, 0, -PanelTop)
            .As(out _showPanelAnimationController);
        // The panel slides from -78 (16 - 94) to -94 while it fades in. It takes touches only from
        // the middle of the clip, .11 s, so a barely visible panel doesn't catch them.
        _showPanelAnimationController.Clip(ShowingSeconds)
            .Track(alpha => panel.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(top => panel.rect.anchoredPosition = new(0, top), 16 - PanelTop, -PanelTop, ease: Ease.Out)
            .Switch(isShown => panel.sceneObject.GetOrAdd<CanvasGroup>().blocksRaycasts = isShown, ShowingSeconds / 2);
        return Box(panel, HudParts.Button(MatchButton.reactions, ButtonSize).Fill().As(out _reactionsClickRegistrator)).Size(ButtonSize, ButtonSize);
    }
}
