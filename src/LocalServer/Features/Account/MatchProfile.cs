using Common.DataTypes;
using LocalServer.Matches;

namespace LocalServer.Features;

/// <summary>The feature has something to show to an opponent: points, a league, a crown, an assistant or a booster.</summary>
public interface IShowsInMatches
{
    void Fill(Profile profile);
}

/// <summary>What the player brings to a live match.</summary>
public sealed class MatchProfile : Feature
{
    /// <summary>What any cue can do without a charge: as much as the one that needs none.</summary>
    public CueLevelSpecification emptyCue => Get<Cues>().GetParameters(Get<Cues>().startingCueKey);

    public const int NoLeague = -1;

    public PlayerEntrant Enter()
    {
        var (cueKey, deck) = (Get<Deck>().state.cueKey, Get<Reactions>().state.deck);
        var profile = new Profile
        {
            nickname = new() { value = Get<Nickname>().state.nickname, isPremium = Get<PremiumNickname>().state.isActive },
            avatar = Get<Avatar>().state.key is { } key ? new Profile.MetaAvatarInfo { avatarKey = key } : new Profile.UrlAvatarInfo { url = Get<Avatar>().url! },
            accountProgressLevelIndex = Get<AccountProgress>().state.levelIndex,
            leagueIndex = NoLeague,
            cuesCollectionRank = Get<CuesCollectionProgression>().state.rankIndex,
            cue = new() { key = cueKey, levelIndex = Get<Cues>().GetLevelIndex(cueKey) },
            reactions = new() { emojiKeys = [.. deck.emojiSlots], phraseKeys = [.. deck.phraseSlots] },
        };
        foreach (var feature in account.All<IShowsInMatches>())
            feature.Fill(profile);
        return new PlayerEntrant(account, profile, Get<Cues>().GetParameters(cueKey), emptyCue);
    }
}
