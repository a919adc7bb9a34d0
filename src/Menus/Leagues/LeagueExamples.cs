using Art.Avatars;
using Client.Ui.Goods;
using Client.Ui.MatchShows;
using Client.Ui.Views;
using Client.Ui.Views.Goods;
using Client.Ui.Views.Leagues;
using Client.Ui.Views.Leagues.Perks;
using Common.DataTypes;
using Common.Localization;

namespace Client.Ui.Leagues;

/// <summary>For the gallery.</summary>
internal static class LeagueExamples
{
    private const int PlayerIndex = 5;
    private static readonly string[] _animals = ["fox", "cat", "bear", "owl", "frog", "panda", "lion"];
    private static readonly string[] _names = ["Marlowe", "Ottoline", "Bao", "Old Tom", "Juno", "Lucky Lou", "Imara"];

    public static IDynamicDataProvider<TimeSpan> timeLeft => new ConstantDataProvider<TimeSpan>(TimeSpan.FromHours(62));
    public static LeagueRewardView reward => new() { goods = [new SoftCurrencyGoodView { delta = 5000 }, new HardCurrencyGoodView { delta = 20 }, GoodExamples.lootBox] };

    public static LeagueInfoView[] leagues =>
    [
        .. LeagueLook.CreateAll().Select((look, index) => look.ToView(Texts.Get(look.nameLocalizationKey),
        [
            new AccountProgressPerkView { multiplier = new(1.05m + .05m * index, default) },
            new LootBoxPerkView { cardsBonuses = new() { [CueRarity.Common] = index + 1 } }
        ]))
    ];

    public static LeagueMenu.Context board => new(
        leagues, 1,
        new()
        {
            leagueMembersView = new()
            {
                promotionZoneMemberViews = Members(0, 5), defaultZoneMemberViews = Members(5, 10),
                demotionZoneMemberViews = [.. Members(15, 2), .. FreePlaces(17, 3)],
            },
            timeProvider = timeLeft,
            upLeagueName = "Gold",
            downLeagueName = "Bronze",
            pointsToForceUp = 25000
        },
        new() { leagueMembersView = new() { defaultZoneMemberViews = Members(0, 5) } },
        Member(PlayerIndex, isPlayer: true), MatchShowExamples.Avatar("fox"), isPlayerOnBoard: true, isPlayerOnTop: false);

    public static LeagueMemberView Member(int placeIndex, bool isPlayer) => new()
    {
        avatar = MatchShowExamples.Avatar(_animals[placeIndex % _animals.Length]),
        nickName = _names[placeIndex % _names.Length],
        levelIndex = 11,
        isPlayer = isPlayer,
        needShield = isPlayer,
        positionInfoView = new() { placeIndex = placeIndex, score = 20000 - 950 * placeIndex, reward = placeIndex < 3 ? reward : null }
    };

    private static IEnumerable<BaseLeagueMemberView> FreePlaces(int from, int count) => Enumerable.Range(from, count)
        .Select(index => new EmptyLeagueMemberView { avatar = MatchShowExamples.Avatar(Avatars.Placeholder), positionInfoView = new() { placeIndex = index } });

    private static BaseLeagueMemberView[] Members(int from, int count) => [.. Enumerable.Range(from, count).Select(index => Member(index, index == PlayerIndex))];
}
