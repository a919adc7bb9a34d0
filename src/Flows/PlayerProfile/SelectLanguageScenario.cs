using System.Collections;
using Client.Services.Language;
using Client.Ui;
using Common.CancellationToken;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.PlayerProfile;

/// <summary>Another language restarts the game.</summary>
public sealed class SelectLanguageScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly Services.Language.Language _language = lobby.globalContext.language;
    private readonly CancellationToken _closed = new();

    private QuarnMobile.Localization.Config.LanguageKey current => ConvertLanguageKeyHelper.ConvertToConfigLanguageKeyType(_language.currentLanguage);

    public IEnumerator Process() => lobby.RunDialog<SelectLanguageMenu, SelectLanguageMenu.Context>(new() { languages = [.. ListLanguages()] }, LifeCycleProcess);

    private IEnumerable<SelectLanguageMenu.Context.Language> ListLanguages() =>
        from language in lobby.scenariosContext.localizationModel.GetAvailableLanguageNames()
        select new SelectLanguageMenu.Context.Language { key = language.Key, name = language.Value, isSelected = language.Key == current };

    private IEnumerator LifeCycleProcess(SelectLanguageMenu menu)
    {
        var clicks = new Builder().AddAction(menu.closeClickRegistrator, _closed.CancelRequest).AddAction(menu.closeBackgroundClickRegistrator, _closed.CancelRequest);
        foreach (var (key, button) in menu.languageButtonWidgets)
            clicks.AddAction(button.clickRegistrator, () => _language.SetLanguage(ConvertLanguageKeyHelper.ConvertToServicesLanguageKeyType(key)));
        return clicks.Build().LoopProcess(_closed);
    }
}
