using Art.Theme;
using Client.Ui.Base;
using Client.Ui.ToolTips;
using Client.Ui.Views.Leagues;
using Common.Core.Pool8.UI;
using Common.DataTypes;
using Common.Ui.Buttons;
using Common.Ui.TextLocalization;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using SkiaSharp;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.Leagues;

/// <summary>One row of a board; the player's own is paper.</summary>
public sealed class LeagueMemberWidget : KelvoBehavior
{
    public const float Width = 1160;
    public const float Height = 84;
    public const float RewardsWidth = 340;
    public const float ScoreWidth = 150;

    private const float FreePlaceAlpha = .3f;

    private Surface _ground;
    private CanvasGroup _content;
    private Text _leaguePositionText;
    private ProfileAvatarWidget _avatarWidget;
    private AccountProgressLevelWidget _accountProgressLevelWidget;
    private PlayerNameWidget _nameWidget;
    private SceneObject _waitingGo;
    private SceneObject _memberGo;
    private LeagueRewardsWidget _rewardsWidget;
    private Text _scoreText;
    private UiInputClickRegistrator _shieldClickRegistrator;
    private UntitledToolTipSetup _shieldTooltipSetup;

    public IClickRegistrator shieldClickRegistrator => _shieldClickRegistrator;
    public UntitledToolTipSetup shieldTooltipSetup => _shieldTooltipSetup;

    /// <summary>None for a place that nobody holds.</summary>
    public LeagueMemberView? leagueMemberView { get; private set; }

    /// <summary>Their names, to stand above the rows.</summary>
    public static Node Columns() => Row(
            Text("LeagueColumnPlayer", Small), Spacer(), Text("LeagueColumnReward", Small).Style(Centered).Width(RewardsWidth),
            Text("LeagueColumnScore", Small).With<Text>(text => text.alignment = Anchor.Right).Width(ScoreWidth))
        .Padding(Space.Padding, 0).Spacing(Space.Row).Width(Width);

    public void Prepare(BaseLeagueMemberView view)
    {
        leagueMemberView = view as LeagueMemberView;
        _avatarWidget.Prepare(view.avatar);
        _waitingGo.SetActive(leagueMemberView == null);
        _content.alpha = leagueMemberView == null ? FreePlaceAlpha : 1;
        _memberGo.SetActive(leagueMemberView != null);
        _accountProgressLevelWidget.sceneObject.SetActive(leagueMemberView != null);
        SetPlace(view.positionInfoView);
        if (leagueMemberView is { } member)
        {
            _accountProgressLevelWidget.Prepare(member.levelIndex, member.levelBackgroundPrefab);
            _nameWidget.SetText(member.nickName, member.premiumNickname);
            _shieldClickRegistrator.sceneObject.SetActive(member.needShield);
            _scoreText.text = Shortening.Perform(member.positionInfoView.score);
        }

        var isOwn = leagueMemberView is { isPlayer: true };
        _ground.Change(isOwn ? new Paper(Corner.Row, floating: leagueMemberView!.needSelection) : new Hollow(), isPaper: isOwn);
    }

    /// <summary>Its number and its reward; the score stays with the member.</summary>
    public void SetPlace(LeaguePositionInfoView place)
    {
        _leaguePositionText.text = $"{place.placeIndex + 1}";
        _rewardsWidget.Fill(place.reward);
    }

    protected override Node Build() => ListRow(
            Text("", RowNumber).Style(Centered).Width(44).As(out _leaguePositionText),
            Box(New(out _avatarWidget).Fill(), New(out _accountProgressLevelWidget).At(Anchor.BottomRight, 16, -4).Size(38, 38)).Size(64, 64),
            Text("LeagueWaitingPlayer", Body).Flex().As(out _waitingGo),
            Row(New(static () => new PlayerNameWidget(Strong), out _nameWidget),
                    Clickable(Stack(Icon("ability points", 44))).With<TouchArea>().As(out _shieldClickRegistrator)
                        .WithToolTip(Direction.Up, "LeagueShieldToolTip", out _shieldTooltipSetup),
                    Spacer(),
                    New(static () => new LeagueRewardsWidget(SmallNumber), out _rewardsWidget).Width(RewardsWidth),
                    Amount("coin", out _scoreText, RowNumber).Align(Anchor.Right).Width(ScoreWidth))
                .Padding(Space.Snug, 0, 0, 0).Spacing(Space.Row).Flex().As(out _memberGo))
        .At(Anchor.Center).Size(Width, Height).As(out _ground).As(out _content);
}

/// <summary>A place in the list. While rows trade places it may hold two of them, or none.</summary>
public sealed class LeagueMemberWidgetContainer : KelvoBehavior
{
    private readonly Stack<LeagueMemberWidget> _leagueMemberWidgetsStack = [];

    public LeagueMemberWidget leagueMemberWidget => _leagueMemberWidgetsStack.Peek();

    public LeagueMemberWidget DetachMemberWidget(Transform newRoot)
    {
        var widget = _leagueMemberWidgetsStack.Pop();
        widget.transform.SetParent(newRoot);
        return widget;
    }

    public void AttachMemberWidget(LeagueMemberWidget widget)
    {
        widget.transform.SetParent(transform);
        widget.rect.anchoredPosition = default;
        _leagueMemberWidgetsStack.Push(widget);
    }

    protected override Node Build()
    {
        var root = Box(New(out LeagueMemberWidget widget)).Size(LeagueMemberWidget.Width, LeagueMemberWidget.Height);
        _leagueMemberWidgetsStack.Push(widget);
        return root;
    }
}

/// <summary>A run of rows, and if they rise or fall, a line that says where to. Without rows it is not there.</summary>
public sealed class LeagueMembersZoneWidget(PromotionState motion) : KelvoBehavior
{
    private RectTransform _membersAnchor;
    private LeagueMemberWidgetContainer _leagueMemberWidgetContainerPrefab;
    private TextLocalization? _motionText;

    public LeagueMembersZoneWidget() : this(PromotionState.None)
    {
    }

    public LeagueMemberWidgetContainer[] containers { get; private set; } = [];

    public void Prepare(BaseLeagueMemberView[] views, string? motionLeagueName = null)
    {
        sceneObject.SetActive(views.Length > 0);
        containers = _membersAnchor.ResizeGrid(_leagueMemberWidgetContainerPrefab, views.Length, (container, i) => container.leagueMemberWidget.Prepare(views[i]));
        _motionText?.Format(motionLeagueName);
    }

    protected override Node Build()
    {
        Original(out _leagueMemberWidgetContainerPrefab);
        return Column(
            motion == PromotionState.Down ? Border(Palette.cherry, "down", "LeagueDemotionZone") : null,
            Column().Spacing(Space.Small).As(out _membersAnchor),
            motion == PromotionState.Up ? Border(Palette.fern, "up", "LeaguePromotionZone") : null).Spacing(Space.Small);
    }

    private Node Border(SKColor color, string sign, string key) =>
        Row(Line(color), Tag(color, Sign(sign, 26), Pattern(key, SmallNumber, out _motionText)).Height(40), Line(color))
            .Spacing(Space.Row).Size(LeagueMemberWidget.Width, 52);

    private static Node Line(SKColor color) => Box().With<Image>(line => line.color = color.ToColor()).Height(4).Flex();
}

/// <summary>The podium of the top league.</summary>
public sealed class LeagueTopMembersWidget : KelvoBehavior
{
    public const int TopPlayersCount = 3;

    private readonly LeagueTopMemberWidget[] _topPlayerWidgets = new LeagueTopMemberWidget[TopPlayersCount];

    /// <summary>The winner first.</summary>
    public IReadOnlyList<LeagueTopMemberWidget> places => _topPlayerWidgets;

    public void Prepare(BaseLeagueMemberView[] views, ProfileAvatarView emptyAvatarView)
    {
        foreach (var (index, place) in _topPlayerWidgets.Index())
            place.Prepare(views.ElementAtOrDefault(index), emptyAvatarView);
    }

    protected override Node Build() => Row(Place(1), Place(0), Place(2)).Align(Anchor.Bottom).Spacing(Space.Row);

    private Node Place(int index) => New(() => new LeagueTopMemberWidget(index), out _topPlayerWidgets[index]);
}

public sealed class LeagueTopMemberWidget(int placeIndex) : KelvoBehavior
{
    private const float HeadOverPlinth = 16;

    private static readonly SKColor[] _metals = [Palette.brass, Palette.steel, new(0xFFC97B45)];
    private static readonly SKColor[] _plinths = [new(0xFFD08C10), new(0xFF708C9B), new(0xFFB5623A)];
    private static readonly float[] _heights = [250, 196, 168];

    private ProfileAvatarWidget _profileAvatarWidget;
    private SceneObject _memberGo;
    private PlayerNameWidget _nameWidget;
    private Text _scoreText;
    private UiInputClickRegistrator _toolTipClickRegistrator;

    public IClickRegistrator toolTipClickRegistrator => _toolTipClickRegistrator;
    public TitledToolTipGoodsSetup toolTipSetup { get; private set; }

    /// <param name="view">None for a place that nobody holds.</param>
    public void Prepare(BaseLeagueMemberView? view, ProfileAvatarView emptyAvatarView)
    {
        var avatar = view?.avatar ?? emptyAvatarView;
        _profileAvatarWidget.Prepare(
            new() { avatarProvider = avatar.avatarProvider, vipBrawlCrown = avatar.vipBrawlCrown, frame = new AvatarFrame(_metals[placeIndex]).ToSprite() });
        _memberGo.SetActive(view != null);
        if (view == null)
            return;
        _nameWidget.SetText(view.nickName, view.premiumNickname);
        _scoreText.text = CurrencyHelpers.FormatPrice(Currency.Soft, Position.Prefix, Shortening.Perform(view.positionInfoView.score));
    }

    protected override Node Build()
    {
        var size = placeIndex == 0 ? 168 : 132;
        var root = Clickable(Column(
                Column(
                        Ball(_metals[placeIndex], 56, out var number),
                        Column(New(static () => new PlayerNameWidget(PosterHeading, Anchor.Center), out _nameWidget), Text("", RowNumber).As(out _scoreText))
                            .Spacing(Space.Tiny).As(out _memberGo))
                    .On(new Panel(_plinths[placeIndex])).Padding(Space.Row, Space.Cards, Space.Row, 0).Spacing(Space.Tiny)
                    .Align(Anchor.Top).Size(340, _heights[placeIndex]),
                New(out _profileAvatarWidget).Size(size, size).At(Anchor.Top))
            .Padding(0, size - HeadOverPlinth, 0, 0)).As(out _toolTipClickRegistrator);
        number.text = $"{placeIndex + 1}";
        toolTipSetup = new(root.rect, Direction.Down, "LeaguePodiumToolTipTitle");
        return root;
    }
}
