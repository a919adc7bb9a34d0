/*
 * Gives the base dialog the local player's cue and its config, and turns recharging and the
 * auto-charge switch into commands.
 */
using System.Collections;
using Client.Core.Dialogs;
using Common.Core.Pool8.Api;

namespace Common.Core.Pool8.Scenarios;

/// <summary>Nothing changes here: the server is asked, and its commands do it.</summary>
internal sealed class DeckScenario(CoreScenarioContext context) : BaseDeckScenario(context.coreMenuManager, context.components,
    context.components.localPlayer.cue, context.GetCueConfig(context.components.localPlayer))
{
    protected override IEnumerator RechargeProcess() => context.externalCommandsSender.SendCommandAsync(new RechargeCueCommand());

    /// <summary>
    /// Sends the opposite of the value held when the method is called: if auto-charge is on, false
    /// is sent.
    /// </summary>
    protected override IEnumerator ToggleAutoChargeProcess()
        => context.externalCommandsSender.SendCommandAsync(new SetAutoChargeEnabledCommand { value = !context.components.cueCharge.autoChargeEnabled });
}
