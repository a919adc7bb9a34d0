/*
 * Shows the legal links and the choices a player has over personal data. Process works out whether
 * to offer the consent form and runs the dialog; LifeCycle then leads each click to the
 * anonymization scenario, a link or the form, until one of the two close controls is clicked.
 */
using System.Collections;
using Client.Scenarios.SingleActionExecutor.Conditions;
using Client.Ui.PlayerProfile;
using Common.Scenarios.SingleActionExecutor;
using Common.Scenarios.SingleActionExecutor.Conditions;
using QuarnMobile.AsyncOperation.Extensions;

namespace Client.Scenarios.PlayerProfile;

public sealed class DataProtectionScenario(LobbyMainFlowScenariosContext lobby)
{
    private readonly GlobalContext _globalContext = lobby.globalContext;
    private readonly Services.AdMerra.AdMerra _ads = lobby.globalContext.adMerraService;

    /// <summary>
    /// The consent choice is made once, when this is called, and doesn't change while the dialog is
    /// open.
    /// </summary>
    public IEnumerator Process()
    {
        var texts = lobby.scenariosContext.localizationModel;
        // a child sees no ads, and has nothing to consent to
        var asksForConsent = _ads.adsShowLimiter.showAllowed && _ads.consentFlowModel.IsGdprCurrentConsentFlowUserGeography();
        return lobby.RunDialog<DataProtectionMenu, DataProtectionMenu.Context>(new(texts.GetEulaAgreementUrl(), texts.GetPrivacyPolicyUrl(), asksForConsent), LifeCycle);
    }

    /// <summary>
    /// linkClicked is read inside the lambda, as which link was tapped is known only at the click.
    /// </summary>
    private IEnumerator LifeCycle(DataProtectionMenu menu) => new Builder()
        .AddAction(menu.playerProfileAnonymizationClickRegistrator, () => new PlayerProfileAnonymizationScenario(lobby).Process())
        .AddAction(menu.privacyHyperlinkWidget, () => _globalContext.device.OpenAddress(menu.privacyHyperlinkWidget.linkClicked))
        .AddAction(menu.showConsentFlowButtonClickRegistrator, ShowGdprConsentFlow)
        .LoopUntil(menu.closeClickRegistrator, menu.closeBackgroundClickRegistrator);

    private IEnumerator ShowGdprConsentFlow()
    {
        var consent = _ads.consentFlowController.ShowCmpForExistingUser();
        yield return consent.WaitFinishedProcess();
        // Sent after the wait, since consent.result has to be there. Each showing gets a new Guid,
        // and wasForcedShown is false because the player opened the form with the button.
        _ads.cmpAnalyticsController.SendShowCmpWindowResult(QuarnMobile.Guid.Guid.Generate(), consent.result, _globalContext.clientBaseParameters, wasForcedShown: false);
    }
}
