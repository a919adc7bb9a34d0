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
        var (buying, paid) = (new IapCurrencyBuyScenario(lobby), new ScenarioResult<ResultType>());
        yield return buying.Process(lobby.player.wheelTicketsBuyerModel.purchaseInsidePremiumWheel.price.iapKey, Source, paid);
        if (paid.GetValue() == ResultType.Error)
            result.SetResult(new FailedResult());
        else
            yield return paid.GetValue() == ResultType.Success ? ApplyProcess(buying.clientActionId, result) : DeferredProcess(result);
    }

    /// <summary>For a ticket that was paid outside this flow.</summary>
    public IEnumerator DeferredProcess(ScenarioResult<IResult> result) =>
        new DeferredIapProcessedScenario(lobby).Process(() => ApplyProcess(QuarnMobile.Guid.Guid.Generate(), result));

    private IEnumerator ApplyProcess(string clientActionId, ScenarioResult<IResult> result)
    {
        var applying = lobby.player.wheelTicketsBuyerController.ApplyPremiumTicket(clientActionId);
        yield return new AwaitAndApplyGoodScenario(lobby).Process(applying);
        result.SetResult(applying.isFailed ? new FailedResult() : new SuccessResult());
    }

    public sealed record SuccessResult : IResult;

    public sealed record FailedResult : IResult;
}
