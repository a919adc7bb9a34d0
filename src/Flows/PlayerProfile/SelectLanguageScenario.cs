/*
 * Lists the available languages in a dialog, with the current one marked as selected, and passes a
 * clicked one to the language service. The menu and the localization model use the config key type
 * and the service has its own, so keys are converted on the way in and on the way out.
 */
using System.Collections;
using Client.Services.Language;
using Client.Ui;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;

namespace Client.Scenarios.PlayerProfile;

/// <summary>Another language restarts the game.</summary>
public sealed class SelectLanguageScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Services.Language.Language _language = lobby.globalContext.language;

    /// <summary>
    /// Converted to the config type because ListLanguages compares it with the keys of the
    /// localization model.
    /// </summary>
    private QuarnMobile.Localization.Config.LanguageKey current => ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(_language.currentLanguage);

    public IEnumerator Process() => lobby.RunDialog<SelectLanguageMenu, SelectLanguageMenu.Context>(new() { languages = [.. ListLanguages()] }, LifeCycleProcess);

    private IEnumerable<SelectLanguageMenu.Context.Language> ListLanguages() =>
        from language in lobby.scenariosContext.localizationModel.GetAvailableLanguageNames()
        select new SelectLanguageMenu.Context.Language { key = language.Key, name = language.Value, isSelected = language.Key == current };

    private IEnumerator LifeCycleProcess(SelectLanguageMenu menu)
    {
        var clicks = new Builder();
        foreach (var (key, button) in menu.languageButtonWidgets)
            clicks.AddAction(button.clickRegistrator, () => _language.SetLanguage(ConvertLanguageKeyHelper.ConvertToServicesLanguageKeyType(key)));
        // A language click does not end this loop; the two close clicks do.
        return clicks.LoopUntil(menu.closeClickRegistrator, menu.closeBackgroundClickRegistrator);
    }
}
