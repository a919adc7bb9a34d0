/*
 * Builds the node tree of the wheel menu and can fill it with sample data. Build sets the wheel
 * with its effects next to a column that holds the texts, the spin button and the season cards.
 * The out arguments store the elements in fields that Prepare, RefreshPanel and the spin work on,
 * so a node taken out of the tree leaves its field unset. Both wheel types and both season cards
 * are built at once, and the menu then switches them on and off.
 */
using Art.Theme;
using Client.Ui.AppliedGoods;
using Client.Ui.Goods;
using Client.Ui.Views.Goods;
using Client.Ui.Views.SpinWheel;
using Client.Ui.Views.SpinWheelSeasonBonus;
using Orvex;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SpinWheel;

[Original("Prefabs/Menus/SpinWheelMenu")]
partial class SpinWheelMenu
{
    private const float PanelWidth = 600;

    public override void ShowExample()
    {
        // Eight sectors of 45 degrees close the circle, as the placing of the sectors needs. The
        // colours run from 2 to 5 and repeat after four sectors, so neighbours differ, the last
        // and the first too. With two tickets the button offers a spin.
        var wheel = new WheelView
        {
            ticketsCount = 2, maxSpeed = 1.5f, decelerationDuration = 3, forwardPointerDeviationOffset = .01f, backwardPointerDeviationOffset = .01f,
            rewardViews = [.. Enumerable.Range(0, 8).Select(static i => new SectorView
            {
                indexReward = i, centralAngleDegrees = 45, colorBackground = Palette.Ball(i % 4 + 2).ToColor(),
                goodView = new SoftCurrencyGoodView { delta = 250 * (i + 1) }, goodSprite = Art.Icons.Icons.Sprite($"coins {i % 6 + 1}"),
            })],
        };
        // This state brings up the offer card with its text and the activate button;
        // GetMotivationState would show the other button and no text.
        Prepare(new(wheel, new() { iapPriceTextProvider = GoodExamples.gemPacks[0].iapPriceTextProvider },
            new() { state = new BuyPassMotivationState { dailyBonusSpins = 3 } }));
        base.ShowExample();
    }

    protected override Node Build()
    {
        // One button with three contents, of which RefreshPanel shows one at a time. The same node
        // gives the click registrator and the face, whose kind and isOff follow the ticket count.
        var spin = BigButton(Start, "",
                Text("WheelSpin", TextStyle.Button(100)).As(out _spinText),
                Text("WheelWait", TextStyle.Button(100)).As(out _waitText),
                Row(Text("WheelBuy", ButtonNumber), New(out _priceWidget)).Spacing(Space.Row).As(out _buyContent))
            .As(out _spinButtonClickRegistrator).As(out _spinFace);
        // The halo behind the wheel is 1300 wide against the wheel's 820, so it is kept out of
        // raycasts and can't take presses around the wheel. The two About blocks share one place
        // in the panel, as SetWheel leaves only the one for the current type active.
        var screen = LobbyScreen(
            Row(
                Stack(
                    Box().On(new Halo(Palette.honey.Fade(.3f))).At(Anchor.Center).Size(1300, 1300).With<Surface>(light => light.raycastTarget = false),
                    New(out _rotationRootWidget),
                    Stack(
                            Box().On(new Halo(Palette.lamplight.Fade(.8f))).At(Anchor.Center).Size(1200, 900),
                            Price(Icon("crown", 130), Text("WheelJackpot", Triumph)).On(new Ribbon(Palette.honey, Corner.Card))
                                .Padding(Space.Margin, 0).Spacing(Space.Cards).Height(190))
                        .At(Anchor.Center).With<Popping>().As(out _jackpot),
                    RevealEffects.Sparks(1, out _prizeEffect),
                    RevealEffects.Sparks(2.2f, out _flashEffect)),
                Column(
                    Column(
                        About("WheelBasicTitle", "WheelBasicText", "token wheel free", "WheelSpinsLeft", out _basicCountText).As(out _basicContent),
                        About("WheelPremiumTitle", "WheelPremiumText", "token wheel paid", "PremiumWheelTokenGoodTitle", out _premiumCountText).As(out _premiumContent),
                        spin,
                        RoundButton(Other, "info").At(Anchor.TopRight, 28, 28).As(out _infoButtonClickRegistrator))
                        .Stretch().On(new Paper(), true).Padding(Space.Margin).Spacing(Space.Cards),
                    SeasonBonus(Pattern("WheelBonusActive", Body, out _activeDescription), Row(New(out _seasonFinishTimer))).As(out _activeBonusContent),
                    SeasonBonus(
                        Pattern("WheelBonusOffer", Body, out _motivationDescription),
                        SmallButton(Pay, "WheelBonusActivate").As(out _activateSeasonBonusClickRegistrator),
                        SmallButton(Receive, "WheelBonusGet").As(out _getSeasonBonusClickRegistrator)).As(out _motivationContent))
                    .Stretch().Spacing(Space.Cards).Width(PanelWidth))
                .Spacing(120).Fill(),
            New(static () => new MetaTutorialHintWidgetWithDelay("WheelHint", -370), out _hint),
            Confetti(out _confetti));
        // Must follow the tree, since building it is what assigns both _hint and
        // _rotationRootWidget.
        _hint.SetSource(_rotationRootWidget.rect);
        return screen.Tinted(Palette.challenge.Darker(8));
    }

    /// <summary>
    /// The count is left empty here and handed out, so that RefreshPanel can write the number of
    /// tickets into it.
    /// </summary>
    private static Node About(string titleKey, string textKey, string icon, string countKey, out Text count) => Column(
        Text(titleKey, DialogTitle),
        Text(textKey, Message),
        Row(Icon(icon, 72), Text(countKey, Strong), Spacer(), Text("", Number).As(out count)).Style(Well).Padding(Space.Cards, 0).Spacing(Space.Row).Height(96))
        .Stretch().Spacing(Space.Row);

    /// <summary>
    /// The common frame of both season cards: the content goes below the shared title, in the order
    /// given.
    /// </summary>
    private static Node SeasonBonus(params Node[] content) => Row(
        Icon("season card", 110),
        Column([Text("WheelBonusTitle", PosterHeading), .. content]).Align(Anchor.Left).Spacing(Space.Small).Width(0).Flex())
        .On(new Poster(Palette.season)).Padding(Space.Cards).Spacing(Space.Cards);
}
