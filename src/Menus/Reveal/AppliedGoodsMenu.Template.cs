/*
 * Builds the node tree of the reveal stage, fills the fields that the rest of the class works
 * with, and makes its three animation clips. The stage fills the screen and itself takes the tap
 * for going on; the button that skips all stands beside it in the tree, with a registrator of its
 * own. Build leaves the widgets as created, so Prepare has to run before a reveal to hide them.
 * ShowExample goes the same way and then shows a sample summary.
 */
using Art.Theme;
using Client.Ui.Goods;
using Common.CancellationToken;
using Orvex;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.AppliedGoods;

[Original("Prefabs/Menus/AppliedGoodsMenu")]
partial class AppliedGoodsMenu
{
    /// <summary>How far above the middle of the screen a card stands; the open box is below it.</summary>
    internal const float StageHeight = 96;

    internal static readonly SKColor room = Palette.season.Darker(12);

    private const float SummaryCardScale = .92f;
    /// <summary>
    /// The cards are already laid out at .92, so the row may grow by 1.3 / .92, about 1.41, before
    /// a card reaches 1.3 of its full size.
    /// </summary>
    private const float LargestSummaryScale = 1.3f / SummaryCardScale;

    public override void ShowExample()
    {
        Prepare();
        base.ShowExample();
        ShowTapToCloseHint();
        ShowBackgroundPanel(new CancellationToken());
        ShowSummary(AppliedGoodExamples.summary, new CancellationToken());
    }

    internal static Node Hint(string key) => Text(key, Heading).At(Anchor.Bottom, 0, Space.Padding).With<Popping>();

    protected override Node Build()
    {
        var panel = New(out _appliedGoodPanelWidget);
        panel.rect.anchoredPosition = new(0, StageHeight);
        var gift = Icon("gift", 300).At(Anchor.Center, 0, StageHeight).Scale(0);
        var extraCue = New(static () => new ExtraCueForAdAppliedGoodWidget(SummaryCardScale), out _extraCueForAdAppliedGoodWidget);
        // Has to come before the stage, which reads the lights of these three widgets from the
        // fields filled here and places them ahead of the loot box, apart from the cards.
        var cards = Group(New(out _cardAppliedGoodWidget), New(out _counterAppliedGoodWidget), New(out _cueAppliedGoodWidget));
        var stage = Box(
            panel,
            gift,
            Box(_cardAppliedGoodWidget.light, _counterAppliedGoodWidget.light, _cueAppliedGoodWidget.light).At(Anchor.Center, 0, StageHeight),
            New(out _lootBoxAppliedGoodWidget),
            cards,
            New(out _accountProgressLevelUpAppliedGoodWidget),
            Box(
                RevealEffects.Light(2.3f, out var rays),
                Text("RevealSummary", Triumph).At(Anchor.Center, 0, 392).With<Popping>(),
                Row(
                        New(static () => new SummaryWidget(SummaryCardScale), out _summaryWidget),
                        Row(extraCue).Padding(Space.Cards, 0, Space.Padding, Space.Cards).As(out _extraRewardContainerGo))
                    .Fill(0, 0, 0, Space.Wide).As(out _summaryRow),
                Confetti(out _summaryConfetti)).Fill().As(out _summaryGo),
            Hint("ClickToContinue").As(out _tapToGoNextHintGo),
            Hint("RevealClose").As(out _tapToCloseHintGo),
            Hint("RevealOpenBox").As(out _tapToOpenLootBoxHintGo),
            Row(Icon("cards common", 60), Text("", RowNumber).As(out _remainingRewardsCounter), Text("RevealRemaining", Strong))
                .On(new Hollow(32)).Padding(Space.Small, 0, Space.Cards, 0).Spacing(Space.Small)
                .At(Anchor.BottomLeft, Space.Margin, Space.Padding).Height(64).As(out _remainingRewardsGo));
        rays.color = RevealEffects.LightOf(Palette.cream).WithAlpha(.3f);
        // The clips below are made on the controller assigned here, so this has to come first.
        stage.Fill().With<TouchArea>().As(out _goNextClickRegistrator).Style(Closes).As(out _animationController);
        // Scale is 0 at both ends, so the gift can't be seen before or after the clip. The swing
        // widens as it goes: the turn is -4.5 at value .5 and back at 0 when value reaches 1, so
        // the gift ends upright.
        _giftAnimation = _animationController.Clip(1, "Gift")
            .Track(value => gift.Scale(value), (0, 0), (.22f, 1.08f), (.32f, 1), (.72f, .92f), (.88f, 1.15f), (1, 0))
            .Track(value => gift.Turn(value * 9 * MathF.Sin(value * MathF.PI * 7)), 0, 1, .3f, .88f, Ease.Linear);
        _summaryAnimation = _animationController.Clip(.25f, "Summary").Track(value => panel.Height(value), 620, 900);
        _extraRewardAnimation = _animationController.Clip(.35f, "ExtraReward").Track(value => extraCue.Scale(value), 0, 1, ease: Ease.OutBack);
        return Screen(stage, Button(OnDark, "RevealSkipAll").At(Anchor.BottomRight, -Space.Margin, Space.Padding).As(out _skipAllClickRegistrator)).Tinted(room);
    }
}
