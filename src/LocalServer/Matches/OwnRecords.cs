/*
 * Copies the avatar, assistant and booster of a Profile into the records that tell a player of
 * themselves, as LiveMatch does when it describes the match to a seat. The booster goes down
 * through its buffs to single effects, each turned by the private overload into the own record of
 * the same kind.
 */
using Assistant = Common.Matchmaking.Protocols.Assistant.ServerContext.Assistant;
using Avatar = Common.Matchmaking.Protocols.Avatar.ServerContext;
using Booster = Common.Matchmaking.Protocols.CoreParametersBooster.ServerContext.CoreParametersBooster;
using Shown = Common.Matchmaking.Protocols.OpponentProfile.ServerContext.CoreParametersBoosterInfo.Buff;

namespace LocalServer.Matches;

/// <summary>Players are told of themselves in other records than of their opponents.</summary>
internal static class OwnRecords
{
    /// <summary>
    /// A null avatar or one of another kind falls to the last arm and becomes an EmptyAvatar.
    /// </summary>
    public static Avatar.BaseAvatar ToOwn(this Profile.BaseAvatarInfo avatar) => avatar switch
    {
        Profile.MetaAvatarInfo meta => new Avatar.MetaAvatar { avatarKey = meta.avatarKey },
        Profile.UrlAvatarInfo picture => new Avatar.UrlAvatar { url = picture.url },
        _ => new Avatar.EmptyAvatar(),
    };

    /// <summary>
    /// Reads the assistant at once, so a caller that may have none has to ask with ?. first.
    /// </summary>
    public static Assistant ToOwn(this Profile.AssistantInfo assistant) => new()
    {
        key = assistant.key,
        energyValue = assistant.energyValue,
        maxEnergyValue = assistant.maxEnergyValue,
        additionalEnergyCount = assistant.additionalEnergyCount,
        isEnoughCharge = assistant.isEnoughCharge,
        level = assistant.level,
        abilityKey = assistant.abilityKey,
    };

    /// <summary>
    /// Buffs and effects keep their number and order, but in new arrays, so replacing an element in
    /// the profile later does not show here.
    /// </summary>
    public static Booster ToOwn(this Profile.CoreParametersBoosterInfo booster) => new()
    {
        key = booster.key,
        rarity = booster.rarity,
        buffs = Array.ConvertAll(booster.buffs,
            buff => new Booster.Buff { key = buff.key, levelIndex = buff.levelIndex, effects = Array.ConvertAll(buff.effects, ToOwn) }),
    };

    /// <summary>
    /// Chosen by the effect's run-time type. A kind that has no arm here throws, so a new kind
    /// needs one before a profile may carry it.
    /// </summary>
    private static Booster.Buff.BaseEffect ToOwn(Shown.BaseEffect effect)
    {
        // Typed as the common base, so that isActive and value can be set once below instead of in
        // each arm.
        Booster.Buff.BaseCoreParameterEffect own = effect switch
        {
            Shown.FirstStrikeForceEffect => new Booster.Buff.FirstStrikeForceEffect { key = effect.key },
            Shown.SpinEffect => new Booster.Buff.SpinEffect { key = effect.key },
            Shown.BounceEffect => new Booster.Buff.BounceEffect { key = effect.key },
            Shown.AccuracyEffect => new Booster.Buff.AccuracyEffect { key = effect.key },
            Shown.AccuracyPredictEffect => new Booster.Buff.AccuracyPredictEffect { key = effect.key },
            Shown.BouncePredictEffect => new Booster.Buff.BouncePredictEffect { key = effect.key },
            Shown.FirstStrikeProbabilityEffect => new Booster.Buff.FirstStrikeProbabilityEffect { key = effect.key },
            _ => throw new ArgumentOutOfRangeException(nameof(effect), effect, null),
        };
        (own.isActive, own.value) = (effect.isActive, ((Shown.BaseCoreParameterEffect)effect).value);
        return own;
    }
}
