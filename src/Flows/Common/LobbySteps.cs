/*
 * Wraps a flow's process in the surroundings it needs: a menu, a top panel state, or a hold on
 * gameplay notifications. The wrappers nest, each taking an IEnumerator and returning another, so
 * a caller yields the outermost one and the inner ones run within it. RunDialog with a context
 * goes through RunScreen, which puts the menu manager's run inside the top panel stack's run.
 * PlaySound and Fly act at once and need no yielding.
 */
using System.Collections;
using Common.CancellationToken;
using Common.FlyingEffects;
using Common.Sounds;
using Orvex;
using QuarnMobile.SoundManager;
using QuarnMobile.Ui.MenuSystem;
using TopPanel = Client.LobbyTopPanelsVisualization.Context;

namespace Client.Scenarios;

/// <summary>What most flows are made of.</summary>
public static class LobbySteps
{
    /// <summary>A menu under the top panel. The flow ends as the menu begins to leave, so the next one follows without a gap.</summary>
    public static IEnumerator RunScreen<T, TContext>(this LobbyMainFlowScenariosContext lobby, TopPanel panel, TContext context, Func<T, IEnumerator> process)
        where T : BaseMenu, IMenu<TContext> =>
        lobby.topPanelsContextStackController.Run(panel, lobby.mainFlowMenuManager.Run(context, process, waitsForHiding: false));

    /// <summary>The same without the top panel.</summary>
    public static IEnumerator RunDialog<T, TContext>(this LobbyMainFlowScenariosContext lobby, TContext context, Func<T, IEnumerator> process)
        where T : BaseMenu, IMenu<TContext> => lobby.RunScreen(TopPanel.hidden, context, process);

    /// <summary>
    /// For menus that take no context. RunScreen needs one, so this goes straight to the menu
    /// manager and hides the panel through RunWithoutTopPanel.
    /// </summary>
    public static IEnumerator RunDialog<T>(this LobbyMainFlowScenariosContext lobby, Func<T, IEnumerator> process) where T : BaseMenu, IMenu =>
        lobby.RunWithoutTopPanel(lobby.mainFlowMenuManager.Run(process, waitsForHiding: false));

    /// <summary>
    /// Takes any process, not only a menu's, so a chain of several screens can share one hidden
    /// panel.
    /// </summary>
    public static IEnumerator RunWithoutTopPanel(this LobbyMainFlowScenariosContext lobby, IEnumerator process) =>
        lobby.topPanelsContextStackController.Run(TopPanel.hidden, process);

    /// <summary>
    /// As an iterator it does nothing until it is run: the lock is taken at the first step, not
    /// when the method is called.
    /// </summary>
    public static IEnumerator RunWithoutNotifications(this LobbyMainFlowScenariosContext lobby, IEnumerator process)
    {
        var locker = lobby.scenariosContext.gameplayNotificationsDisplayLocker;
        // Lock returns what Unlock must be given back, so it is kept across the whole process.
        var held = locker.Lock();
        yield return process;
        locker.Unlock(held);
    }

    /// <summary>For a match with the screens around it.</summary>
    public static IEnumerator RunUndisturbed(this LobbyMainFlowScenariosContext lobby, IEnumerator process) =>
        lobby.RunWithoutNotifications(lobby.RunWithoutTopPanel(process));

    /// <summary>
    /// The name is picked from the sounds config at the moment of the call, so callers pass a
    /// selector and not a string.
    /// </summary>
    public static ISound PlaySound(this LobbyMainFlowScenariosContext lobby, Func<SoundsConfig, string> name) =>
        lobby.globalContext.soundManager.PlaySoundUi(name(lobby.scenariosContext.coreConfiguration.soundsConfig), 0);

    /// <summary>Sends as many things flying as stand for the amount.</summary>
    public static void Fly(
        this LobbyMainFlowScenariosContext lobby, FlyingEffectType type, long amount, Transform from, Transform to,
        Action? onFinished = null, ICancellationToken? cancellation = null) =>
        lobby.FlyingEffectsSequenceAddable.AddEffect(new()
        {
            FlyingEffectType = type,
            itemsCount = lobby.scenariosContext.flyingEffectsViewModel.GetEffectItemsCount(type, amount),
            startTransform = from,
            finishTransform = to,
            onFinished = onFinished,
            cancellation = cancellation,
        });
}
