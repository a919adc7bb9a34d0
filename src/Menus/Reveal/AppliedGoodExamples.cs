using Art.Icons;
using Client.Ui.Goods;
using Client.Ui.Views.AccountProgress;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Goods.Reaction;
using Common.CancellationToken;
using Common.DataTypes;
using Common.GameplayProtocols.Player.Goods;
using Orvex;
using QuarnMobile.AsyncOperation;
using QuarnMobile.Ui.AnimationController;
using static Orvex.Nodes;

namespace Client.Ui.AppliedGoods;

using AnimationType = AppliedGoodWidget.AnimationType;

/// <summary>Granted goods, for the gallery.</summary>
internal static class AppliedGoodExamples
{
    public static SoftCurrencyAppliedGoodView chips => new()
    {
        previousAmount = 1000, newAmount = 1480, modifiers = [new CritCurrencyModifier { multiplier = 2, beforeModification = 240, afterModification = 480 }],
    };

    public static CueAppliedGoodView newCue => new()
    {
        name = "Lantern", icon = GoodExamples.Cue(CueRarity.Epic).icon, rarity = CueRarity.Epic, isNew = true, newCount = 14, nextLevelPoints = 20,
        modifiers = [new CritCueModifier { multiplier = 2, beforeModification = 6, afterModification = 12 },
            new LeagueCueModifier { delta = 2, beforeModification = 12, afterModification = 14 }],
    };

    public static EmojiAppliedGoodView duplicate => new()
    {
        emojiImage = Icons.Sprite("cool"), compensation = new() { appliedGood = new SoftCurrencyAppliedGood { previousAmount = 1480, newAmount = 1780, modifiers = [] } },
    };

    public static AssistantAppliedGoodView assistant => new()
    {
        name = "Bruno", icon = new Art.Avatars.AssistantPortrait("bruno").ToSprite(),
        abilityIcon = Icons.Sprite("coins 2"), abilityDescription = "Brings a fifth more chips for every win.",
    };

    public static BaseAppliedGoodView[] summary =>
    [
        new HardCurrencyAppliedGoodView { previousAmount = 5, newAmount = 17 }, chips, newCue, new PhraseAppliedGoodView { phrase = "Well played!", isNew = true },
        new SeasonTokenAppliedGoodView { amount = 40 }, newCue,
    ];
}

/// <summary>The reveal at the end of one of its steps, for the gallery.</summary>
internal abstract class RevealSample(Func<AppliedGoodsMenu, ICancellationToken, IAsyncOperation> step) : KelvoBehavior, IExample
{
    private AppliedGoodsMenu _menu;

    public void ShowExample()
    {
        var skipped = new CancellationToken();
        skipped.CancelRequest();
        _menu.Prepare();
        _menu.GetComponent<SimpleAnimationController>()!.SetNormalizedTimeWithStop(1);
        step(_menu, skipped);
    }

    protected static CanvasSkeleton SilverBox() => LootBoxSkeletons.Create(LootBoxes.all["silver"]);

    protected override Node Build() => Box(New(out _menu)).Fill();
}

[Original("Gallery/Reveal/Box")]
internal sealed class BoxRevealSample() : RevealSample((menu, token) =>
{
    menu.ShowSkipAllButton();
    menu.ShowTapToOpenLootBoxHint();
    return menu.ShowLootBox(SilverBox(), token);
});

[Original("Gallery/Reveal/Cue")]
internal sealed class CueRevealSample() : RevealSample((menu, token) =>
{
    menu.ShowLootBox(SilverBox(), token);
    menu.OpenLootBox(token);
    menu.ShowSkipAllButton();
    menu.ShowTapToGoNextHint();
    menu.ShowRemainingRewardCounter();
    menu.UpdateRemainingRewardCounterValue(2);
    return menu.Show(AnimationType.LootBox, AppliedGoodExamples.newCue, token);
});

[Original("Gallery/Reveal/Chips")]
internal sealed class ChipsRevealSample() : RevealSample((menu, token) => menu.Show(AnimationType.Default, AppliedGoodExamples.chips, token));

[Original("Gallery/Reveal/Duplicate")]
internal sealed class DuplicateRevealSample() : RevealSample((menu, token) => menu.Show(AnimationType.Default, AppliedGoodExamples.duplicate, token));

[Original("Gallery/Reveal/Assistant")]
internal sealed class AssistantRevealSample() : RevealSample((menu, token) => menu.Show(AnimationType.Default, AppliedGoodExamples.assistant, token));

[Original("Gallery/Reveal/ExtraCue")]
internal sealed class ExtraCueRevealSample() : RevealSample((menu, token) =>
{
    menu.ShowBackgroundPanel(token);
    menu.ShowSummary(AppliedGoodExamples.summary, token);
    return menu.ShowExtraGoodForAdAnimation(token);
});

[Original("Gallery/Reveal/LevelUp")]
internal sealed class LevelUpRevealSample() : RevealSample((menu, token) =>
{
    var before = new AccountProgressView { levelIndex = 3, experience = 600, minExperience = 450, maxExperience = 700 };
    var after = new AccountProgressView { levelIndex = 4, experience = 760, minExperience = 700, maxExperience = 1000 };
    menu.ShowAccountProgressLevelUp(new(before, null), token);
    menu.ShowBackgroundPanelForAccountProgressLevelUp(token);
    return menu.AccountProgressLevelUp(new(before, after, new() { newAmount = 20 }), token);
});
