using Common.DataTypes;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.LeaguesPerks;
using QuarnMobile.MathHelpers;

namespace LocalServer.Features;

/// <param name="isOn">Else no week is ever held.</param>
/// <param name="entranceLock">So long before a week's end nobody joins it any more.</param>
/// <param name="resultDelay">From a week's end to its result.</param>
/// <param name="leagues">Lowest first.</param>
[ContentFile("Server/Leagues")]
public sealed record LeaguesConfig(
    bool isOn, int requiredClubPoints, string eventKey, Schedule schedule, TimeSpan entranceLock, TimeSpan resultDelay, LeaguesConfig.League[] leagues) : IChecked
{
    public int topIndex => leagues.Length - 1;

    public void Check(Content content)
    {
        Content.Require(schedule.isSound && leagues.Length > 0 && leagues[0].fallFrom == null && leagues[^1].riseUpTo == null, "nobody leaves the ladder at either end");
        Content.Require(leagues.All(league => league.mark > 0 && league.listed <= league.members));
        var bots = content.Get<Bots.Config>();
        Content.Require(
            leagues.SkipLast(1).All(league => league.members <= bots.nicknames.Length) && leagues[^1].members < bots.champions.Length,
            "each bot has a name, and one is to spare");
        Content.Require(leagues.SelectMany(league => league.bonusCards.Values).All(cards => cards > 0), "no perk is empty");
        Content.Require(
            leagues.SelectMany(league => league.rewards).SelectMany(reward => reward.goods)
                .All(good => good is SoftCurrencyGoodConfig or HardCurrencyGoodConfig or LootBoxGoodConfig or LootBoxPackGoodConfig),
            "a row can show only chips, gems and boxes");
    }

    /// <param name="mark">What the bots aim at. Below the top league, whoever reaches it is promoted at once.</param>
    /// <param name="members">Of a division, with the player.</param>
    /// <param name="listed">The best of them stand on the board.</param>
    public sealed record League(
        long mark, int members, int listed, Multiplier experience, Dictionary<CueRarity, int> bonusCards,
        PlacesReward[] rewards, int? riseUpTo = null, int? fallFrom = null)
    {
        public BasePerk[] perks => [new AccountProgressPerk { multiplier = experience }, new LootBoxCardsPerk { cardsBonuses = bonusCards }];
    }

    public sealed record PlacesReward(int from, int to, IGoodConfig[] goods);
}

public static class PlacesRewards
{
    public static IGoodConfig[] GetGoods(this LeaguesConfig.PlacesReward[] rewards, long place) =>
        Array.Find(rewards, reward => reward.from <= place && place <= reward.to)?.goods ?? [];
}
