/*
 * Tells the player how a league week has turned out, or that it is too late to join one. Three of
 * the menus share a base class: their Build passes its own details to Verdict, which lays out the
 * common screen and sets the fields, and their Prepare calls Show to fill them. Show also
 * remembers whether the player rises, which OnEnabled reads to start the confetti. The menu for
 * late joiners stands apart as a simple dialog with a timer.
 */
using Art.Theme;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Leagues;
using Common.DataTypes;
using Common.Localization;
using Common.Ui.Buttons;
using Orvex;
using QuarnMobile.Ui.MenuSystem;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Leagues;

/// <summary>What has become of the player's league: a shield in its own room, the player's last row, and one way on.</summary>
public abstract class LeagueVerdictMenu : BaseMenu
{
    private Surface _room;
    private Text _titleText;
    private SceneObject _rays;
    private LeagueBadgeWidget _badge;
    private SceneObject _promotionArrow;
    private SceneObject _demotionArrow;
    private LeagueNameWidget _leagueName;
    private ParticleSystem _confetti;
    private UiInputClickRegistrator _continueClickRegistrator;
    /// <summary>
    /// Written by Show and read by OnEnabled, so Show has to run before the menu is enabled for the
    /// confetti to start.
    /// </summary>
    private bool _isRise;

    public IClickRegistrator continueClickRegistrator => _continueClickRegistrator;

    /// <param name="isArrowShown">Where nothing else says that the player has moved.</param>
    protected void Show(LeagueInfoView league, string title, PromotionState motion, bool isArrowShown = true)
    {
        // The room takes the colour at the end of the league's gradient, darkened, so that each
        // league has a background of its own.
        _room.Change(new Room(((SKColor)league.leagueInfoBackgroundGradient.Evaluate(1)).Darker(11)), isPaper: false);
        _titleText.text = title;
        (motion == PromotionState.Down ? Display : Triumph with { size = 88 }).ApplyTo(_titleText);
        _badge.Fill(league);
        _leagueName.Fill(league);
        _isRise = motion == PromotionState.Up;
        // The rays stay for a player who keeps the league; only a fall takes them away.
        _rays.SetActive(motion != PromotionState.Down);
        // At most one arrow is shown, and none when the league stays the same. This reads _isRise,
        // which therefore has to be set above.
        _promotionArrow.SetActive(isArrowShown && _isRise);
        _demotionArrow.SetActive(isArrowShown && motion == PromotionState.Down);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        // Played on enabling, not in Show, since a menu may be filled while it is not yet active.
        if (_isRise)
            _confetti.Play();
    }

    /// <summary>
    /// The details of each menu go between the league's name and the button. The fields that Show
    /// writes to are set here, so a menu that inherits from this class has to build its screen
    /// through this method.
    /// </summary>
    protected Node Verdict(params Node[] details) => Screen(
        Column([
                Rays(.5f).At(Anchor.Top, 0, -276).Pivot(.5f, .5f).As(out _rays),
                Text("", Display).As(out _titleText),
                Stack(New(out _badge).Size(290, 290),
                    Arrow(Palette.fern, "up").As(out _promotionArrow), Arrow(Palette.cherry, "down").As(out _demotionArrow)),
                New(static () => new LeagueNameWidget(DialogTitle), out _leagueName),
                .. details,
                Row(BigButton(Start, "ResultContinue").Width(400).Style(LeadsBack).As(out _continueClickRegistrator)).Padding(0, Space.Row, 0, 0)])
            .Spacing(Space.Cards).At(Anchor.Center),
        Confetti(out _confetti)).As(out _room);

    /// <summary>The player's row, in whichever of the zones it is.</summary>
    protected static Node PlayerRow(params Node[] zones) => Column([LeagueMemberWidget.Columns(), .. zones]).Spacing(Space.Small);

    /// <summary>
    /// A round badge at the lower right of the shield. Both arrows take the same spot, which works
    /// because Show turns on no more than one.
    /// </summary>
    private static Node Arrow(SKColor color, string sign) => Row(Sign(sign, 48)).On(new Badge(color)).At(Anchor.BottomRight, Space.Small, 0).Size(80, 80);
}

/// <summary>The league in which the player goes on after a week.</summary>
[Original("Prefabs/Menus/LeagueMotionMenu")]
public sealed class LeagueMotionMenu : LeagueVerdictMenu, IMenu<LeagueMotionMenu.Context>
{
    private LeaguePerksWidget _leaguePerksWidget;
    private LeagueMembersZoneWidget _defaultZoneWidget;

    public void Prepare(Context context)
    {
        // Every state but a rise or a fall reads as having stayed.
        var titleKey = context.promotionState switch { PromotionState.Up => "LeaguePromoted", PromotionState.Down => "LeagueDemoted", _ => "LeagueStayed" };
        Show(context.leagueInfoView, Texts.Get(titleKey), context.promotionState);
        // These are the perks of the league in which the player goes on; without any, the widget
        // hides itself.
        _leaguePerksWidget.Fill(context.leagueInfoView.perks);
        // The zone holds the player's row alone, without the neighbours.
        _defaultZoneWidget.Prepare([context.playerMemberView]);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        // A rise, so that the example has the arrow, the rays and the triumphant title at once.
        Prepare(new(LeagueExamples.leagues[1], PromotionState.Up, LeagueExamples.Member(2, isPlayer: true)));
    }

    protected override Node Build() => Verdict(New(out _leaguePerksWidget), PlayerRow(New(out _defaultZoneWidget)));

    public sealed record Context(LeagueInfoView leagueInfoView, PromotionState promotionState, LeagueMemberView playerMemberView);
}

/// <summary>The league that has ended, with the player's row in its zone.</summary>
[Original("Prefabs/Menus/LeagueResultsMenu")]
public sealed class LeagueResultsMenu : LeagueVerdictMenu, IMenu<LeagueResultsMenu.Context>
{
    private LeagueMembersZoneWidget _upZoneWidget;
    private LeagueMembersZoneWidget _defaultZoneWidget;
    private LeagueMembersZoneWidget _downZoneWidget;

    public void Prepare(Context context)
    {
        // The arrow is left out because the zone around the row already tells which way the player
        // goes.
        Show(context.leagueInfoView, Texts.Get("LeagueResultsTitle", context.leagueInfoView.leagueName), context.promotionState, isArrowShown: false);
        // All three zones are filled at each call, two of them with nothing, so that no row is
        // left from an earlier result. After a fall the first two get an empty list and the last
        // gets the player's row.
        _upZoneWidget.Prepare(RowsFor(PromotionState.Up), context.upLeagueName);
        _defaultZoneWidget.Prepare(RowsFor(PromotionState.None));
        _downZoneWidget.Prepare(RowsFor(PromotionState.Down), context.downLeagueName);

        // Gives the player's row to the zone that matches the result and an empty list to the
        // others.
        BaseLeagueMemberView[] RowsFor(PromotionState zone) => context.promotionState == zone ? [context.playerMemberView] : [];
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(LeagueExamples.leagues[1], LeagueExamples.Member(17, isPlayer: true), PromotionState.Down, "Gold", "Bronze"));
    }

    /// <summary>
    /// From top to bottom in the order of the places: rise, stay, fall. The outer two are told
    /// their direction when they are made.
    /// </summary>
    protected override Node Build() => Verdict(PlayerRow(
        New(static () => new LeagueMembersZoneWidget(PromotionState.Up), out _upZoneWidget),
        New(out _defaultZoneWidget),
        New(static () => new LeagueMembersZoneWidget(PromotionState.Down), out _downZoneWidget)));

    /// <summary>
    /// The league here is the one that has ended, not the one that follows; the two names tell
    /// where a rise or a fall leads.
    /// </summary>
    public sealed record Context(
        LeagueInfoView leagueInfoView, LeagueMemberView playerMemberView, PromotionState promotionState, string? upLeagueName, string? downLeagueName);
}

/// <summary>The player has reached the mark, and moves up in the middle of the week.</summary>
[Original("Prefabs/Menus/LeagueForcePromotionMenu")]
public sealed class LeagueForcePromotionMenu : LeagueVerdictMenu, IMenu<LeagueForcePromotionMenu.Context>
{
    private LeaguePerksWidget _leaguePerksWidget;
    private LeagueMembersZoneWidget _zoneWidget;
    private LeagueRewardsWidget _instantRewardsWidget;
    private SceneObject _leagueTimer;
    private TimerWidget _timerWidget;

    public void Prepare(Context context)
    {
        // The motion is fixed, as this menu is shown for a rise only.
        Show(context.leagueInfoView, Texts.Get("LeagueForcePromoted"), PromotionState.Up);
        _leaguePerksWidget.Fill(context.leagueInfoView.perks);
        _zoneWidget.Prepare([context.playerMemberView]);
        // The rewards widget takes a LeagueRewardView, so the bare goods are wrapped in one.
        _instantRewardsWidget.Fill(new() { goods = context.instantRewardsWidget });
        // With no time left the whole line is hidden, words and timer together. This is decided
        // once, here; the line is not hidden later when the timer runs out.
        _leagueTimer.SetActive(context.leagueFinishTimeProvider.value != TimeSpan.Zero);
        _timerWidget.Launch(context.leagueFinishTimeProvider);
    }

    public override void ShowExample()
    {
        base.ShowExample();
        Prepare(new(LeagueExamples.leagues[2], LeagueExamples.Member(0, isPlayer: true), LeagueExamples.timeLeft, LeagueExamples.reward.goods));
    }

    /// <summary>
    /// The timer's row is kept as _leagueTimer, so that its words vanish along with it.
    /// </summary>
    protected override Node Build() => Verdict(
        New(out _leaguePerksWidget),
        PlayerRow(New(out _zoneWidget)),
        Row(Text("LeagueInstantRewards", Strong), New(static () => new LeagueRewardsWidget(CardNumber), out _instantRewardsWidget)).Spacing(Space.Cards),
        Row(Text("LeagueGoesOn", Body), New(out _timerWidget)).Spacing(Space.Snug).As(out _leagueTimer));

    /// <summary>
    /// Despite its name, instantRewardsWidget holds the goods themselves and no widget.
    /// </summary>
    public sealed record Context(
        LeagueInfoView leagueInfoView, LeagueMemberView playerMemberView, IDynamicDataProvider<TimeSpan> leagueFinishTimeProvider, BaseGoodView[] instantRewardsWidget);
}

/// <summary>The week is too far gone to be joined.</summary>
[Original("Prefabs/Menus/LeagueLateJoinMenu")]
public sealed class LeagueLateJoinMenu : ClosableMenu, IMenu<LeagueLateJoinMenu.Context>
{
    private UiInputClickRegistrator _continueClickRegistrator;
    private TimerWidget _timerWidget;

    public IClickRegistrator continueClickRegistrator => _continueClickRegistrator;

    /// <summary>
    /// The menu has no other data; its texts are fixed in Build.
    /// </summary>
    public void Prepare(Context context) => _timerWidget.Launch(context.timeProvider);

    public override void ShowExample()
    {
        base.ShowExample();
        // A constant provider keeps the example's time at 42 minutes, so that it looks the same at
        // each showing.
        Prepare(new(new ConstantDataProvider<TimeSpan>(TimeSpan.FromMinutes(42))));
    }

    /// <summary>
    /// The timer is made through a factory because it takes a text style and a row setting.
    /// </summary>
    protected override Node Build() => PictureDialog(Rarity.Rare, Icon("shield", 260),
        Text("LeagueLateJoinTitle", DialogTitle),
        Text("LeagueLateJoinText", Message),
        Row(Text("LeagueEndsIn", Strong), New(static () => new TimerWidget(RowNumber, withRow: true), out _timerWidget)).Spacing(Space.Snug),
        Buttons(Button(Start, "ResultContinue").As(out _continueClickRegistrator)));

    public sealed record Context(IDynamicDataProvider<TimeSpan> timeProvider);
}
