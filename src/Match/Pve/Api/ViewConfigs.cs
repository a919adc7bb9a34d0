/*
 * Supplies sprites, localization keys and aiming prediction settings for the goals, likes and
 * buffs of PvE matches. Property initialisers fill the values once, when a config object is made,
 * so Icons, Palette and CuesAsset must be usable by then. Buffs are looked up afterwards by
 * BuffType in two separate lists, one for pocket buffs and one for spendable ones.
 */
using Art.Icons;
using Art.Theme;
using Common.Core.Configuration.Assets;
using Common.Core.Configuration.Predict;
using Common.Core.Pve.Api;
using Common.DataTypes;
using Orvex;
using Ui.Templates;

namespace Client.ViewConfigs.Pve
{
    public sealed class MatchGoalsViewConfig
    {
        /// <summary>For a goal to which every ball counts.</summary>
        public Sprite potXBallsGoalIcon { get; } = Icons.Sprite("goal any ball");
    }

    /// <summary>The names of all that earns likes.</summary>
    public sealed class LikesViewConfig
    {
        /// <summary>
        /// Builds the keys from the enum names: BankShot gives LikeBankShot and LikeBankShotInfo. A
        /// renamed or added HitCombo therefore changes which keys the translations must hold, with
        /// no change here.
        /// </summary>
        public LikeAchievementHitComboViewConfig[] likeAchievementHitComboViewConfigs { get; } =
            [.. Enum.GetValues<HitCombo>().Select(combo => new LikeAchievementHitComboViewConfig(combo, $"Like{combo}", $"Like{combo}Info"))];

        public LikeAchievementStreakViewConfig likeAchievementStreakViewConfig { get; } = new("BallsInARow", "LikeStreakInfo");

        /// <summary>Listed before they have happened.</summary>
        public HitCombo[] alwaysDisplayedHitCombo { get; } =
            [HitCombo.BankShot, HitCombo.KickShot, HitCombo.CaromShot, HitCombo.KissShot, HitCombo.DoublePot];

        public sealed record LikeAchievementHitComboViewConfig(HitCombo hitCombo, string nameLocalizationKey, string descriptionLocalizationKey);

        public sealed record LikeAchievementStreakViewConfig(string nameLocalizationKey, string descriptionLocalizationKey);
    }
}

namespace Client.ViewConfigs.Pve.Buffs
{
    public sealed class BuffsViewConfig
    {
        /// <summary>
        /// Each method starts from its own CreatePredict call and overrides a few settings, so
        /// whatever isn't set there follows CuesAsset.
        /// </summary>
        public PredictBuffsViewConfig predictBuffsViewConfig { get; } = new(CreateLongPredict(), CreateShortPredict());

        /// <summary>
        /// Covers the six types that LevelDrafts puts into pockets, its three gifts and three
        /// traps. A type added there needs an entry here, or its lookup gives null.
        /// </summary>
        public PocketBuffViewConfig[] pocketBuffViewConfigs { get; } =
        [
            new(BuffType.AddAttempt, Icons.Sprite("pocket add attempt")),
            new(BuffType.RemoveAttempt, Icons.Sprite("pocket remove attempt")),
            new(BuffType.LongPredict, Icons.Sprite("pocket long predict")),
            new(BuffType.ShortPredict, Icons.Sprite("pocket short predict")),
            new(BuffType.AddTargetBall, Icons.Sprite("pocket add ball")),
            new(BuffType.RemoveTargetBall, Icons.Sprite("pocket remove ball")),
        ];

        /// <summary>
        /// The name key is the type's name after "Good", written out by hand, so a renamed BuffType
        /// doesn't carry over to it.
        /// </summary>
        public SpendableBuffViewConfig[] spendableBuffViewConfigs { get; } =
        [
            new(BuffType.DragCueBall, Icons.Sprite("booster drag cue ball"), "GoodDragCueBall"),
            new(BuffType.BlastHit, Icons.Sprite("booster blast hit"), "GoodBlastHit"),
            new(BuffType.ReverseStep, Icons.Sprite("booster reverse step"), "GoodReverseStep"),
            new(BuffType.RemoveClosedPocket, Icons.Sprite("booster remove closed pocket"), "GoodRemoveClosedPocket"),
        ];

        /// <summary>
        /// Scans from the start and takes the first match, so a second entry for the same type
        /// would stay hidden. A spendable type such as BlastHit gives null.
        /// </summary>
        public PocketBuffViewConfig? GetPocketBuffViewConfig(BuffType buffType) => Array.Find(pocketBuffViewConfigs, buff => buff.buffType == buffType);

        /// <summary>
        /// The two lists share no type, so a pocket buff such as AddAttempt gives null here.
        /// </summary>
        public SpendableBuffViewConfig? GetSpendableBuffViewConfig(BuffType buffType) => Array.Find(spendableBuffViewConfigs, buff => buff.buffType == buffType);

        /// <summary>Follows the struck ball all the way, and shows where it goes from there.</summary>
        private static PredictConfig CreateLongPredict()
        {
            var predict = CuesAsset.CreatePredict();
            predict.nicePredict.deep = 1;
            predict.nicePredict.frontColor = predict.nicePredict.frontColorRings = Color.Hex(0xB8FFE4, 0.94f);
            return predict;
        }

        /// <summary>Ends where the cue ball first touches something.</summary>
        private static PredictConfig CreateShortPredict()
        {
            var predict = CuesAsset.CreatePredict();
            // Both must be off, or something would still be drawn beyond the first contact.
            predict.nicePredict.showAccuracyPredict = predict.nicePredict.showRebound = false;
            // Derived from the palette, so a change to coral shows here too, while the long
            // prediction has a fixed colour.
            predict.nicePredict.frontColor = predict.nicePredict.frontColorRings = Palette.coral.Lighter(22).ToColor();
            return predict;
        }

        public sealed record PredictBuffsViewConfig(PredictConfig longPredictConfig, PredictConfig shortPredictConfig);

        public sealed record PocketBuffViewConfig(BuffType buffType, Sprite sprite);

        public sealed record SpendableBuffViewConfig(BuffType buffType, Sprite icon, string nameLocalizationKey);
    }
}
