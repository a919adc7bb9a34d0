using Client.Ui.MatchResult;
using Client.Ui.SearchOpponent;
using Client.Ui.Views.Equipment;
using Client.Ui.Views.Equipment.CoreParametersBoosters;
using Common.Ui.Views;

namespace Client.Scenarios.ClubMatch;

/// <summary>How an opponent is shown before, at and after the table.</summary>
public static class OpponentViews
{
    public static ProfileAvatarView GetOpponentAvatar(this ScenariosContext scenarios, Opponent opponent)
        => scenarios.GetAvatarView(opponent.avatar, opponent.cuesCollectionRank, opponent.vipBrawlCrownKey);

    public static ProfileAvatarView GetAvatarView(this ScenariosContext scenarios, Opponent.BaseAvatar avatar, int cuesCollectionRank, string? vipBrawlCrownKey) => new()
    {
        avatarProvider = avatar switch
        {
            Opponent.EmptyAvatar => scenarios.playerAvatar.CreatePlaceholderAvatar(),
            Opponent.UrlAvatar picture => scenarios.playerAvatar.CreateUrlAvatar(picture.url),
            Opponent.MetaAvatar own => scenarios.playerAvatar.CreateAvatarFromKey(own.avatarKey),
            _ => throw new ArgumentOutOfRangeException(nameof(avatar), avatar, null),
        },
        frame = scenarios.playerAvatar.GetAvatarFrameSprite(cuesCollectionRank),
        vipBrawlCrown = scenarios.playerAvatar.GetCrownView(vipBrawlCrownKey),
    };

    public static void FillSearchCard(this ScenariosContext scenarios, ParticipantCardWidget card, Opponent opponent, long bet) => card.SetParameters(
        new(opponent.nickname.value, opponent.nickname.isPremium), scenarios.GetOpponentAvatar(opponent), opponent.rating, bet, opponent.accountProgressLevelIndex,
        scenarios.newestLeaguesViewModel.GetLevelBackgroundPrefab(opponent.leagueIndex),
        assistantView: scenarios.GetOpponentAssistantView(opponent),
        boosterView: scenarios.GetBoosterView(opponent));

    public static BoosterView? GetBoosterView(this ScenariosContext scenarios, Opponent opponent)
        => string.IsNullOrEmpty(opponent.coreParametersBoosterKey) ? null : scenarios.coreParametersBoostersViewModel.GetBoosterView(opponent.coreParametersBoosterKey);

    /// <summary>The player's card across from it, as the player stands now.</summary>
    public static MatchResultMenu.Participant GetOwnResultCard(this ScenariosContext scenarios) => new(
        new(scenarios.player.nicknameModel.nickname, scenarios.player.premiumNicknameModel.isActive), scenarios.playerAvatar.CreateCurrentProfileAvatar(),
        scenarios.player.clubsModel.GetTotalPoints(), scenarios.player.accountProgressModel.levelIndex)
    {
        levelBackground = scenarios.newestLeaguesViewModel.GetPlayerLevelBackgroundPrefab(),
    };

    public static MatchResultMenu.Participant GetResultCard(this ScenariosContext scenarios, Opponent opponent) => new(
        new(opponent.nickname.value, opponent.nickname.isPremium), scenarios.GetOpponentAvatar(opponent), opponent.rating, opponent.accountProgressLevelIndex)
    {
        levelBackground = scenarios.newestLeaguesViewModel.GetLevelBackgroundPrefab(opponent.leagueIndex),
        assistant = scenarios.GetOpponentAssistantView(opponent),
    };

    /// <summary>One without energy isn't shown.</summary>
    public static AssistantView? GetOpponentAssistantView(this ScenariosContext scenarios, Opponent opponent)
        => opponent.assistant is not { isEnoughCharge: true } assistant ? null : scenarios.assistantViewModel.CreateAssistantView(assistant.assistantKey, new()
        {
            isAssistantOwned = true,
            isSelected = true,
            isWatched = true,
            energyValue = assistant.energyValue,
            maxEnergy = assistant.maxEnergyValue,
            additionalEnergyCount = assistant.additionalEnergyCount,
            level = assistant.level,
        });
}
