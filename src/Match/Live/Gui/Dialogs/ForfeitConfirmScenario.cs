/*
 * Runs the dialog that asks whether to give up the match, and sends the request if the player
 * confirms. Process picks the content by the kind of match and runs LifeCycle, which handles
 * clicks until its token is cancelled. Closing the dialog cancels that token, and so does Forfeit
 * once its request has ended.
 */
using System.Collections;
using Common.CancellationToken;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.UI;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Says what giving up costs. The match ends only if the server agrees.</summary>
internal sealed class ForfeitConfirmScenario(CoreScenarioContext context)
{
    /// <summary>Ends as the question begins to leave, so that the settings behind it can leave with it.</summary>
    public IEnumerator Process(ICancellationToken cancellationToken)
        => context.coreMenuManager.Run<ForfeitConfirmMenu, ForfeitConfirmMenu.BaseContext>(
            CreateContext(), menu => LifeCycle(menu, new CancellationToken(cancellationToken)), waitsForHiding: false);

    /// <summary>
    /// Only a club match states amounts. A new kind of match needs its own arm here, or opening the
    /// dialog throws.
    /// </summary>
    private ForfeitConfirmMenu.BaseContext CreateContext() => context.matchContext switch
    {
        ClubMatchContext { forfeitContext: var cost }
            => new ForfeitConfirmMenu.ClubMatchContext { loseSoftAmount = cost.softCurrency, loseClubPointsAmount = cost.clubPoints },
        VipBrawlMatchContext => new ForfeitConfirmMenu.VipBrawlContext(),
        WinStreakMatchContext => new ForfeitConfirmMenu.WinStreakContext(),
        var other => throw new ArgumentOutOfRangeException(nameof(context.matchContext), other, null),
    };

    private IEnumerator LifeCycle(ForfeitConfirmMenu menu, CancellationToken closed) => new Builder()
        .AddClosing(menu, closed.CancelRequest)
        .AddAction(menu.forfeitClickRegistrator, () => Forfeit(closed))
        .Build().LoopProcess(closed);

    private IEnumerator Forfeit(CancellationToken closed)
    {
        var request = context.externalCommandsSender.Forfeit();
        yield return request.WaitFinishedProcess();
        // Only a request that went through and was answered with true marks the match as
        // forfeited. After a failure or a refusal the dialog closes just the same, and the match
        // goes on.
        if (request is { isFailed: false, result: true })
            context.components.forfeit.Request();
        closed.CancelRequest();
    }
}
