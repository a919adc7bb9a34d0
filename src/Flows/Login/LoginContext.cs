/*
 * Bundles the services and settings that login steps share, so that a step takes one constructor
 * argument, and gives them a shortcut for info-level lines in the global log.
 */
using Client.ViewConfigs;
using Common.Sounds;
using QuarnMobile.Monitoring.Log;
using QuarnMobile.Ui.MenuSystem;

namespace Client.Scenarios.PlayerInitialization;

/// <summary>What all steps of one login share.</summary>
public sealed record LoginContext(
    GlobalContext globalContext,
    IMenuManager menuManager,
    QuarnMobile.Localization.IModel localizationModel,
    Configuration configuration,
    SoundsConfig sounds,
    InitializationAnalyticsSender analytics)
{
    public void Log(string message) => globalContext.logger.Log(Severity.Info, new LogData(message));
}
