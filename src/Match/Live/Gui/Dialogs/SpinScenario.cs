/*
 * Opens the dialog for choosing where the cue hits the ball, and passes each step of the choice to
 * the spin mediator. Process prepares the content, ties the dialog's token to the controlling
 * participant and runs the menu. LifeCycle joins a SpinChoice to the mediator and lets it run
 * until the close button or the token ends it.
 */
using System.Collections;
using System.Numerics;
using Client.Core.Dialogs;
using Common.CancellationToken;
using Common.Core.Pool8.UI;
using Common.Pool.Core.Processes.CoreParametersBoosters;
using QuarnMobile.Ui.MenuSystem;
using static Common.Core.Components.DataTypes.CoreParametersBoosterContext.CoreParametersBooster.Buff;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>The choice of spin, which the opponent watches. The dialog goes with the turn.</summary>
internal sealed class SpinScenario(CoreScenarioContext context)
{
    private readonly ComponentsContainer _components = context.components;

    public IEnumerator Process(ICancellationToken cancellationToken)
    {
        var closed = new CancellationToken(cancellationToken);
        // Starts from the spin now set, so that reopening the dialog shows the earlier choice and
        // not the centre.
        var menuContext = new SpinMenu.Context
        {
            spinPosition = (Vector2)_components.spinPosition.spinPosition,
            spinBooster = GetSpinBoosterContext(_components.localPlayer.booster),
        };
        // Subscribed before the menu runs, so a change of turn while it opens closes it too. The
        // same handler is taken off afterwards, or the component would hold on to the token of a
        // finished dialog.
        _components.controllingParticipant.onChanged += closed.CancelRequest;
        yield return context.coreMenuManager.Run<SpinMenu, SpinMenu.Context>(menuContext, menu => LifeCycle(menu, closed), waitsForHiding: false);
        _components.controllingParticipant.onChanged -= closed.CancelRequest;
    }

    private IEnumerator LifeCycle(SpinMenu menu, ICancellationToken closed)
    {
        var choice = new SpinChoice(menu.controlSpinWidget, _components, context.inputControllers);
        var mediator = context.spinPositionInputMediator;
        // The handlers are joined before Process is called, so that the first touch already
        // reaches the mediator.
        choice.inputHandler.onStartInput += mediator.StartInput;
        choice.inputHandler.onInput += mediator.Input;
        choice.inputHandler.onStopInput += mediator.StopInput;
        choice.inputHandler.onResetInput += mediator.Reset;
        return choice.Process(menu.closeClickRegistrator, closed);
    }

    /// <summary>
    /// Null if there is no booster, or if it has no spin effect, as with one that only adds force.
    /// </summary>
    private static SpinMenu.Context.SpinBooster? GetSpinBoosterContext(Components.CoreParametersBooster.IModel booster)
        => !booster.hasBooster || !booster.TryGetEffectView<SpinBuffEffect>(out var effect) ? null : new()
        {
            spinBuffFrameGradient = effect.buffBackgroundGradient,
            coreParametersBoosterSpinInfoWidgetContext = new()
            {
                boosterIcon = booster.boosterIcon,
                backGroundGradient = booster.boosterBackgroundGradient,
                titleText = booster.boosterTitleText,
                buffImpactWidgetContext = new()
                {
                    buffIcon = effect.buffIcon,
                    backgroundGradient = effect.buffBackgroundGradient,
                    impactValueText = BuffImpactText.Format(effect.effectValue),
                },
            },
        };
}
