using Common.GameplayConfigs.Player.Goods;
using LocalServer;

/// <summary>New accounts begin as if their first hour lay behind them.</summary>
public sealed class NoOnboarding : Feature, IHoldsBack<Onboarding>
{
    public bool isHoldingBack => true;
}

public static class TestAccounts
{
    /// <summary>Gives the player a cue that is in their deck, with so many shots left in it.</summary>
    public static void TakeCue(this Account account, string cueKey, int charges, bool isAutoChargeUp = false)
    {
        account.Get<Economy>().Grant(new CueGoodConfig(cueKey, 1));
        account.Get<Deck>().SelectCue(cueKey);
        account.Get<CueCharges>().state[cueKey] = new() { value = charges, isAutoChargeUp = isAutoChargeUp };
    }
}
