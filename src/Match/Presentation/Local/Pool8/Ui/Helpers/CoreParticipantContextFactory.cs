using Client.Core;
using Client.Core.Cues;
using Common.Core.Common.Ui;
using Common.Core.Configuration;
using Common.Core.Pool8Match;
using Common.Core.Pool8Match.Boosters;
using Common.Pool.Core.Processes.CoreParametersBoosters;

namespace Core.Pool8.Ui.Helpers;

/// <summary>What widgets show of the participants' cues and boosters.</summary>
public static class CoreParticipantContextFactory
{
    private static Billiard8Pool match => Billiard8Pool.instance;

    public static bool IsForceBuffEffectActive(int playerIndex) => match.playerMatchCoreParametersBooster[playerIndex] is { } booster
        && booster.buffs.Any(static buff => buff.effects.Any(static effect => effect is Pool8MatchCueForceBuffEffect { isActive: true }));

    /// <summary>None without a buff for the first strike.</summary>
    public static CoreParametersBuffImpactWidget.Context? GetCoreParametersForceBuffImpactContext(int participantIndex) =>
        GetImpactContext<FirstStrikeForceBuffEffect>(participantIndex);

    /// <summary>Of whoever is on turn.</summary>
    public static CueInfoHudUi.Context GetCurrentCueContext() => GetCueContext(match.currentPlayerIndex);

    public static CueInfoHudUi.Context GetCueContext(int participantIndex)
    {
        var cue = match.participants[participantIndex].cuesDeckModel.context.cue;
        return new()
        {
            cuePreviewTemplate = CoreConfigurationStaticContainer.instance.cuesConfig.GetCueConfig(cue.cueKey)!.viewConfig.cuePreviewPrefab,
            backgroundGradient = cue.rarityView.bodyBackgroundGradient,
        };
    }

    /// <summary>None without a buff for the spin.</summary>
    public static CoreParametersBoosterSpinInfoWidget.Context? GetCurrentCoreParametersBoosterSpinInfoContext()
    {
        if (GetImpactContext<SpinBuffEffect>(match.currentPlayerIndex) is not { } impact)
            return null;
        var booster = match.currentParticipant.coreParametersBooster.booster;
        return new()
        {
            boosterIcon = booster.icon,
            backGroundGradient = booster.backgroundGradient,
            titleText = booster.name,
            buffImpactWidgetContext = impact,
        };
    }

    public static string FormatImpact(float value) => BuffImpactText.Format(value);

    private static CoreParametersBuffImpactWidget.Context? GetImpactContext<T>(int participantIndex) where T : BaseBuffEffect
    {
        var model = match.participants[participantIndex].coreParametersBooster;
        if (!model.hasBooster)
            return null;
        foreach (var buff in model.booster.buffs)
            if (buff.effects.OfType<T>().FirstOrDefault() is { } effect)
                return new() { buffIcon = buff.buffIcon, backgroundGradient = buff.backgroundGradient, impactValueText = FormatImpact(effect.value) };
        return null;
    }
}
