using Common.GameplayProtocols.Player.ClubMatch;
using Finder = Common.GameplayProtocols.Player.MatchFinder;
using Found = Common.GameplayProtocols.Player.Matchmaking;
using Profile = Common.Matchmaking.Protocols.OpponentProfile.ServerContext;

namespace Client.Scenarios.ClubMatch;

/// <summary>Whoever sits at the other side of the table, however a server has described them.</summary>
public record Opponent(
    Opponent.Nickname nickname, Opponent.BaseAvatar avatar, int rating, int accountProgressLevelIndex, int leagueIndex, int cuesCollectionRank,
    string? vipBrawlCrownKey)
{
    public Assistant? assistant { get; init; }
    public string? coreParametersBoosterKey { get; init; }

    /// <summary>As a search has found them.</summary>
    public static Opponent Of(Found.ClubMatchOpponentInfo found) => new(
        new(found.nickname.value, found.nickname.isPremium),
        found.avatar switch
        {
            Found.EmptyAvatar => new EmptyAvatar(),
            Found.UrlAvatar avatar => new UrlAvatar(avatar.url),
            Found.MetaAvatar avatar => new MetaAvatar(avatar.avatarKey),
            _ => throw new ArgumentOutOfRangeException(nameof(found), found.avatar, null),
        },
        found.clubPoints, found.accountProgressLevelIndex, found.leagueIndex, found.cuesCollectionRank, found.vipBrawlCrownKey)
    {
        assistant = found.assistant is { } their ? new(their.key, their.energyValue, their.maxEnergyValue, 0, their.isEnoughCharge, their.level) : null,
        coreParametersBoosterKey = found.coreParametersBooster?.key,
    };

    /// <summary>As the search of an event has found them.</summary>
    public static Opponent Of(Finder.OpponentInfo found) => new(
        new(found.nickname.value, found.nickname.isPremium),
        found.avatar switch
        {
            Finder.EmptyAvatar => new EmptyAvatar(),
            Finder.UrlAvatar avatar => new UrlAvatar(avatar.url),
            Finder.MetaAvatar avatar => new MetaAvatar(avatar.avatarKey),
            _ => throw new ArgumentOutOfRangeException(nameof(found), found.avatar, null),
        },
        found.clubPoints, found.accountProgressLevelIndex, found.leagueIndex, found.cuesCollectionRank, found.vipBrawlCrownKey)
    {
        coreParametersBoosterKey = found.coreParametersBooster?.key,
    };

    /// <summary>As a match server knows them.</summary>
    public static Opponent Of(Profile profile) => new(
        new(profile.nickname.value, profile.nickname.isPremium),
        profile.avatar switch
        {
            Profile.EmptyAvatarInfo => new EmptyAvatar(),
            Profile.UrlAvatarInfo avatar => new UrlAvatar(avatar.url),
            Profile.MetaAvatarInfo avatar => new MetaAvatar(avatar.avatarKey),
            _ => throw new ArgumentOutOfRangeException(nameof(profile), profile.avatar, null),
        },
        profile.clubPoints, profile.accountProgressLevelIndex, profile.leagueIndex, profile.cuesCollectionRank, profile.vipBrawlCrownKey)
    {
        assistant = profile.assistant is { } their
            ? new(their.key, their.energyValue, their.maxEnergyValue, their.additionalEnergyCount, their.isEnoughCharge, their.level) : null,
        coreParametersBoosterKey = profile.coreParametersBooster?.key,
    };

    public sealed record Nickname(string value, bool isPremium);

    public sealed record Assistant(string assistantKey, int energyValue, int maxEnergyValue, int additionalEnergyCount, bool isEnoughCharge, int level);

    public abstract record BaseAvatar;

    public sealed record EmptyAvatar : BaseAvatar;

    public sealed record UrlAvatar(string url) : BaseAvatar;

    public sealed record MetaAvatar(string avatarKey) : BaseAvatar;
}

/// <summary>An opponent whom this device plays.</summary>
public sealed record ClubMatchPlayer : Opponent
{
    public ClubMatchPlayer(BotOpponentParticipant bot) : base(
        new(bot.nickname.value, bot.nickname.isPremium), ConvertContextAvatar(bot.avatar),
        bot.rating, bot.accountProgressLevelIndex, bot.leagueIndex, bot.cuesCollectionRank, bot.vipBrawlCrownKey)
    {
        (aiDifficulty, actualClubIndex, cue, reactions) = (bot.difficulty, bot.actualClubIndex, bot.cue, bot.reactions);
        assistant = bot.assistant is { } its ? new(its.key, its.energyValue, its.maxEnergyValue, its.additionalEnergyCount, its.isEnoughCharge, its.level) : null;
        coreParametersBoosterKey = bot.coreParametersBoosterKey;
    }

    public float aiDifficulty { get; }

    /// <summary>The club that the bot plays for, which decides its manner. It need not be the one of the match.</summary>
    public int actualClubIndex { get; }
    public BaseOpponentParticipant.Cue cue { get; }
    public BaseOpponentParticipant.Reactions reactions { get; }

    private static BaseAvatar ConvertContextAvatar(BaseOpponentParticipant.BaseAvatar avatar) => avatar switch
    {
        BaseOpponentParticipant.EmptyAvatar => new EmptyAvatar(),
        BaseOpponentParticipant.UrlAvatar picture => new UrlAvatar(picture.url),
        BaseOpponentParticipant.MetaAvatar own => new MetaAvatar(own.avatarKey),
        _ => throw new ArgumentOutOfRangeException(nameof(avatar), avatar, null),
    };
}
