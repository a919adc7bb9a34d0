/*
 * Turns a cue key into the view that screens draw, joining the cue's state from the data model
 * with its look from the config. GetCue is the centre: it gathers the icons, rarity, charge, drop
 * condition and level parameters through the other methods here, and GetCues and GetCueAtMaxLevel
 * build on it. A view holds the values of the moment it was made, so a change in the player's
 * state needs a new one. A cue or rarity without a config entry throws instead of giving a partial
 * view.
 */
using Client.DataModels.Equipment.Cue;
using Common.DataTypes;
using Common.Ui.Views.Equipment;
using Core.Configs.Cues;
using Orvex;
using QuarnMobile.MathHelpers;
using ChargeState = Client.Ui.Views.Equipment.Cue.ConsumableCharge.ChargeState;
using CueView = Client.Ui.Views.Equipment.Cue;

namespace Client.ViewModels.Equipment.Cue;

/// <summary>A cue as every screen shows it. Its parameters are on the shown scale here; the match gets the raw ones.</summary>
public sealed class ViewModel(
    CuesConfig cuesConfig,
    Player.CuesCharge.IModel cueChargesModel,
    DataModel cueDataModel,
    QuarnMobile.Localization.IModel localizationModel,
    DataModels.Timer.DataModel timerDataModel)
{
    /// <summary>
    /// The collection bonus is asked for only when the cue is ready to upgrade, which guarantees a
    /// next level. Otherwise it is 0.
    /// </summary>
    public CueView GetCue(string cueKey) => new()
    {
        cueKey = cueKey,
        isOwned = cueDataModel.IsCueOwned(cueKey),
        isStarter = cueDataModel.IsCueStarted(cueKey),
        icon = GetIcon(cueKey),
        squareIcon = GetSquareIcon(cueKey),
        levelIndex = cueDataModel.GetLevelIndex(cueKey),
        points = cueDataModel.GetPoints(cueKey),
        nextLevelPoints = cueDataModel.GetNextLevelPoints(cueKey),
        maxLevelReached = cueDataModel.IsMaxLevelReached(cueKey),
        nextLevelUpgradeCost = cueDataModel.GetNextLevelUpgradeCost(cueKey),
        isWatched = cueDataModel.IsWatched(cueKey),
        cueRarityView = GetCueRarityView(cueKey),
        charge = GetCueCharge(cueKey),
        isSelected = cueDataModel.IsCueSelected(cueKey),
        dropConditionView = GetDropConditionView(cueKey),
        cueLevelSpecificationViewValues = GetLevelSpecificationsViewValues(cueKey),
        previewPrefab = GetViewConfig(cueKey).cuePreviewPrefab,
        cueParametersViewMax = cuesConfig.cueParametersViewMax,
        cuesCollectionUpgradeBonus = cueDataModel.IsCueReadyToUpgrade(cueKey) ? cueDataModel.GetCueUpgradeCollectionPointsBonus(cueKey) : 0
    };

    public CueView[] GetCues(string[] cueKeys) => Array.ConvertAll(cueKeys, GetCue);

    public CueView GetCueAtMaxLevel(string cueKey)
    {
        // GetCue makes a new view on each call, so it can be altered here. Only these four values
        // are changed together, to agree with each other; the rest, such as points and charge,
        // still describe the cue as it is now.
        var cue = GetCue(cueKey);
        (cue.levelIndex, cue.maxLevelReached, cue.nextLevelPoints, cue.nextLevelUpgradeCost) = (cueDataModel.GetMaxLevelIndex(cueKey), true, 0, 0);
        return cue;
    }

    public Sprite GetIcon(string cueKey) => GetViewConfig(cueKey).imageBig;

    public Sprite GetSquareIcon(string cueKey) => GetViewConfig(cueKey).squareIcon;

    public CueRarityView GetCueRarityView(string cueKey) => GetCueRarityView(cueDataModel.GetCueRarity(cueKey));

    /// <summary>
    /// The config may have no entry for a rarity; the exception then names the value that was asked
    /// for.
    /// </summary>
    public CueRarityView GetCueRarityView(CueRarity cueRarity) =>
        cuesConfig.GetCueRarityView(cueRarity) ?? throw new ArgumentOutOfRangeException(nameof(cueRarity), cueRarity, null);

    public string GetCueRarityLocalizedName(CueRarity cueRarity) => localizationModel.GetText(GetCueRarityView(cueRarity).localizationKey);

    public string GetCueLocalizedName(string cueKey) => localizationModel.GetText(GetViewConfig(cueKey).localizationKey);

    public CueView.BaseCharge GetCueCharge(string cueKey)
    {
        // This comes first because the values below have meaning only for a charge that is used
        // up.
        if (!cueChargesModel.IsCueChargeConsumable(cueKey))
            return new CueView.UnlimitedCharge();
        var isOwned = cueDataModel.IsCueOwned(cueKey);
        var maxValue = cueChargesModel.GetChargeMaxValue(cueKey);
        // A cue that isn't owned is shown locked with a full bar: with a maximum of 50 it reads 50
        // of 50, whatever the charge model holds. Its auto-charge is reported as off. The price
        // depends on the level, which is index 0 for a cue without progression.
        return new CueView.ConsumableCharge
        {
            chargeState = isOwned ? GetCueConsumableChargeViewState(cueKey) : ChargeState.Locked,
            currentValue = isOwned ? cueChargesModel.GetChargeValue(cueKey) : maxValue,
            maxValue = maxValue,
            chargeUpPrice = cueChargesModel.GetChargeUpPrice(cueKey, cueDataModel.GetLevelIndex(cueKey)),
            isAutoChargeUp = isOwned && cueChargesModel.IsAutoChargeUp(cueKey)
        };
    }

    /// <summary>
    /// Full is tested before zero, so a cue whose charge isn't consumed never reads as exhausted.
    /// With a maximum of 50, 50 is full, 1 to 49 is partial and 0 is exhausted.
    /// </summary>
    public ChargeState GetCueConsumableChargeViewState(string cueKey) =>
        cueDataModel.FullyCharged(cueKey) ? ChargeState.Full : cueChargesModel.GetChargeValue(cueKey) != 0 ? ChargeState.Partial : ChargeState.Exhausted;

    public CueView.BaseDropConditionView GetDropConditionView(string cueKey)
    {
        var textColor = GetCueRarityView(cueKey).comingSoonTextColor;
        // A premium cue gets a countdown only if some active source has an end; otherwise the
        // timer is null. One daily check-in among the sources, active or not, takes the premium
        // title away. A new kind of drop condition needs an arm here, or GetCue throws for its
        // cues.
        return cueDataModel.GetCueDropCondition(cueKey) switch
        {
            ClubDropCondition club => new CueView.ClubDropConditionView(textColor, club.clubIndex),
            PremiumDropCondition premium => new CueView.PremiumDropConditionView(textColor,
                cueDataModel.premiumDropCondition.GetMaxExpirationUtc(premium) is { } end ? timerDataModel.CountDownTo(end) : null,
                hasPremiumTitle: !premium.sources.Any(source => source is PremiumDropCondition.DailyCheckInSource)),
            _ => throw new Exception("Undefined DropCondition")
        };
    }

    /// <summary>
    /// Builds the whole drop condition view to read one flag, so the rule for the title stays in
    /// one place.
    /// </summary>
    public bool HasPremiumTitle(string cueKey) => GetDropConditionView(cueKey) is CueView.PremiumDropConditionView { hasPremiumTitle: true };

    /// <summary>
    /// Each parameter has its own remap range in the config. The results go into new objects, which
    /// leaves the specifications used by the match unchanged.
    /// </summary>
    public CueLevelSpecification[] GetLevelSpecificationsViewValues(string cueKey) => Array.ConvertAll(cueDataModel.GetLevelSpecifications(cueKey), level =>
        new CueLevelSpecification
        {
            force = Remapper.Remap(level.force, cuesConfig.cueParameterViewRemapForce),
            accuracy = Remapper.Remap(level.accuracy, cuesConfig.cueParameterViewRemapAccuracy),
            bounce = Remapper.Remap(level.bounce, cuesConfig.cueParameterViewRemapBounce),
            spin = Remapper.Remap(level.spin, cuesConfig.cueParameterViewRemapSpin)
        });

    /// <summary>
    /// Converts all levels and then picks one, so levelIndex must be a valid index of the cue's
    /// levels.
    /// </summary>
    public CueLevelSpecification GetLevelSpecificationsViewValue(string cueKey, int levelIndex) => GetLevelSpecificationsViewValues(cueKey)[levelIndex];

    public CueParameterCompareView GetCueParameterCompareView() => cuesConfig.cueParameterCompareView;

    /// <summary>
    /// The single way to a cue's look: a missing config and a config without a viewConfig both end
    /// in this exception, which names the cue.
    /// </summary>
    private CueViewConfig GetViewConfig(string cueKey) => cuesConfig.GetCueConfig(cueKey)?.viewConfig ?? throw new KeyNotFoundException($"The cue {cueKey} has no look");
}
