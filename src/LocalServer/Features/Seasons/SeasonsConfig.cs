using Common.GameplayConfigs.Player.Goods;
using Common.GameplayConfigs.Player.Prices;
using QuarnMobile.MathHelpers;

namespace LocalServer.Features;

/// <param name="isOn">Else there are no seasons and no missions.</param>
/// <param name="purchaseLock">So long before the end the pass is no longer offered.</param>
/// <param name="progressStages">Whoever reaches one of them without the pass is shown what it would bring.</param>
/// <param name="bonusVariants">One of them comes for every <paramref name="tokensPerBonus"/> beyond the last stage.</param>
/// <param name="seasons">They take turns.</param>
[ContentFile("Server/Seasons")]
public sealed record SeasonsConfig(
    bool isOn, int requiredClubPoints, Schedule schedule, int tokensPerStage, int premiumEvery, HardCurrencyPriceConfig stagePrice,
    IapPriceConfig passPrice, IapPriceConfig bundlePrice, int bundleStages, TimeSpan purchaseLock, int[] progressStages,
    SeasonsConfig.Store matchStore, Multiplier assistantMultiplier, int tokensPerBonus, IGoodConfig[] bonusVariants,
    TimeSpan letterLife, SeasonsConfig.Offer lastChance, SeasonsConfig.Stage[] stages, SeasonsConfig.Season[] seasons) : IChecked
{
    public int lastStageTokens => GetThreshold(stages.Length - 1);

    public int GetThreshold(int stageIndex) => stageIndex * tokensPerStage;

    public int CountReachedStages(int tokens) => Math.Min(tokens / tokensPerStage + 1, stages.Length);

    public int CountBonusLevels(int tokens) => Math.Max(0, tokens - lastStageTokens) / tokensPerBonus;

    /// <summary>As the player counts them. A clock that runs before the first one counts only those that take turns.</summary>
    public int GetNumber(int occurrence) => Math.Max(occurrence, GetIndex(occurrence)) + 1;

    public string GetKey(int occurrence) => seasons[GetIndex(occurrence)].key;

    public IGoodConfig[] GetBasicLine() => Array.ConvertAll(stages, stage => stage.basic);

    public IGoodConfig[] GetPassLine(int occurrence) => [.. stages.Select((stage, index) => stage.pass ?? seasons[GetIndex(occurrence)].ownRewards[index])];

    public void Check(Content content)
    {
        Content.Require(schedule.isSound && tokensPerStage > 0 && premiumEvery > 0 && tokensPerBonus > 0);
        Content.Require(matchStore is { size: > 0, refill: > 0 } && matchStore.refillTime > TimeSpan.Zero);
        Content.Require(seasons.Length > 0 && bonusVariants.Length > 0 && stages.Length > lastChance.fromStage);
        Content.Require(letterLife < schedule.period * seasons.Length, "a season's letter is gone before its key recurs");
        var gaps = Enumerable.Range(0, stages.Length).Where(index => stages[index].pass == null).ToHashSet();
        Content.Require(seasons.All(season => gaps.SetEquals(season.ownRewards.Keys)), "each season fills the gaps of the pass line");
        Content.Require(
            !GetBasicLine().Concat(bonusVariants).Concat(Enumerable.Range(0, seasons.Length).SelectMany(GetPassLine))
                .Any(good => good is SeasonTokenGoodConfig or RandomCueGoodConfig or RandomHardCurrencyGoodConfig),
            "no reward is a season token, a random cue or random gems");
        Content.Require(
            new[] { passPrice, bundlePrice, lastChance.price }.All(price => content.Get<Products>().products.ContainsKey(price.iapKey)),
            "the store has the products");
    }

    private int GetIndex(int occurrence) => (occurrence % seasons.Length + seasons.Length) % seasons.Length;

    /// <summary>The tokens that wins can take.</summary>
    public sealed record Store(int size, int refill, TimeSpan refillTime);

    public sealed record Offer(IapPriceConfig price, int fromStage, TimeSpan life);

    /// <param name="pass">None where each season has a reward of its own.</param>
    public sealed record Stage(IGoodConfig basic, IGoodConfig? pass = null);

    /// <param name="ownRewards">By stage.</param>
    public sealed record Season(string key, Dictionary<int, IGoodConfig> ownRewards);
}
