/*
 * Lists the contents of a loot box in two grids, one for certain rewards and one for possible
 * ones. Refresh flattens the reward lines of the box, works out one line width for both grids and
 * lets FillSection size and fill each. FillSection also chooses between a narrow and a wide tile,
 * both of which Build prepares, so Build has to run before Refresh.
 */
using Art.Theme;
using Client.Ui.Views.Goods;
using Orvex;
using QuarnMobile.Orvex.Utilities.Transform;
using TextFormatting;
using Ui.Templates;
using static Orvex.Nodes;
using static Ui.Templates.Parts;

namespace Client.Ui.SlotLootBoxMenu;

using CueCardWidget = global::Common.Core.Common.Ui.CueCardWidget;

/// <summary>What a box always holds, and what it may hold.</summary>
/// <param name="sumsBonus">The league's bonus is part of the amounts; otherwise it stands beside them.</param>
public sealed class LootBoxInfoWidget(bool sumsBonus = false) : KelvoBehavior
{
    private const float TileWidth = 160;
    /// <summary>
    /// Up to four rewards stay on one line. Above that, Columns takes half the count, rounded up
    /// and capped at four: 5 rewards give 3 columns (3 and 2), 7 give 4 (4 and 3), and 9 give 4
    /// columns on three lines.
    /// </summary>
    private const int MostColumns = 4;

    /// <summary>
    /// Puts the icon above the amount, while the wide one puts them side by side. A section uses
    /// just one of the two.
    /// </summary>
    private LootBoxRewardWidget _rewardWidgetPrefab;
    private LootBoxRewardWidget _wideRewardWidgetPrefab;
    private SceneObject _guaranteedRewardsTitleGo;
    private RectTransform _guaranteedRewardsRoot;
    private SceneObject _possibleRewardsTitleGo;
    private RectTransform _possibleRewardsRoot;
    private CueCardWidget _cueCardWidget;

    /// <summary>The rewards share it. Without one the widget is as wide as its longest line.</summary>
    public float? width { get; init; }

    /// <param name="cueCardContext">A cue that is certain to be inside; it is shown in place of all else that is.</param>
    public void Refresh(LootBoxGoodView lootBoxGood, CueCardWidget.Context? cueCardContext)
    {
        _guaranteedRewardsTitleGo.SetActive(lootBoxGood.guaranteedRewardViewsLine.Length > 0);
        _possibleRewardsTitleGo.SetActive(lootBoxGood.possibleRewardViewsLine.Length > 0);
        _cueCardWidget.sceneObject.SetActive(cueCardContext != null);
        if (cueCardContext != null)
            _cueCardWidget.Refresh(cueCardContext);
        // A given cue empties the guaranteed tiles, but the title above depends on the box's own
        // lines and so still heads the cue card.
        var guaranteed = Flatten(cueCardContext == null ? lootBoxGood.guaranteedRewardViewsLine : []);
        var possible = Flatten(lootBoxGood.possibleRewardViewsLine);
        // Without a set width, the section with more columns decides, and two tiles are the least.
        // One guaranteed and six possible rewards need 1 and 3 columns, so the line is 3 × 160 =
        // 480 wide.
        var lineWidth = width ?? TileWidth * Math.Max(2, Math.Max(Columns(guaranteed.Length), Columns(possible.Length)));
        FillSection(guaranteed, _guaranteedRewardsRoot, lineWidth);
        FillSection(possible, _possibleRewardsRoot, lineWidth);
    }

    protected override Node Build()
    {
        Original(static () => new LootBoxRewardWidget(isWide: false), out _rewardWidgetPrefab);
        Original(static () => new LootBoxRewardWidget(isWide: true), out _wideRewardWidgetPrefab);
        var cue = New(out _cueCardWidget);
        return Column(
            Text("LootBoxGuaranteed", Strong).As(out _guaranteedRewardsTitleGo),
            width == null ? cue : cue.Width(width.Value),
            Section().As(out _guaranteedRewardsRoot),
            Text("LootBoxPossible", Strong).As(out _possibleRewardsTitleGo),
            Section().As(out _possibleRewardsRoot)).Align(Anchor.TopLeft).Spacing(Space.Snug);

        static Node Section() => Grid(0, 0).Spacing(Space.Snug).Align(Anchor.TopLeft);
    }

    /// <summary>So that the lines are about equally long.</summary>
    private static int Columns(int count) => count <= MostColumns ? Math.Max(1, count) : Math.Min(MostColumns, (count + 1) / 2);

    /// <summary>The lines follow each other without a break: most hold a single reward.</summary>
    private static LootBoxRewardView[] Flatten(LootBoxGoodView.RewardViewsLine[] lines) => [.. lines.SelectMany(line => line.rewardViews).SelectMany(Flatten)];

    /// <summary>
    /// Packs are opened recursively, so a pack inside a pack ends up as single tiles too. Another
    /// kind of view, or null, throws.
    /// </summary>
    private static IEnumerable<LootBoxRewardView> Flatten(BaseLootBoxRewardView rewardView) => rewardView switch
    {
        PackedLootBoxRewardView packed => packed.views.SelectMany(Flatten),
        LootBoxRewardView single => [single],
        _ => throw new ArgumentOutOfRangeException(nameof(rewardView)),
    };

    private void FillSection(LootBoxRewardView[] rewards, RectTransform root, float lineWidth)
    {
        var grid = root.GetComponent<GridLayout>()!;
        // An empty section still gets one column, which keeps the division below from dividing by
        // zero.
        grid.columns = Columns(rewards.Length);
        // Adding one gap before dividing and taking one off each tile makes the tiles and the gaps
        // between them fill the line exactly. A single column gets the whole line.
        var tileWidth = (lineWidth + grid.spacing.X) / grid.columns - grid.spacing.X;
        // The limit is 1.8 × 160 = 288. On a line of 480 a lone reward is 480 wide and gets the
        // wide tile, while three columns give at most 160 each and the narrow one.
        var isWide = tileWidth > 1.8f * TileWidth;
        grid.cellSize = new(tileWidth, isWide ? 108 : 132);
        root.sceneObject.SetActive(rewards.Length > 0);
        // The tiles from the last refresh may come from the other prefab, so they are removed
        // before the grid is filled from the one chosen now.
        root.DestroyChildren();
        root.ResizeGrid(isWide ? _wideRewardWidgetPrefab : _rewardWidgetPrefab, rewards.Length, (widget, i) => widget.Refresh(rewards[i].sprite, AmountText(rewards[i])));
    }

    private string AmountText(LootBoxRewardView reward)
    {
        // Without a bonus object the plain range is the whole text.
        if (reward.bonus is not { value: var bonus })
            return NumberHelpers.FormatRange(reward.minAmount, reward.maxAmount);
        // The bonus moves both ends: 10 to 20 with a bonus of 5 reads as 15 to 25. Otherwise the
        // range stays 10 to 20 and a coloured +5 follows it.
        if (sumsBonus)
            return NumberHelpers.FormatRange(reward.minAmount + bonus, reward.maxAmount + bonus);
        var bonusText = new TextBuilder(bonus).AddSign(TextFormatting.Sign.Plus, Position.Prefix).Color(Palette.fern.ToColor()).Build();
        return $"{NumberHelpers.FormatRange(reward.minAmount, reward.maxAmount)} {bonusText}";
    }
}

public sealed class LootBoxRewardWidget(bool isWide) : KelvoBehavior
{
    private Image _icon;
    private Text _amountText;

    public void Refresh(Sprite icon, string text) => (_icon.sprite, _amountText.text) = (icon, text);

    protected override Node Build()
    {
        var (icon, amount) = (Box().Size(76, 76).As(out _icon), Text("", isWide ? CardNumber : RowNumber).As(out _amountText));
        return (isWide ? Row(icon, amount).Spacing(Space.Row) : Column(icon, amount)).Style(Well).Padding(Space.Small, 0);
    }
}
