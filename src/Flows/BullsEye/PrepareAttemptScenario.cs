/*
 * Offers the choices for the current table and reports the chosen one through a ScenarioResult.
 * Process opens the menu type it is given and loops until the result is set; closing, playing and
 * asking for a new table each set it, while buying tokens leaves it unset and redraws the buttons.
 * The button states come from the model and the token balance, read anew for each panel.
 */
using System.Collections;
using Client.Ui;
using Client.Ui.BullsEyeCore;
using Client.ViewConfigs;
using Common.Scenarios.Result;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using Common.Ui.Buttons;
using QuarnMobile.Ui.MenuSystem;
using static Common.GameplayProtocols.Player.BullsEye.AvailableServerStateContext;

namespace Client.Scenarios.BullsEye;

/// <summary>
/// SessionScenario tells the outcomes apart by type, so a new one needs a branch there; otherwise
/// it falls into the branch that ends the session.
/// </summary>
public abstract record BaseStartAttemptResult;

/// <summary>
/// From the full menu this leads to the simplified one; from that one it ends the session.
/// </summary>
public sealed record AbortStartAttemptResult : BaseStartAttemptResult;

public sealed record ApplyStartAttemptResult : BaseStartAttemptResult;

public sealed record NewTableStartAttemptResult : BaseStartAttemptResult;

/// <summary>Lets the player choose what to do with the table that stands, and buy tokens for it.</summary>
internal sealed class PrepareAttemptScenario(LobbyMainFlowScenariosContext lobby, BaseRewards rewards)
{
    private readonly Player.BullsEye.IModel _model = lobby.player.bullsEyeModel;
    private readonly ViewModels.EventTokens.ViewModel _tokens = lobby.scenariosContext.eventTokensViewModel;

    /// <summary>
    /// The same scenario can run twice with different menus, but each run needs a fresh result, as
    /// one already set ends the loop.
    /// </summary>
    public IEnumerator Process<TMenu>(ScenarioResult<BaseStartAttemptResult> result, string analyticsSource) where TMenu : BasePrepareMenu =>
        lobby.mainFlowMenuManager.Run<TMenu, BasePrepareMenu.Context>(
            new(GetMenuButtonsPanelContext(), GetRewardsContext(), rewards is FreeRewards),
            menu => DeclareClosing(menu, () => result.SetResult(new AbortStartAttemptResult()))
                .AddAction(menu.playClickRegistrator, () => result.SetResult(new ApplyStartAttemptResult()))
                .AddAction(menu.newTableClickRegistrator, () => result.SetResult(new NewTableStartAttemptResult()))
                .AddAction(menu.buyTokensClickRegistrator, () => BuyTokens(menu, analyticsSource))
                .Build().LoopProcess(() => result.hasResult));

    /// <summary>The small menu has nothing beside it but the table.</summary>
    private static Builder DeclareClosing(BasePrepareMenu menu, Action close) =>
        menu is IClosable dialog ? new Builder().AddClosing(dialog, close) : new Builder().AddAction(menu.closeClickRegistrator, close);

    private IEnumerator BuyTokens(BasePrepareMenu menu, string analyticsSource)
    {
        yield return new PaidTokensPurchaseScenario(lobby).Process(analyticsSource);
        // The panel is built again whether or not the purchase went through, since the new balance
        // may turn the buy button into a play button.
        menu.RefreshButtonsPanel(GetMenuButtonsPanelContext());
    }

    /// <summary>
    /// The position of a good in the list is its ring number, which is also the index for the
    /// collected flags.
    /// </summary>
    private BullsEyeRewardWidget.Context[] GetRewardsContext() =>
        [.. rewards.rewardGoods.Select((good, ring) => new BullsEyeRewardWidget.Context(lobby.scenariosContext.goodsViewModel.GetView(good), rewards.IsCollected(ring)))];

    private ButtonsPanel GetMenuButtonsPanelContext()
    {
        // A free table needs no check of the balance here: it gets the play button with its cost.
        if (rewards is FreeRewards)
            return new(GetPlayButtonContext(TokenTag.BullsEyeFreeAttempt, _model.freeTokensAttemptCost));

        var canPay = _tokens.GetTokensAmount(TokenTag.BullsEyePaidAttempt) >= _model.paidTokensAttemptCost;
        var hasFreeAttempt = _tokens.GetTokensAmount(TokenTag.BullsEyeFreeAttempt) >= _model.freeTokensAttemptCost;
        var isEmpty = _model.AllPaidRewardsCollected();
        // With a cost of 3, a balance of 5 gives the play button and a balance of 2 the buy
        // button. If all paid rewards are collected, a balance of 5 gives neither, and the new
        // table is what remains. A new table is also on offer whenever the free tokens cover a
        // free attempt.
        return new(
            canPay && !isEmpty ? GetPlayButtonContext(TokenTag.BullsEyePaidAttempt, _model.paidTokensAttemptCost) : null,
            canPay ? null : GetIapButtonContext(),
            newTableAvailable: hasFreeAttempt || isEmpty,
            hasFreeAttempt);
    }

    private ButtonWithTokenWidget.Context GetPlayButtonContext(TokenTag tag, int cost) => new($"{cost}", $"{_tokens.GetTokensAmount(tag)}", _tokens.GetTokenIcon(tag));

    private IapPriceButtonWithTokenWidget.Context GetIapButtonContext() => new(
        new() { priceTextProvider = lobby.scenariosContext.iapPriceViewModel.GetPriceTextProvider(_model.paidTokensPrice.iapKey) },
        $"{_model.buyTokensAmount}", $"{_tokens.GetTokensAmount(TokenTag.BullsEyePaidAttempt)}", _tokens.GetTokenIcon(TokenTag.BullsEyePaidAttempt));
}
