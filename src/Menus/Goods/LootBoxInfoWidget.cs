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
    private LootBoxRewardWidget _rewardWidgetPrefab;
    private SceneObject _guaranteedRewardsTitleGo;
    private RectTransform _guaranteedRewardsRoot;
    private SceneObject _possibleRewardsTitleGo;
    private RectTransform _possibleRewardsRoot;
    private CueCardWidget _cueCardWidget;

    /// <param name="cueCardContext">A cue that is certain to be inside; it is shown in place of all else that is.</param>
    public void Refresh(LootBoxGoodView lootBoxGood, CueCardWidget.Context? cueCardContext)
    {
        _guaranteedRewardsTitleGo.SetActive(lootBoxGood.guaranteedRewardViewsLine.Length > 0);
        _possibleRewardsTitleGo.SetActive(lootBoxGood.possibleRewardViewsLine.Length > 0);
        _cueCardWidget.sceneObject.SetActive(cueCardContext != null);
        if (cueCardContext != null)
            _cueCardWidget.Refresh(cueCardContext);
        FillSection(cueCardContext == null ? lootBoxGood.guaranteedRewardViewsLine : [], _guaranteedRewardsRoot);
        FillSection(lootBoxGood.possibleRewardViewsLine, _possibleRewardsRoot);
    }

    protected override Node Build()
    {
        Original(out _rewardWidgetPrefab);
        return Column(
            Text("LootBoxGuaranteed", Strong).As(out _guaranteedRewardsTitleGo),
            New(out _cueCardWidget),
            Section().As(out _guaranteedRewardsRoot),
            Text("LootBoxPossible", Strong).As(out _possibleRewardsTitleGo),
            Section().As(out _possibleRewardsRoot)).Align(Anchor.TopLeft).Spacing(Space.Small);

        static Node Section() => Grid(152, 124, 4).Spacing(Space.Small).Align(Anchor.TopLeft);
    }

    private static IEnumerable<LootBoxRewardView> Flatten(BaseLootBoxRewardView rewardView) => rewardView switch
    {
        PackedLootBoxRewardView packed => packed.views.SelectMany(Flatten),
        LootBoxRewardView single => [single],
        _ => throw new ArgumentOutOfRangeException(nameof(rewardView)),
    };

    /// <summary>The lines follow each other without a break: most hold a single reward.</summary>
    private void FillSection(LootBoxGoodView.RewardViewsLine[] lines, RectTransform root)
    {
        var rewards = lines.SelectMany(line => line.rewardViews).SelectMany(Flatten).ToArray();
        root.sceneObject.SetActive(rewards.Length > 0);
        root.ResizeGrid(_rewardWidgetPrefab, rewards.Length, (widget, i) => widget.Refresh(rewards[i].sprite, AmountText(rewards[i])));
    }

    private string AmountText(LootBoxRewardView reward)
    {
        if (reward.bonus is not { value: var bonus })
            return NumberHelpers.FormatRange(reward.minAmount, reward.maxAmount);
        if (sumsBonus)
            return NumberHelpers.FormatRange(reward.minAmount + bonus, reward.maxAmount + bonus);
        var bonusText = new TextBuilder(bonus).AddSign(TextFormatting.Sign.Plus, Position.Prefix).Color(Palette.fern.ToColor()).Build();
        return $"{NumberHelpers.FormatRange(reward.minAmount, reward.maxAmount)} {bonusText}";
    }
}

public sealed class LootBoxRewardWidget : KelvoBehavior
{
    private Image _icon;
    private Text _amountText;

    public void Refresh(Sprite icon, string text) => (_icon.sprite, _amountText.text) = (icon, text);

    protected override Node Build()
        => Column(Box().Size(68, 68).As(out _icon), Text("", RowNumber).As(out _amountText)).Style(Well).Padding(Space.Small, 0).Spacing(Space.Tiny);
}
