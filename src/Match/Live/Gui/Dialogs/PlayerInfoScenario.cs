/*
 * Shows a dialog about one of the two players, filled once from the components as it opens.
 * Process builds that context and runs LifeCycle, which handles clicks until the token is
 * cancelled by either way of closing. The lock on the opponent's reactions is the one thing that
 * can be changed here; it lives in a shared component, so the choice outlasts the dialog.
 */
using System.Collections;
using Client.Core.Dialogs;
using Common.CancellationToken;
using Common.Core.Common.Ui;
using Common.Core.Pool8.UI;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.Ui.MenuSystem;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>Who a player is and what they play with. The opponent's dialog has the switch for their reactions.</summary>
internal sealed class PlayerInfoScenario(CoreScenarioContext context)
{
    private readonly Components.ReactionsLocker.Component _locker = context.components.opponentReactionsLocker;

    public IEnumerator Process(bool isOpponent, ICancellationToken cancellationToken)
        => context.coreMenuManager.Run<PlayerInfoMenu, PlayerInfoMenu.Context>(
            GenerateMenuContext(isOpponent), menu => LifeCycle(menu, new CancellationToken(cancellationToken)), waitsForHiding: false);

    /// <summary>
    /// The close button and the background cancel the same token, which ends the loop. The switch
    /// leaves it alone, so it can be used repeatedly while the dialog is open.
    /// </summary>
    private IEnumerator LifeCycle(PlayerInfoMenu menu, CancellationToken closed) => new Builder()
        .AddAction(menu.closeClickRegistrator, closed.CancelRequest)
        .AddAction(menu.backgroundCloseClickRegistrator, closed.CancelRequest)
        .AddAction(menu.opponentReactionsShowingLockerClickRegistrator, () => ToggleOpponentReactions(menu))
        .Build().LoopProcess(closed);

    private void ToggleOpponentReactions(PlayerInfoMenu menu)
    {
        _locker.SetReactionsLocked(!_locker.reactionsLocked);
        // The context was filled before the click and does not follow the component, so the widget
        // is told the new value directly. From unlocked, the first click locks and refreshes with
        // true, the second unlocks and refreshes with false.
        menu.opponentReactionsShowingLockerWidget.Refresh(_locker.reactionsLocked);
    }

    /// <summary>
    /// The values are read at this moment; an energy or level that changes later does not reach the
    /// open dialog by this way. A player without an assistant or a booster gets null for that card.
    /// The lock is filled in for either player, and isOpponent tells the menu whose dialog it is.
    /// </summary>
    private PlayerInfoMenu.Context GenerateMenuContext(bool isOpponent)
    {
        var participant = isOpponent ? context.components.opponent : context.components.localPlayer;
        return new()
        {
            cueCardWidgetContext = BaseDeckScenario.CreateCueCard(participant.cue, context.GetCueConfig(participant)),
            nickname = new() { value = participant.nickname.value, isPremium = participant.nickname.isPremium },
            accountLevelIndex = participant.accountProgress.levelIndex,
            accountLevelBackground = participant.league.accountLevelBackgroundPrefab,
            profileAvatarView = participant.avatar.avatarView,
            assistantCardWidgetContext = participant.assistant.hasAssistant ? CreateAssistantCard(participant.assistant) : null,
            coreParametersBoosterContext = participant.booster.hasBooster ? CreateBoosterCard(participant.booster) : null,
            isOpponent = isOpponent,
            isOpponentReactionsShowingLocked = _locker.reactionsLocked,
        };
    }

    /// <summary>
    /// Called only if hasAssistant is true, so the model's fields can be read without a further
    /// check.
    /// </summary>
    private static AssistantCardWidget.Context CreateAssistantCard(Components.Assistant.IModel assistant) => new()
    {
        localizedName = assistant.assistantLocalizedName,
        assistantBigIcon = assistant.assistantBigIcon,
        energy = assistant.energyValue,
        maxEnergy = assistant.maxEnergyValue,
        additionalEnergyCount = assistant.additionalEnergyCount,
        isEnoughCharge = assistant.isEnoughCharge,
        abilityIcon = assistant.abilityIcon,
        level = assistant.level,
    };

    /// <summary>
    /// Called only if hasBooster is true. The buffs are copied into the context at once and keep
    /// the booster's order; a booster without buffs gives an empty list.
    /// </summary>
    private static CoreParametersBoosterCardInfoWidget.Context CreateBoosterCard(Components.CoreParametersBooster.IModel booster) => new()
    {
        coreParametersBoosterCardWidgetContext = new()
        {
            boosterIcon = booster.boosterIcon,
            backgroundGradient = booster.boosterBackgroundGradient,
            titleText = booster.boosterTitleText,
        },
        buffsContexts =
        [
            .. booster.buffs.Select(buff => new CoreParametersBuffProfileWidget.Context
            {
                buffIcon = buff.buffIcon,
                backgroundGradient = buff.backgroundGradient,
                level = buff.level,
                buffName = buff.buffName,
                buffNameColor = buff.buffNameColor,
            }),
        ],
    };
}
