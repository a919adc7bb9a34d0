using Art.Table.Hud;
using Art.Theme;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.AnimationController;
using Ui.Templates;
using static Orvex.Nodes;

namespace Common.Core.Hud;

partial class HudParts
{
    private const float ReactionsButtonSize = 72;
    private const float PanelTop = ReactionsButtonSize + 22;
    private const float PanelSeconds = .22f;
    private const float PanelCorner = 36;
    private const int EmojiColumns = 4;
    private const float EmojiSize = 88;
    private const float BubbleSeconds = 2.6f;
    private const float BubbleArrivingSeconds = .26f;
    private const float BubbleLeavingSeconds = .22f;

    // over every window, wherever the button stands
    private const float BlockZoneReach = 5000;

    /// <summary>The button behind which all that a player can say is kept.</summary>
    /// <param name="click">Of the button.</param>
    /// <param name="beside">A tap beside the open panel.</param>
    /// <param name="emojis">Where the pictures go.</param>
    /// <param name="phrases">Where the sentences go.</param>
    /// <param name="panelAnimation">Opens the panel.</param>
    public static Node ReactionsDeck(
        out UiInputClickRegistrator click, out UiInputClickRegistrator beside,
        out RectTransform emojis, out RectTransform phrases, out PingPongAnimationController panelAnimation)
    {
        var blockZone = Box().Fill(-BlockZoneReach).Name("Beside the panel").With<TouchArea>().Style(Parts.Closes).As(out beside);
        var panel = Column(
                Grid(EmojiSize, EmojiSize, EmojiColumns).Spacing(Space.Row).As(out emojis),
                Column().Spacing(Space.Row).Stretch().As(out phrases))
            .On(new MatchWell(PanelCorner)).Padding(Space.Cards).Spacing(Space.Cards).Stretch().Fit().At(Anchor.TopRight, 0, -PanelTop)
            .As(out panelAnimation);
        var button = Button(MatchButton.reactions, ReactionsButtonSize).Fill().As(out click).As(out BackKeyButton closer);
        panelAnimation.Clip(PanelSeconds)
            .Track(alpha => panel.alpha = alpha, 0, 1, ease: Ease.Out)
            .Track(top => panel.rect.anchoredPosition = new(0, top), 16 - PanelTop, -PanelTop, ease: Ease.Out)
            .Switch(blockZone.sceneObject.SetActive, float.Epsilon)
            .Switch(isShown => closer.enabled = isShown, PanelSeconds / 2)
            .Switch(isShown => panel.sceneObject.GetOrAdd<CanvasGroup>().blocksRaycasts = isShown, PanelSeconds / 2);
        return Box(blockZone, panel, button).Size(ReactionsButtonSize, ReactionsButtonSize);
    }

    public static Node EmojiButton(out Image picture) => Parts.Clickable(Box(Box().Size(68, 68).As(out picture)).On(new MatchBody()))
        .Size(EmojiSize, EmojiSize);

    public static Node PhraseButton(out Text text) => Parts.Clickable(Row(Parts.Text("", Parts.Strong).As(out text)).On(new MatchBody(22)))
        .Height(64);

    /// <summary>What a player says, below their picture.</summary>
    /// <param name="isMirrored">The picture is at the right.</param>
    /// <param name="emoji">The one kind of content.</param>
    /// <param name="phrase">The other one.</param>
    /// <param name="animation">Lets the bubble come, stay for a while and go.</param>
    public static Node Bubble(bool isMirrored, out Image emoji, out Text phrase, out SimpleAnimationController animation)
    {
        var bubble = Stack(
                Row(Box().Size(92, 92).As(out emoji)).Padding(Space.Row),
                Row(Parts.Text("", Parts.Strong with { size = 28 }).As(out phrase)).Padding(Space.Cards, Space.Row))
            .On(new ToolTip(isMirrored ? 1 : 0, true), true).Fit().With<CanvasGroup>(group => group.blocksRaycasts = false)
            .As(out animation);
        animation.Clip(BubbleSeconds)
            .Track(alpha => bubble.alpha = alpha, (0, 0), (BubbleArrivingSeconds, 1), (BubbleSeconds - BubbleLeavingSeconds, 1), (BubbleSeconds, 0))
            .Track(scale => bubble.Scale(scale), .9f, 1, 0, BubbleArrivingSeconds, Ease.Out);
        return bubble;
    }
}
