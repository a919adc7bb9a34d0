/*
 * Carries the chosen assistant and booster through a match and works out what they bring. Begin
 * copies the choice from Deck into state, the reckoning adds bonuses to the settlement, and the
 * settling grants the extra box and calls End. End spends the booster and the energy and clears
 * the note, so whatever reads the note must run before it. For bot matches it also draws who
 * breaks and credits the bot's assistant.
 */
using Common.Core.Pool8Match.Boosters;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.AssistantsProgression;
using Common.GameplayProtocols.Player.CoreParametersBoosters;
using ParticipantReward = Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext.ParticipantReward;

namespace LocalServer.Features;

/// <summary>
/// The assistant and the booster that go into a match. <see cref="Begin"/> notes them and spends nothing; <see cref="End"/> trusts that note alone.
/// Club matches call both by their events.
/// </summary>
public sealed class MatchEquipment(Assistants.Config assistants, Boosters.Config boosters, Clubs.Config clubs) : Feature<MatchEquipment.State>, IShowsInMatches,
    IHears<ClubMatchEntered>, IHears<ClubMatchReckoned>, IHears<ClubMatchSettled>, IHears<BotMatchStarted>, IHears<BotMatchFinished>
{
    /// <summary>
    /// An assistant that had no energy at Begin is still shown in the profile, but it earns no
    /// bonus or points and is charged nothing.
    /// </summary>
    private string? activeAssistantKey => state.isAssistantActive ? state.assistantKey : null;

    public void Begin(bool withAssistant)
    {
        var deck = Get<Deck>().state;
        var assistantKey = withAssistant ? deck.assistantKey : null;
        // The whole state is replaced, the last bot's key included, so BotMatchStarted has to be
        // heard after Begin or its note is lost.
        state = new()
        {
            assistantKey = assistantKey,
            isAssistantActive = assistantKey != null && Get<Assistants>().GetEnergy(assistantKey) > 0,
            boosterKey = deck.coreParametersBoosterKey
        };
    }

    public void End(bool isWon)
    {
        // The count is checked again because the booster may have gone since Begin; then nothing
        // is taken and the match still ends.
        if (state.boosterKey is { } boosterKey && Get<Boosters>().GetCount(boosterKey) > 0)
            Get<Economy>().Take(new CoreParametersBoosterGoodConfig(boosterKey, 1));
        if (activeAssistantKey is { } assistantKey)
        {
            Get<Assistants>().ConsumeAssistantEnergy(assistantKey);
            Get<Assistants>().AddAssistantPoints(assistantKey, GetPoints(isWon));
        }
        // The bot's key outlives the reset so that BotMatchFinished can still read it after End.
        state = new() { botAssistantKey = state.botAssistantKey };
    }

    public void Fill(Profile profile)
    {
        profile.assistant = state.assistantKey is { } assistantKey ? Get<Assistants>().ToProfile(assistantKey) : null;
        profile.coreParametersBooster = state.boosterKey is { } boosterKey ? boosters.ToProfile(boosterKey) : null;
    }

    public void On(ClubMatchEntered entered)
    {
        Begin(withAssistant: true);
        entered.deck.coreParametersBoosterKey = state.boosterKey;
        // A drained assistant is sent with isEnoughCharge false, not left out.
        entered.deck.playerAssistant = state.assistantKey is { } key ? new() { assistantKey = key, isEnoughCharge = state.isAssistantActive } : null;
    }

    public void On(ClubMatchReckoned reckoned)
    {
        if (activeAssistantKey is not { } key)
            return;
        var (settlement, isWon) = (reckoned.settlement, reckoned.settlement.report.isWon);
        // The player's points pass through Limit first; the bot's, in the handler of
        // BotMatchFinished, go in as they are.
        AddBonuses(settlement.reward, key, settlement.clubIndex, isWon, Get<Assistants>().Limit(key, GetPoints(isWon)));
        if (assistants.assistants[key].ability is SlotLootBoxAccelerationAbility acceleration)
            settlement.boxTimeShare = acceleration.value;
    }

    public void On(ClubMatchSettled settled)
    {
        var (settlement, isWon) = (settled.settlement, settled.settlement.report.isWon);
        // The extra box needs a win and an active assistant, and it must be granted before End
        // clears the key.
        if (isWon && activeAssistantKey is { } key && assistants.assistants[key].ability is AdditionalFreeClubMatchLootBoxAbility)
            settlement.reward.additionalReward = new() { appliedGood = Get<Economy>().Grant(assistants.freeBox, settlement.clubIndex) };
        End(isWon);
    }

    public void On(BotMatchStarted started)
    {
        var (match, bot) = (started.match, started.match.opponentParticipant);
        var (own, other) = (GetBreakWeight(state.boosterKey), GetBreakWeight(bot.coreParametersBoosterKey));
        // The player breaks with a chance of own / (own + other): weights 3 and 1 give 75%. The
        // two participants have indexes 0 and 1, so 1 minus the player's is the opponent's.
        match.firstTurnParticipantIndex = random.NextDouble() * (own + other) < own ? match.playerParticipantIndex : 1 - match.playerParticipantIndex;
        state.botAssistantKey = bot.assistant?.key;
    }

    public void On(BotMatchFinished finished)
    {
        // The bot wins when the player loses, hence the negated result.
        if (state.botAssistantKey is { } key)
            AddBonuses(finished.result.opponentReward, key, finished.clubIndex, !finished.isWon, GetPoints(!finished.isWon));
    }

    /// <summary>
    /// The product is taken in decimal, where a float of 0.1 becomes exactly 0.1, and halves round
    /// away from zero: 25 * 0.1 = 2.5 gives 3.
    /// </summary>
    private static long Share(long amount, float fraction) => (long)Math.Round(amount * (decimal)fraction, MidpointRounding.AwayFromZero);

    private int GetPoints(bool isWon) => isWon ? assistants.pointsForWin : assistants.pointsForLoss;

    private void AddBonuses(ParticipantReward reward, string assistantKey, int clubIndex, bool isWon, int points)
    {
        var club = clubs.clubs[clubIndex];
        var ability = assistants.assistants[assistantKey].ability;
        // The points reward is replaced, while the two bonuses below are added to what the reward
        // already holds.
        reward.assistantPointsReward = new() { assistantKey = assistantKey, pointsDiff = points };
        reward.softCurrencyBonus += ability switch
        {
            AdditionalPercentVictoryPointsAbility more when isWon => Share(club.prize, more.value),
            NotLosingPercentBetPointsWhenDefeatAbility back when !isWon => Share(club.fee, back.value),
            _ => 0
        };
        // The minus turns a negative lossPoints into a gain: -20 with a share of 0.5 gives 10
        // back.
        reward.clubPointsBonus += ability switch
        {
            AdditionalPercentVictoryClubPointsAbility more when isWon => (int)Share(club.winPoints, more.value),
            NotLosingPercentClubPointsWhenDefeatAbility kept when !isWon => (int)Share(-club.lossPoints, kept.value),
            _ => 0
        };
    }

    /// <summary>
    /// The fold starts at 1, so a side without a booster weighs 1, and two such sides have an even
    /// chance.
    /// </summary>
    private float GetBreakWeight(string? boosterKey) => (boosterKey == null ? [] : boosters.GetBuffs(boosterKey))
        .SelectMany(buff => buff.effects.OfType<FirstStrikeProbabilityEffect>().Select(effect => effect.levelValues[buff.levelIndex]))
        .Aggregate(1f, Pool8MatchBuffEffect.Raise);

    public sealed class State
    {
        public string? assistantKey;
        /// <summary>
        /// Fixed at Begin, so energy gained or lost during the match doesn't change what the
        /// assistant does in it.
        /// </summary>
        public bool isAssistantActive;
        public string? boosterKey;
        public string? botAssistantKey;
    }
}
