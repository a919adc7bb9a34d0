/*
 * Builds made-up equipment for showing menus without a real player: cues, a booster, an assistant,
 * an emoji, and a screen that joins them into one view. The properties run their code on each
 * read, so a booster changed by one reader isn't the one that the next reader gets. CreateCue
 * takes an example from GoodExamples and writes its own key, points, costs and charge over it.
 */
using Art.Avatars;
using Art.Icons;
using Art.Theme;
using Client.Ui.Goods;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Client.Ui.Views.Goods;
using Client.Ui.Views.ReactionsCollection;
using Common.DataTypes;
using Ui.Templates;

namespace Client.Ui.Equipment;

/// <summary>A player's equipment, for the gallery.</summary>
internal static class EquipmentExamples
{
    public static Cue cue => CreateCue("LanternCue", CueRarity.Epic, isOwned: true);

    public static Cue deckCue
    {
        get
        {
            // CreateCue gives 24 points; here they drop to 3, short of what the other cues have.
            // The numbers of level index 0 are replaced too, which needs at least one level in the
            // list; later levels keep theirs.
            var chosen = CreateCue("HarbourCue", CueRarity.Common, isOwned: true);
            (chosen.isSelected, chosen.points, chosen.cueLevelSpecificationViewValues[0]) = (true, 3, new() { force = 61, accuracy = 24, bounce = 31, spin = 42 });
            return chosen;
        }
    }

    public static BoosterView booster => new()
    {
        boosterKey = "leather", boosterName = "Leather glove", boosterIcon = Icons.Sprite("glove leather"), boosterRarity = BoosterRarity.Rare, count = 3,
        cardInfoMenuBackgroundGradient = new(Palette.azure.ToColor(), Palette.azure.ToColor()),
        buffs = [CreateBuff("force", "Big break"), CreateBuff("aim", "Sharp eye"), CreateBuff("spin", "Fine spin")],
    };

    /// <summary>
    /// The numbers fit together: 10 points lie past the stages at 3 and 8 but short of 15, so the
    /// first is collected, the second is ready, and the third keeps the default state. Change them
    /// together.
    /// </summary>
    public static AssistantView assistant => new()
    {
        baseState = new AssistantView.AvailableState
        {
            assistantKey = "vera", assistantFullName = "Vera, the cashier", assistantIcon = new AssistantPortrait("vera").ToSprite(),
            abilityText = "10% more chips for a win", abilityIcon = Icons.Sprite("ability chips"),
            maxEnergy = 7, additionalEnergyCount = 2, IsDischarged = true, rechargeTokenPrice = 5,
            level = 3, points = 10, currentRewardPointsToUnlock = 8, nextRewardPointsToUnlock = 15, hasRewards = true,
            rewardViews = [CreateStage(3, BaseAssistantStageView.State.Collected), CreateStage(8, BaseAssistantStageView.State.ReadyToCollect), CreateStage(15, default)],
        },
    };

    public static EmojiView emoji => new() { reactionKey = "cool", emojiImage = Icons.Sprite("cool"), isUnlocked = true };

    /// <summary>
    /// No sectionMode is given, so the menu opens on the section numbered 0. The three cues cover
    /// one that is owned, one that is selected and one that is not owned yet.
    /// </summary>
    public static EquipmentView screen => new()
    {
        cuesCollectionView = new() { cues = [cue, deckCue, CreateCue("EmberCue", CueRarity.Rare, isOwned: false)] },
        assistantCollectionView = new() { assistants = [assistant] },
        boostersCollectionView = new() { boosters = [booster] },
        reactionsDeck = new() { emojiSlots = new() { [0] = emoji }, phraseSlots = [] },
        reactionsSets = [],
        equipmentBadgesCounterView = new() { cuesCollectionBadgesCount = new() { secondaryNotificationsCount = 1 } },
    };

    /// <summary>
    /// The reward grows with the stage by 50 a point: 3 points give 150, and 15 give 750.
    /// </summary>
    private static GoodAssistantStageView CreateStage(int points, BaseAssistantStageView.State state)
        => new() { pointsToUnlock = points, state = state, goodView = new SoftCurrencyGoodView { delta = points * 50 } };

    private static Cue CreateCue(string cueKey, CueRarity rarity, bool isOwned)
    {
        var example = GoodExamples.Cue(rarity);
        (example.cueKey, example.isOwned, example.isWatched, example.points) = (cueKey, isOwned, true, 24);
        (example.nextLevelUpgradeCost, example.cuesCollectionUpgradeBonus) = (400, 20);
        example.dropConditionView = new Cue.ClubDropConditionView(default, 3);
        // Partial goes with 18 of 50, neither empty nor full, so state and values have to change
        // together.
        example.charge = new Cue.ConsumableCharge { chargeState = Cue.ConsumableCharge.ChargeState.Partial, currentValue = 18, maxValue = 50, chargeUpPrice = 40 };
        return example;
    }

    private static BuffView CreateBuff(string key, string name) => new()
    {
        buffIcon = Icons.Sprite($"buff {key}"), buffName = name, buffNameColor = Palette.azure.ToColor(), buffDescription = $"20% more {key}", level = 2,
        backgroundGradient = new(Palette.azure.Lighter(10).ToColor(), Palette.azure.Darker(6).ToColor()),
    };
}
