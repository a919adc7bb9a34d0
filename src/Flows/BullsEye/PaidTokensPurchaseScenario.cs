using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.IapBuy;

namespace Client.Scenarios.BullsEye;

/// <summary>Tokens for the prize table, from the store.</summary>
public sealed class PaidTokensPurchaseScenario(LobbyMainFlowScenariosContext lobby)
{
    public IEnumerator Process(string analyticsSource) =>
        new IapCurrencyBuyScenario(lobby).Process(lobby.player.bullsEyeModel.paidTokensPrice.iapKey, analyticsSource, _ => ApplyProcess());

    /// <summary>For tokens that were paid outside this flow.</summary>
    public IEnumerator DeferredProcess() => new DeferredIapProcessedScenario(lobby).Process(ApplyProcess);

    private IEnumerator ApplyProcess() => new AwaitAndApplyGoodScenario(lobby).Process(lobby.player.bullsEyeController.ApplyBoughtPaidTokens());
}
