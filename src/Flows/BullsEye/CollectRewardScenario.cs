/*
 * Shows a dialog with one waiting reward and, on a click, consumes the rewards through the request
 * that the derived class supplies. The base class holds the whole flow; the derived ones choose
 * the menu and the controller method.
 */
using System.Collections;
using Client.Scenarios.AppliedGoods;
using Client.Ui.BullsEyeCore;
using Common.GameplayProtocols.Player.Goods;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation;

namespace Client.Scenarios.BullsEye;

/// <summary>Shows the first reward that waits, and takes them all.</summary>
public abstract class BaseCollectScenario<TMenu>(LobbyMainFlowScenariosContext lobby, Func<IAsyncOperation<IAppliedGood[]>> consume) where TMenu : BaseCollectMenu
{
    /// <summary>
    /// Ends the dialog's loop; set after the goods are applied, so the dialog stays up meanwhile.
    /// </summary>
    private bool _isCollected;

    public IEnumerator Process()
    {
        // Process is no iterator, so with nothing to collect it throws at the call itself, before
        // a dialog opens.
        var reward = lobby.player.bullsEyeModel.GetUncollectedRewards().FirstOrDefault() ?? throw new Exception("BullsEye table progress has no rewards to collect");
        return lobby.RunDialog<TMenu, BaseCollectMenu.Context>(new(lobby.scenariosContext.goodsViewModel.GetView(reward.rewardGood), reward.isFree),
            menu => new Builder().AddAction(menu.collectClickRegistrator, CollectReward).Build().LoopProcess(() => _isCollected));
    }

    private IEnumerator CollectReward()
    {
        yield return new AwaitAndApplyGoodScenario(lobby).Process(consume());
        _isCollected = true;
    }
}

/// <summary>
/// Follows a won shot, when the model reports deferred rewards.
/// </summary>
public sealed class CollectRewardScenario(LobbyMainFlowScenariosContext lobby)
    : BaseCollectScenario<BullsEyeCollectRewardsMenu>(lobby, lobby.player.bullsEyeController.ConsumeRewards);

/// <summary>In the lobby, for what the last session has left.</summary>
public sealed class DeferredRewardScenario(LobbyMainFlowScenariosContext lobby)
    : BaseCollectScenario<BullsEyeDeferredRewardsMenu>(lobby, lobby.player.bullsEyeController.ConsumeDeferredRewards);
