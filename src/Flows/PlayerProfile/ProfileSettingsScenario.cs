/*
 * Runs the settings dialog, which joins the account options with the game options. GameOptions
 * adds its own actions to the builder and its own part to the context, so a single loop serves
 * both widgets. Nothing is subscribed to: the loop's callback builds a context on each pass and
 * compares it with the last one shown, which is how a new language or support badge reaches the
 * menu.
 */
using System.Collections;
using Client.Ui.PlayerProfile;
using Client.ViewModels.Badge;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.PlayerProfile;

/// <summary>Sound and language are the device's; the controls go with the account.</summary>
public sealed class ProfileSettingsScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly GlobalContext _globalContext = lobby.globalContext;
    /// <summary>
    /// One instance serves both AddTo and CreateContext, so the clicks and the state shown come
    /// from the same object.
    /// </summary>
    private readonly GameOptions _gameOptions = new(lobby);
    private readonly IBadgesCounter _supporticoBadgesCounter = lobby.scenariosContext.playerProfileBadgesCounterViewModel.supporticoBadgesCounter;
    private readonly CancellationToken _closed = new();

    public IEnumerator Process() => lobby.RunDialog<ProfileSettingsMenu, ProfileSettingsMenu.Context>(CreateContext(), SettingsMenuLifecycleProcess);

    private IEnumerator SettingsMenuLifecycleProcess(ProfileSettingsMenu menu)
    {
        var account = menu.accountOptionsWidget;
        // Worked out once as the dialog opens; later clicks reuse the address.
        var followUs = _globalContext.getWebAddress(lobby.scenariosContext.configuration.urlsConfig.facebook);
        // Null at first, so the first pass prepares the menu even if nothing has changed since it
        // opened.
        ProfileSettingsMenu.Context? shown = null;
        return _gameOptions.AddTo(new Builder(), menu.gameOptionsWidget)
            .AddAction(account.languageOptionClickRegistrator, () => new SelectLanguageScenario(lobby).Process())
            .AddAction(account.dataProtectionOptionClickRegistrator, () => new DataProtectionScenario(lobby).Process())
            .AddAction(account.faqOptionClickRegistrator, _globalContext.supporticoPresenter.ShowHelpCenter)
            .AddAction(account.supportOptionClickRegistrator, _globalContext.supporticoPresenter.ShowRequestListGeneral)
            .AddAction(account.followUsOptionClickRegistrator, () => _globalContext.device.OpenAddress(followUs))
            .AddClosing(menu, _closed.CancelRequest)
            .Build().LoopProcess(_closed, () =>
            {
                // The check needs != to compare contents. If it compared references, a fresh
                // context would always differ and the menu would be prepared on each pass.
                var context = CreateContext();
                if (context != shown)
                    menu.Prepare(shown = context);
            });
    }

    private ProfileSettingsMenu.Context CreateContext()
    {
        var texts = lobby.scenariosContext.localizationModel;
        return new(
            new(
                $"{_globalContext.bundleInfoProvider.version}({_globalContext.buildNumber})\u2003{texts.GetText("SettingsDataProtection")}",
                texts.GetCurrentLanguageName(),
                _supporticoBadgesCounter.GetCount()),
            _gameOptions.CreateContext());
    }
}
