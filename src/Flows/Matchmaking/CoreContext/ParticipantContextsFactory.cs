/*
 * Fills the per-player arrays of a match context from the server's initial data. The local
 * player's values lie at the top level of that data and the opponent's in a nested profile, often
 * under a different shape, so each pair is read separately and then ordered by seat. Keys are
 * resolved to icons, names and prefabs through the view models of the scenarios context. Fill
 * drives the whole process, and the private methods build one player's part.
 */
using Client.Scenarios.ClubMatch;
using Common.Core.Components.DataTypes;
using Common.Core.Pool8.Api;
using Avatar = Common.Matchmaking.Protocols.Avatar.ServerContext;
using ServerContext = Common.Matchmaking.Protocols.ClientInitializer.ServerContext;

namespace Client.Scenarios.Matchmaking.CoreContext;

/// <summary>The server sends keys and numbers of the two players; this looks up their pictures and names.</summary>
internal sealed class ParticipantContextsFactory(ScenariosContext scenarios)
{
    /// <summary>
    /// Writes into the given context and returns nothing; each array it sets has exactly two
    /// entries.
    /// </summary>
    public void Fill(BaseMatchContext context, ServerContext own)
    {
        var other = own.opponentProfile;
        context.cueViewContexts = BySeat(
            scenarios.CreateMatchCue<BaseMatchContext.CueViewContext>(own.cue.key, own.cue.levelIndex),
            scenarios.CreateMatchCue<BaseMatchContext.CueViewContext>(other.cue.key, other.cue.levelIndex));
        context.nicknameContexts = BySeat<NicknameContext>(
            new() { value = own.nickname.value, isPremium = own.nickname.isPremium },
            new() { value = other.nickname.value, isPremium = other.nickname.isPremium });
        context.reactionsContexts = BySeat(
            CreateReactions(own.reactions.emojiKeys, own.reactions.phraseKeys), CreateReactions(other.reactions.emojiKeys, other.reactions.phraseKeys));
        context.clubsContexts = BySeat<ClubsContext>(new() { clubPoints = own.clubs.clubPoints }, new() { clubPoints = other.clubPoints });
        context.accountProgressContexts = BySeat<AccountProgressContext>(
            new() { levelIndex = own.accountProgress.levelIndex }, new() { levelIndex = other.accountProgressLevelIndex });
        // The player's avatar is converted to the opponent's record family first, and its view
        // also takes the collection rank and crown key. The opponent's goes through Opponent.Of,
        // which takes the whole profile.
        context.avatarViews = BySeat(
            scenarios.GetAvatarView(Convert(own.avatar.avatar), own.cueCollectionRank.index, own.vipBrawl.currentCrownKey),
            scenarios.GetOpponentAvatar(Opponent.Of(other)));
        // For the assistants set next, a player without one gets an empty context and not null, so
        // the array keeps both seats.
        context.leagueContexts = BySeat(CreateLeague(own.league.index), CreateLeague(other.leagueIndex));
        context.assistantContexts = BySeat(
            own.assistant.assistant is { } mine
                ? CreateAssistant(mine.key, mine.energyValue, mine.maxEnergyValue, mine.additionalEnergyCount, mine.isEnoughCharge, mine.level)
                : new(),
            other.assistant is { } theirs
                ? CreateAssistant(theirs.key, theirs.energyValue, theirs.maxEnergyValue, theirs.additionalEnergyCount, theirs.isEnoughCharge, theirs.level)
                : new());
        // One factory serves both players; the overload is picked by the record type, and a
        // missing booster gives an empty context.
        var boosters = new CoreParametersBoosterContextFactory(scenarios.coreParametersBoostersViewModel);
        context.coreParametersBoosterContexts = BySeat(
            boosters.Create(own.coreParametersBooster.coreParametersBooster), boosters.Create(other.coreParametersBooster));

        // Puts the pair in seat order, so that an array position is a seat in the match. With
        // inMatchIndex 0 the local player comes first; with 1 the array is [opponent, player].
        // Pass the local player first, since swapped arguments would compile and show each
        // player's data at the other's seat.
        T[] BySeat<T>(T player, T opponent) => own.inMatchIndex == 0 ? [player, opponent] : [opponent, player];
    }

    private LeagueContext CreateLeague(int index) =>
        new() { index = index, accountLevelBackgroundPrefab = scenarios.newestLeaguesViewModel.GetLevelBackgroundPrefab(index) };

    /// <summary>
    /// Takes loose values because the assistants of the player and of the opponent are read from
    /// different records. The key is used only to look up the name and the two icons and is not
    /// stored.
    /// </summary>
    private AssistantContext CreateAssistant(string key, int energy, int maxEnergy, int additionalEnergy, bool isEnoughCharge, int level) => new()
    {
        assistant = new()
        {
            energyValue = energy,
            maxEnergyValue = maxEnergy,
            additionalEnergyCount = additionalEnergy,
            isEnoughCharge = isEnoughCharge,
            level = level,
            localizedName = scenarios.assistantBaseViewModel.GetAssistantShortName(key),
            assistantBigIcon = scenarios.assistantBaseViewModel.GetAssistantIcon(key),
            abilityIcon = scenarios.assistantBaseViewModel.GetAbilityIcon(key),
        },
    };

    /// <summary>
    /// Key and looked-up picture or phrase are stored together, in the order in which the server
    /// listed the keys.
    /// </summary>
    private ReactionsContext CreateReactions(string[] emojiKeys, string[] phraseKeys)
    {
        var reactions = scenarios.reactionsCollectionViewModel;
        return new()
        {
            emojiContexts = [.. emojiKeys.Select(key => new ReactionsContext.EmojiContext { emojiKey = key, emojiIcon = reactions.GetEmojiImage(key) })],
            phraseContexts
                = [.. phraseKeys.Select(key => new ReactionsContext.PhraseContext { phraseKey = key, phraseLocalized = reactions.GetPhraseLocalized(key) })],
        };
    }

    /// <summary>
    /// Only the local player's avatar passes through here. An empty avatar is a case of its own,
    /// while a kind not listed throws and stops the context from being filled.
    /// </summary>
    private static Opponent.BaseAvatar Convert(Avatar.BaseAvatar avatar) => avatar switch
    {
        Avatar.EmptyAvatar => new Opponent.EmptyAvatar(),
        Avatar.UrlAvatar picture => new Opponent.UrlAvatar(picture.url),
        Avatar.MetaAvatar own => new Opponent.MetaAvatar(own.avatarKey),
        _ => throw new ArgumentOutOfRangeException(nameof(avatar), avatar, null),
    };
}
