using System.Numerics;
using Art.Events;
using Art.Theme;
using Client.Ui.Base;
using Client.Ui.MatchShows;
using Client.Ui.ToolTips;
using Common.Core.Pool8.UI;
using Common.Ui.Buttons;
using Common.Ui.Views;
using Orvex;
using QuarnMobile.Ui.PooledScroll;
using SkiaSharp;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.VipBrawl;

/// <summary>One player in the brawl's table. The player's own row is paper.</summary>
public sealed class RowWidget(float width) : KelvoBehavior
{
    public const float Height = 96;

    private Node _body;
    private Surface _ground;
    private Text _placeNumber;
    private ProfileAvatarWidget _avatar;
    private AccountProgressLevelWidget _accountProgressLevel;
    private PlayerNameWidget _playerName;
    private Text _winsCount;
    private Image _badge;
    private UiInputClickRegistrator _crownBadgeButton;
    private SceneObject _glow;

    public IClickRegistrator crownBadgeButton => _crownBadgeButton;
    public UntitledToolTipSetup crownTooltipSetup => new(_badge.rect, Direction.Left, "BrawlCrownToolTip");
    public UntitledToolTipSetup firstCrownTooltipSetup => crownTooltipSetup with { textKey = "BrawlFirstCrownToolTip" };

    internal static Context GetExample(int place) => new(place, MatchShowExamples.Avatar(place % 2 == 0 ? "fox" : "owl"), 12, "Marlowe", place == 2, 30 - place)
    {
        badge = place <= 3 ? new(Art.Icons.Icons.Sprite("crown gold"), Palette.walnut) : null, hasSelection = place == 5,
    };

    public void Fill(Context context)
    {
        (_placeNumber.text, _winsCount.text) = ($"{context.placeNumber}", $"{context.winsCount}");
        _avatar.Prepare(context.avatar);
        _accountProgressLevel.Prepare(context.accountLevelIndex, context.levelBackground);
        _playerName.SetText(context.nickname, context.isPremium);
        _badge.sprite = context.badge?.icon;
        _badge.sceneObject.SetActive(context.badge != null);
        _glow.SetActive(context is { placeNumber: 1, badge: not null });
        _ground.Change(
            context.hasSelection ? new Paper(Corner.Row, false) : new Ribbon(context.badge?.color ?? EventLook.brawl.color.Lighter(8), Corner.Row), context.hasSelection);
    }

    /// <summary>Away from its place in the list, which stays where it is.</summary>
    public void Pose(Vector2 offset, float alpha) => (_body.rect.anchoredPosition, _body.alpha) = (offset, alpha);

    protected override Node Build() => Box(Row(
        Text("", CardNumber).Style(Centered).Width(72).As(out _placeNumber),
        MatchShowParts.Portrait(80, out _avatar, out _accountProgressLevel),
        New(out _playerName).Width(0).Flex(),
        Box(Rays(Palette.honey, 130).At(Anchor.Center).As(out _glow), Clickable(Box().Fill().As(out _badge)).As(out _crownBadgeButton)).Size(72, 72),
        Text("", CardNumber).With<Text>(text => text.alignment = Anchor.Right).Width(110).As(out _winsCount))
        .Padding(Space.Row, 0, Space.Padding, 0).Spacing(Space.Row).On(new Hollow()).Fill().As(out _ground).As(out _body)).Size(width, Height);

    public sealed record Context(long placeNumber, ProfileAvatarView avatar, int accountLevelIndex, string nickname, bool isPremium, long winsCount)
    {
        public SceneObject? levelBackground { get; init; }

        /// <summary>For a place that wins a crown.</summary>
        public Badge? badge { get; init; }

        public bool hasSelection { get; init; }
    }

    /// <param name="color">Of the whole row.</param>
    public sealed record Badge(Sprite icon, SKColor color);
}

/// <summary>A row of the list; it has a widget only while it can be seen.</summary>
public sealed class RowWidgetProxy(WidgetPool<RowWidget> pool, RowWidget.Context context) : ClickableWidgetProxy<RowWidget>(pool)
{
    private Vector2 _offset;
    private float _alpha = 1;

    public bool selected => context.hasSelection;
    public IClickRegistrator crownBadgeButton => field ??= Follow(static row => row.crownBadgeButton);

    public void Pose(Vector2 offset, float alpha)
    {
        (_offset, _alpha) = (offset, alpha);
        widget?.Pose(offset, alpha);
    }

    protected override void FillInternal(RowWidget row)
    {
        row.Fill(context);
        row.Pose(_offset, _alpha);
    }
}
