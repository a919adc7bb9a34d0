/*
 * Shows the leagues as a row of cards that scrolls sideways and opens at the player's own, and
 * holds the lobby button that leads to the leagues. LeaguesInfoMenu makes one card per league from
 * an original created in Build, lets each card fill itself, and scrolls only after the layout has
 * settled. The lobby button is independent of the cards: its context alone decides between a
 * padlock, an arrow and a plain button.
 */
using System.Numerics;
using Art.Theme;
using Client.Ui.MainMenu;
using Client.Ui.ToolTips;
using Client.Ui.ToolTips.Content;
using Client.Ui.Views.Leagues;
using Common.DataTypes;
using Common.Ui.Buttons;
using Orvex;
using Quarn;
using QuarnMobile.Orvex.Utilities.Transform;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Leagues;

/// <summary>All leagues side by side, around the player's own.</summary>
[Original("Prefabs/Menus/LeaguesInfoMenu")]
public sealed class LeaguesInfoMenu : BaseMenu, IMenu<LeaguesInfoMenu.Context>
{
    private UiInputClickRegistrator _closeClickRegistrator;
    private ScrollView _scrollRect;
    private LeagueInfoWidget _leagueInfoWidgetPrefab;

    public IClickRegistrator closeClickRegistrator => _closeClickRegistrator;
    /// <summary>
    /// In the order of the leagues, so the index of a card is that of its league. Empty until the
    /// first Prepare.
    /// </summary>
    public IReadOnlyList<LeagueInfoWidget> leagueInfoWidgets { get; private set; } = [];

    /// <summary>
    /// Needs at least one league and a current index within the array, since the card at that index
    /// is looked up for scrolling.
    /// </summary>
    public void Prepare(Context context)
    {
        leagueInfoWidgets = _scrollRect.content!.ResizeGrid(_leagueInfoWidgetPrefab, context.leagueCardInfoViews.Length,
            (card, index) => card.Prepare(context.leagueCardInfoViews[index], index == context.currentLeagueIndex));
        // The current card is larger than the rest, so the places of the cards are known only
        // after a rebuild. Centring before it would measure the old layout.
        engine.layout.Rebuild(_scrollRect.content!);
        _scrollRect.horizontalNormalizedPosition = _scrollRect.GetChildCenteredOnViewportNormalizedValue(leagueInfoWidgets[context.currentLeagueIndex].rect);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        // Index 1 marks the second league as the player's, so the example shows a large card next
        // to smaller ones.
        Prepare(new([.. LeagueExamples.leagues.Select(league => new LeagueCardInfoView { leagueInfoView = league, topReward = LeagueExamples.reward })], 1));
    }

    protected override Node Build()
    {
        // Prepare copies this original, so it has to exist before the first filling.
        Original(out _leagueInfoWidgetPrefab);
        // The strip reaches past the screen's margins on both sides, so cards slide out at the
        // very edge. The padding of the row gives the same margin back to the first and the last
        // card.
        return Screen("LeagueAllLeagues", out _closeClickRegistrator,
            Scroll(RectAxis.Horizontal, Row().Padding(Space.Margin, 0).Spacing(Space.Cards), out _scrollRect).Fill(-Space.Margin, 0, -Space.Margin));
    }

    /// <summary>
    /// The index counts within leagueCardInfoViews itself.
    /// </summary>
    public sealed record Context(LeagueCardInfoView[] leagueCardInfoViews, int currentLeagueIndex);
}

/// <summary>
/// One league's card, with its first prize and its perks. The player's own is larger and has a rim
/// and a ribbon. A click on the perks is left to the owner, who gets the click and the tooltip
/// through the properties.
/// </summary>
public sealed class LeagueInfoWidget : KelvoBehavior
{
    private static readonly Vector2 _defaultSize = new(420, 680);
    private static readonly Vector2 _selectedSize = new(460, 760);

    private VertexGradient _backgroundGradient;
    private SceneObject _selectedGlow;
    private LeagueBadgeWidget _badge;
    private LeagueNameWidget _leagueName;
    private LeagueRewardsWidget _topRewardsWidget;
    private LeaguePerksWidget _leaguePerksWidget;
    private UiInputClickRegistrator _perksClickRegistrator;
    private ToolTipSetup<PerksToolTipContent> _perksToolTipSetup;

    public LeaguePerksWidget leaguePerksWidget => _leaguePerksWidget;
    public IClickRegistrator perksClickRegistrator => _perksClickRegistrator;
    public ToolTipSetup<PerksToolTipContent> perksToolTipSetup => _perksToolTipSetup;

    public void Prepare(LeagueCardInfoView view, bool isCurrentLeague)
    {
        var (league, size) = (view.leagueInfoView, isCurrentLeague ? _selectedSize : _defaultSize);
        // Wraps the existing object to size it anew. Both sizes are set explicitly, so a card that
        // is no longer the current one shrinks from 460 by 760 back to 420 by 680.
        new Node(sceneObject).Size(size.X, size.Y);
        _backgroundGradient.SetGradient(league.leagueInfoBackgroundGradient, horizontal: false);
        // The ribbon that marks the player's league is a child of the glow, so one switch covers
        // both.
        _selectedGlow.SetActive(isCurrentLeague);
        _badge.Fill(league);
        _leagueName.Fill(league);
        _topRewardsWidget.Fill(view.topReward);
        // For a league without perks the widget hides itself, while the frame around it stays.
        _leaguePerksWidget.Fill(league.perks);
    }

    /// <summary>
    /// The background and the rim come first and fill the card, so that the rest is drawn over
    /// them. The last two blocks flex to share the height that is left.
    /// </summary>
    protected override Node Build() => Column(
            Box().Fill().On(new Ribbon(SKColors.White, Corner.LargeCard)).As(out _backgroundGradient),
            Box(Ribbon(Palette.coral, "LeagueYours")).Fill().On(new Rim(Palette.brass, Corner.LargeCard)).As(out _selectedGlow),
            Stack(Box().On(new Halo(Palette.cream.Fade(.4f))).At(Anchor.Center).Size(360, 360), New(out _badge).Size(210, 210)),
            New(static () => new LeagueNameWidget(CardTitle), out _leagueName),
            Column(Text("LeagueFirstPlace", Small), New(static () => new LeagueRewardsWidget(SmallNumber), out _topRewardsWidget))
                .On(new Hollow()).Padding(Space.Row).Spacing(Space.Small).Flex(),
            Clickable(New(static () => new LeaguePerksWidget(isUpright: true), out _leaguePerksWidget)).On(new Hollow()).Padding(Space.Cards, Space.Row).Flex()
                .As(out _perksClickRegistrator).WithToolTip(Direction.Up, out _perksToolTipSetup))
        // one picture, as the list scrolls to one's own league while the menu opens
        .Padding(Space.Cards).Spacing(Space.Cards).With<CanvasGroup>(group => group.isLayer = true);
}

/// <summary>The way to the league, with an arrow while a rise or a fall waits.</summary>
public sealed class LeaguesLobbyButtonWidget : KelvoBehavior
{
    private UiInputClickRegistrator _clickRegistrator;
    /// <summary>
    /// The padlock, shown for an InactiveContext only.
    /// </summary>
    private SceneObject _inactiveRoot;
    private SceneObject _upPromotionIcon;
    private SceneObject _downPromotionIcon;
    private UntitledToolTipSetup _unavailableToolTipSetup;
    private UntitledToolTipSetup _creationNotCompletedToolTipSetup;

    public IClickRegistrator clickRegistrator => _clickRegistrator;

    /// <summary>Its text takes the club points that are missing.</summary>
    public UntitledToolTipSetup unavailableToolTipSetup => _unavailableToolTipSetup;

    public UntitledToolTipSetup creationNotCompletedToolTipSetup => _creationNotCompletedToolTipSetup;

    /// <summary>
    /// Sets all three marks at each call, so nothing is left from the former state. A rise gives
    /// the up arrow, a fall the down arrow, and an active league without either shows a plain
    /// button. The tooltips are not touched here; the caller picks the one that fits.
    /// </summary>
    public void Prepare(IContext context)
    {
        _inactiveRoot.SetActive(context is InactiveContext);
        _upPromotionIcon.SetActive(context is ActiveContext { promotionState: PromotionState.Up });
        _downPromotionIcon.SetActive(context is ActiveContext { promotionState: PromotionState.Down });
    }

    /// <summary>
    /// The padlock and both arrows are always built and merely switched by Prepare. Two tooltips
    /// hang on the same button, each with its own text and setup.
    /// </summary>
    protected override Node Build() => LobbyParts.DockButton("shield", "LeagueTitle",
            LobbyParts.Padlock().As(out _inactiveRoot), Mark(Palette.fern, "up").As(out _upPromotionIcon), Mark(Palette.cherry, "down").As(out _downPromotionIcon))
        .As(out _clickRegistrator)
        .WithToolTip(Direction.Up, "LeagueLockedToolTip", out _unavailableToolTipSetup)
        .WithToolTip(Direction.Up, "LeagueAwaitingToolTip", out _creationNotCompletedToolTipSetup);

    /// <summary>
    /// Both arrows sit in the same corner, as a context holds only one promotion state.
    /// </summary>
    private static Node Mark(SKColor color, string sign) => Row(Sign(sign, 24)).On(new Badge(color)).At(Anchor.TopRight, Space.Small, 0).Size(38, 38);

    /// <summary>
    /// Marks what Prepare accepts; the type of the context is itself the state of the button.
    /// </summary>
    public interface IContext;

    public sealed record ActiveContext(PromotionState promotionState) : IContext;

    public sealed record InactiveContext : IContext;
}
