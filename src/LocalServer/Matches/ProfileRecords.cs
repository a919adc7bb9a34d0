/*
 * Copies the parts of a Profile into the records of three protocols: a club match opponent, an
 * event opponent, and what players are told of themselves. Avatars and assistants are copied by
 * hand, since their fields differ from one record to the next. Booster effects go through
 * ToNamesake instead, which finds the matching class by name through reflection. A renamed effect
 * class or field therefore still compiles and fails only when a booster with that effect is
 * copied.
 */
using Assistant = Common.Matchmaking.Protocols.Assistant.ServerContext.Assistant;
using Avatar = Common.Matchmaking.Protocols.Avatar.ServerContext;
using Booster = Common.Matchmaking.Protocols.CoreParametersBooster.ServerContext.CoreParametersBooster;
using Finder = Common.GameplayProtocols.Player.MatchFinder;
using Found = Common.GameplayProtocols.Player.Matchmaking;

namespace LocalServer.Matches;

/// <summary>A profile's parts in the other records that carry them: to their own player, and to whoever found that player.</summary>
internal static class ProfileRecords
{
    /// <summary>
    /// An absent assistant or booster stays null, and an avatar of no known kind becomes an
    /// EmptyAvatar. The assistant's additionalEnergyCount is not passed on here, while ToOwn does
    /// copy it.
    /// </summary>
    public static Found.ClubMatchOpponentInfo ToClubOpponent(this Profile profile) => new()
    {
        nickname = new() { value = profile.nickname.value, isPremium = profile.nickname.isPremium },
        avatar = profile.avatar switch
        {
            Profile.MetaAvatarInfo meta => new Found.MetaAvatar { avatarKey = meta.avatarKey },
            Profile.UrlAvatarInfo picture => new Found.UrlAvatar { url = picture.url },
            _ => new Found.EmptyAvatar(),
        },
        clubPoints = profile.clubPoints,
        accountProgressLevelIndex = profile.accountProgressLevelIndex,
        leagueIndex = profile.leagueIndex,
        cuesCollectionRank = profile.cuesCollectionRank,
        vipBrawlCrownKey = profile.vipBrawlCrownKey,
        assistant = profile.assistant is not { } assistant ? null : new()
        {
            key = assistant.key,
            energyValue = assistant.energyValue,
            maxEnergyValue = assistant.maxEnergyValue,
            isEnoughCharge = assistant.isEnoughCharge,
            level = assistant.level,
            abilityKey = assistant.abilityKey,
        },
        coreParametersBooster = profile.coreParametersBooster is not { } booster ? null : new()
        {
            key = booster.key,
            rarity = booster.rarity,
            buffs = Array.ConvertAll(booster.buffs, buff => new Found.CoreParametersBooster.Buff
            {
                key = buff.key,
                levelIndex = buff.levelIndex,
                effects = Array.ConvertAll(buff.effects, ToNamesake<Found.CoreParametersBooster.BaseEffect>),
            }),
        },
    };

    /// <summary>No assistant comes along to an event.</summary>
    public static Finder.OpponentInfo ToEventOpponent(this Profile profile) => new()
    {
        nickname = new() { value = profile.nickname.value, isPremium = profile.nickname.isPremium },
        avatar = profile.avatar switch
        {
            Profile.MetaAvatarInfo meta => new Finder.MetaAvatar { avatarKey = meta.avatarKey },
            Profile.UrlAvatarInfo picture => new Finder.UrlAvatar { url = picture.url },
            _ => new Finder.EmptyAvatar(),
        },
        clubPoints = profile.clubPoints,
        accountProgressLevelIndex = profile.accountProgressLevelIndex,
        leagueIndex = profile.leagueIndex,
        cuesCollectionRank = profile.cuesCollectionRank,
        vipBrawlCrownKey = profile.vipBrawlCrownKey,
        coreParametersBooster = profile.coreParametersBooster is not { } booster ? null : new()
        {
            key = booster.key,
            rarity = booster.rarity,
            buffs = Array.ConvertAll(booster.buffs, buff => new Finder.CoreParametersBooster.Buff
            {
                key = buff.key, levelIndex = buff.levelIndex, effects = Array.ConvertAll(buff.effects, ToNamesake<Finder.CoreParametersBooster.BaseEffect>),
            }),
        },
    };

    /// <summary>
    /// Falls back to EmptyAvatar for null as well, because a type pattern does not match null.
    /// </summary>
    public static Avatar.BaseAvatar ToOwn(this Profile.BaseAvatarInfo avatar) => avatar switch
    {
        Profile.MetaAvatarInfo meta => new Avatar.MetaAvatar { avatarKey = meta.avatarKey },
        Profile.UrlAvatarInfo picture => new Avatar.UrlAvatar { url = picture.url },
        _ => new Avatar.EmptyAvatar(),
    };

    /// <summary>
    /// Carries the additional energy too, which the opponent's record leaves out. The assistant
    /// must not be null.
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
    /// Needs a booster that is not null. The buffs and effects are new objects in new arrays, in
    /// the same order, so isActive is as it was at the time of the call.
    /// </summary>
    public static Booster ToOwn(this Profile.CoreParametersBoosterInfo booster) => new()
    {
        key = booster.key,
        rarity = booster.rarity,
        buffs = Array.ConvertAll(booster.buffs, buff => new Booster.Buff
        {
            key = buff.key,
            levelIndex = buff.levelIndex,
            effects = Array.ConvertAll(buff.effects, ToNamesake<Booster.Buff.BaseEffect>),
        }),
    };

    /// <summary>Each protocol declares the same seven kinds of effect anew, beside their base and with the same names.</summary>
    private static TEffect ToNamesake<TEffect>(object effect)
    {
        // Looks beside the base for a class with the effect's own name. For Finder's BaseEffect
        // and a SpinEffect from the profile, that is the SpinEffect nested in Finder's
        // CoreParametersBooster. The target classes have to be public and nested there, or the
        // lookup gives null and the next line throws.
        var kind = typeof(TEffect).DeclaringType!.GetNestedType(effect.GetType().Name)!;
        // Needs a constructor without parameters.
        var namesake = Activator.CreateInstance(kind)!;
        // Goes by the target's public fields, inherited ones included. Each must exist in the
        // source under the same name and with a type that fits, or the copy throws. A field that
        // only the source has is left out without notice, and properties are not copied.
        foreach (var field in kind.GetFields())
            field.SetValue(namesake, effect.GetType().GetField(field.Name)!.GetValue(effect));
        // The cast holds only if the class found derives from TEffect; sharing the name is not
        // enough.
        return (TEffect)namesake;
    }
}
