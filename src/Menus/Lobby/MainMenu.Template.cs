/*
 * Lays out the lobby's home screen and fills it with sample data. Build returns an upper row, with
 * a poster column on either side of the play and PvE cards, then the dock row along the bottom,
 * then the tutorial hints. While building, it hands the widgets through out arguments to the
 * fields that Prepare uses later.
 */
using Art.Start;
using Art.Theme;
using Client.Ui.Leagues;
using Client.Ui.Seasons;
using Client.Ui.Views;
using Client.Ui.Views.Promotions;
using Client.Ui.Widgets.SlotLootBoxes;
using Orvex;
using static Client.Ui.MainMenu.LobbyParts;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.MainMenu;

[Original("Prefabs/Menus/MainMenu")]
partial class MainMenu
{
    /// <summary>
    /// 20 more than DockButtonHeight. Build uses it twice, as the height of the dock and in the
    /// bottom inset of the upper row, so the two rows stay apart when it changes.
    /// </summary>
    private const float DockHeight = 176;
    private const float CaptionHeight = 196;

    /// <summary>The cards are the middle half of their room and this much above and below, so they grow in a tall window.</summary>
    private const float CardsReach = 161;

    public override void ShowExample()
    {
        // 1421 minutes are 23 hours and 41 minutes. What is left out takes the context's defaults:
        // no potted balls reward, the onboarding state for PvE and a finished onboarding, which
        // activates the shop's badge.
        Prepare(new()
        {
            promotionView = new StarterPackPromotionView { timeLeftProvider = new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(1421)) },
            eventsPromotionsView = new PremiumWheelPromotionView { ticketsCount = 1 },
            equipmentBadgesCount = new() { secondaryNotificationsCount = 4 },
            shopBadgesCount = new() { primaryNotificationsCount = 1 },
            seasonButtonContext = new SeasonLobbyButtonWidget.ActiveContext(SeasonExamples.heading, default, SeasonExamples.progress),
            leaguesButtonContext = new LeaguesLobbyButtonWidget.ActiveContext(default),
            eventsContext = new EventsLobbyWidget.ActivateContext(),
            slotViewContexts = [.. Enumerable.Repeat(new EmptySlotViewContext(), 4)],
        });
        base.ShowExample();
    }

    /// <summary>
    /// The cards' height is half of their room plus twice CardsReach: a room of 800 gives 400 + 322
    /// = 722, and one of 1000 gives 822.
    /// </summary>
    protected override Node Build() => LobbyScreen(
        Row(
            Posters(New(out _seasonLobbyButtonWidget), New(out _pottedBallsRewardLobbyWidget).Size(PosterWidth, PosterHeight)),
            Box(Row(PlayCard().Flex(), New(out _pveLobbyButtonWidget)).Stretch().Spacing(Space.Cards)
                .Fill(0, -CardsReach, 0, -CardsReach).Anchor(0, .25f, 1, .75f)).Flex(1, 1),
            Posters(New(out _eventsPromotionsLobbyWidget), New(out _promotionsWidget)))
        .Spacing(Space.Padding).Fill(0, 0, 0, DockHeight + Space.Cards),
        Row(
            DockPlace(DockButton("shop", "LobbyShop", New(out _shopCounterBadge)).As(out _shopClickRegistrator)),
            DockPlace(DockButton("equipment", "LobbyEquipment", New(out _equipmentCounterBadge)).As(out _equipmentClickRegistrator)),
            New(out _rewardsLobbyButtonWidget),
            Spacer(),
            New(out _slotLootBoxesWidget),
            Spacer(),
            New(out _leaguesLobbyButtonWidget),
            New(out _eventsLobbyWidget),
            New(out _socialsLobbyButtonWidget))
        .Anchor(0, 0, 1, 0).Pivot(.5f, 0).Height(DockHeight),
        Hints());

    /// <summary>
    /// One button goes to two fields, as the source of clicks and as the rectangle a tutorial hint
    /// points at. The empty box in the middle of the picture is there for its position.
    /// </summary>
    private Node PlayCard() => Column(
            Box(Box().At(Anchor.Center).As(out _matchFlyingEffectsAnchor)).On(new LobbyPicture()).Flex(1, 1),
            Row(
                Column(Text("LobbyPlayTitle", DialogTitle), Text("LobbyPlayText", Message)).Stretch().Spacing(Space.Tiny).Width(0).Flex(),
                BigButton(Start, "LobbyPlay").Width(300).As(out _playClickRegistrator).As(out _playButtonTutorialHole))
            .Padding(Space.Margin, 0).Spacing(Space.Cards).Height(CaptionHeight))
        .Stretch().On(new Paper(Corner.LargeCard), true);

    private static Node Posters(params Node[] posters) => Column(posters).Spacing(Space.Cards).Width(PosterWidth);

    /// <summary>The others stay where they are while it is hidden.</summary>
    private static Node DockPlace(Node button) => Stack(button).Size(DockButtonWidth, DockButtonHeight);
}
