using QuarnMobile.MathHelpers;
using TokensReward = Common.GameplayProtocols.Player.ClubMatch.MatchResultServerContext.SeasonTokensReward;

namespace LocalServer.Features;

partial class Seasons : IHears<ClubMatchEntered>, IHears<ClubMatchSettled>
{
    /// <summary>Whoever was taken along on the right day helps, even if the match ends on the next.</summary>
    public void On(ClubMatchEntered entered) => state.run?.matchAssistantKey = GetAssistantKey(state.run);

    /// <summary>The match that opens the seasons for a player isn't part of one yet: its result shows nothing that is still to be introduced.</summary>
    public void On(ClubMatchSettled settled)
    {
        var reward = settled.settlement.reward;
        if (settled.settlement.report.isWon)
            reward.seasonTokens = PayWin(reward.assistantPointsReward?.assistantKey);
        CatchUp();
    }

    /// <summary>Pays a win's tokens out of the match store.</summary>
    /// <param name="assistantKey">Of the assistant who went along and had energy.</param>
    /// <returns>The count before the multiplier; none outside a season or from an empty store.</returns>
    public TokensReward? PayWin(string? assistantKey)
    {
        if (state.run is not { storeTokens: > 0 } run)
            return null;
        var count = Math.Min(clubs.seasonTokensForWin, run.storeTokens);
        var multiplier = assistantKey == (run.matchAssistantKey ?? GetAssistantKey(run)) ? config.assistantMultiplier : new Multiplier(1m, Multiplier.Round.Basic);
        SetStore(run, run.storeTokens - count, run.refillUtc ?? now + config.matchStore.refillTime);
        AddTokens(multiplier.ApplyTo(count));
        return new() { count = count, multiplier = multiplier };
    }

    private void RefillStore(Run run)
    {
        if (GetEnd(run.refillUtc, config.matchStore.refillTime) is not { } due || due > now)
            return;
        var refills = 1 + (int)((now - due) / config.matchStore.refillTime);
        SetStore(run, run.storeTokens + refills * config.matchStore.refill, due + refills * config.matchStore.refillTime);
    }

    private void SetStore(Run run, int tokens, DateTime refillUtc)
    {
        run.storeTokens = Math.Min(tokens, config.matchStore.size);
        run.refillUtc = run.storeTokens < config.matchStore.size ? refillUtc : null;
        client.SetAvailableMatchTokens(run.storeTokens, run.refillUtc);
    }

    private string GetAssistantKey(Run run) => assistants.assistants.Keys.ElementAt(DateOnly.FromDateTime(run.assistantDay).DayNumber % assistants.assistants.Count);
}
