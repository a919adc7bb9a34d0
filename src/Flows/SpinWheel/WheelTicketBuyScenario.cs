using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Scenarios.IapBuy;
using Common.Scenarios.Result;

namespace Client.Scenarios.SpinWheel;

/// <summary>A ticket for the premium wheel, from the store.</summary>
public sealed class WheelTicketBuyScenario(LobbyMainFlowScenariosContext lobby)
{
    private const string Source = "spin_wheel_menu";

    public interface IResult;

    public IEnumerator Process(ScenarioResult<IResult> result)
    {
        var iapKey = lobby.player.wheelTicketsBuyerModel.purchaseInsidePremiumWheel.price.iapKey;
        yield return new IapCurrencyBuyScenario(lobby).Process(iapKey, Source, clientActionId => ApplyProcess(clientActionId, result));
        if (!result.hasResult)
            result.SetResult(new FailedResult());
    }

    /// <summary>For a ticket that was paid outside this flow.</summary>
    public IEnumerator DeferredProcess(ScenarioResult<IResult> result) =>
        new DeferredIapProcessedScenario(lobby).Process(() => ApplyProcess(clientActionId: null, result));

    private IEnumerator ApplyProcess(string? clientActionId, ScenarioResult<IResult> result)
    {
        var applying = lobby.player.wheelTicketsBuyerController.ApplyPremiumTicket(clientActionId ?? QuarnMobile.Guid.Guid.Generate());
        yield return new AwaitAndApplyGoodScenario(lobby).Process(applying);
        result.SetResult(applying.isFailed ? new FailedResult() : new SuccessResult());
    }

    public sealed record SuccessResult : IResult;

    public sealed record FailedResult : IResult;
}
