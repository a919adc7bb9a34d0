using System.Collections;
using Client.Core.Dialogs;
using Common.CancellationToken;
using Common.Core.Pool8.Api;
using Common.Core.Pool8.UI;
using Common.Core.Processes.UserInputs.Spin;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using State = Common.Core.Components.ControlState.State;

namespace Common.Core.Pool8.Scenarios;

using CancellationToken = CancellationToken.CancellationToken;

/// <summary>What the buttons around the table do.</summary>
internal sealed class SingleActionsExecutionScenario(MainMenu mainMenu, CoreScenarioContext context)
{
    private readonly MainMenu _menu = mainMenu;
    private readonly ComponentsContainer _components = context.components;

    /// <param name="cancellationToken">Closes the dialogs too.</param>
    public IEnumerator Process(ICancellationToken cancellationToken)
    {
        var (state, turn, spin) = (_components.controlState, _components.controllingParticipant, _components.spinPosition);
        var spinView = new SpinViewRefresher(spin, spin, state, turn, _menu.spinButtonHandler);
        var spinButton = new SpinButtonViewRefresher(state, state, turn, turn, _menu.spinButtonHandler);
        // the first match has no buttons, and costs nothing
        yield return context.matchContext is ClubMatchContext { isFirstMatch: true }
            ? new Builder().Build().LoopProcess(cancellationToken)
            : new TableButtons(_menu.sceneObject, ListActions, new ForfeitConfirmScenario(context).Process).Process(cancellationToken);
        spinView.Deinitialize();
        spinButton.Deinitialize();
    }

    private Builder ListActions(ICancellationToken token)
    {
        var (deck, reactions) = (_menu.reactionsDeckWidget, _components.localPlayer.reactions);
        var actions = new Builder()
            .AddAction(_menu.openDeckWidget.clickRegistrator, () => new DeckScenario(context).Process(token))
            .AddAction(_menu.settingsClickRegistrator, () => SettingsProcess(token))
            .AddAction(deck.reactionsClickRegistrator, deck.TogglePanelVisibility)
            .AddAction(deck.blockZoneClickRegistrator, deck.HidePanel)
            .AddAction(_menu.chargeEmptyDialogClickRegistrator, () => new DeckScenario(context).Process(token))
            .AddAction(_menu.localParticipantProfileRegistrator, () => new PlayerInfoScenario(context).Process(false, token))
            .AddAction(_menu.opponentParticipantProfileRegistrator, () => new PlayerInfoScenario(context).Process(true, token))
            .AddAction(_menu.spinButtonHandler.clickRegistrator, () => SpinProcess(token));
        foreach (var (emoji, button) in reactions.emojiContexts.Zip(deck.emojiReactionWidgets))
            actions.AddAction(button.clickRegistrator, () => ShowAndSendPlayerReactionProcess(emoji.emojiKey));
        foreach (var (phrase, button) in reactions.phraseContexts.Zip(deck.phraseReactionWidgets))
            actions.AddAction(button.clickRegistrator, () => ShowAndSendPlayerReactionProcess(phrase.phraseKey));
        return actions;
    }

    /// <summary>Not before a pocket is called, as nothing could be chosen yet.</summary>
    private IEnumerator SpinProcess(ICancellationToken token)
    {
        if (_components.controlState.state == State.Controlling)
            yield return new SpinScenario(context).Process(token);
    }

    private IEnumerator SettingsProcess(ICancellationToken token)
        => new SettingsScenario(context.coreMenuManager, context.soundManager, _components, context.externalControlPreferences, Forfeit)
            .Process(token);

    private IEnumerator Forfeit(CancellationToken settingsClosed)
    {
        yield return new ForfeitConfirmScenario(context).Process(settingsClosed);
        if (_components.forfeit.isRequested)
            settingsClosed.CancelRequest();
    }

    private IEnumerator ShowAndSendPlayerReactionProcess(string reactionKey)
    {
        var index = _components.localPlayer.index;
        context.externalCommandsSender.SendCommand(new ShowReactionCommand { participantIndex = index, reactionKey = reactionKey }, false);
        yield return _menu.reactionsDeckWidget.HidePanel();
        context.inputControllers.reactions[index].ShowReaction(reactionKey);
    }
}
