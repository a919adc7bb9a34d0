/*
 * Collects what is known about the player in one dictionary of custom fields, keyed by the ids
 * from Config, and hands it to the desk with a subject line whenever a screen is opened. The
 * constructor fills in what stays fixed, and the IController setters add or replace the rest as it
 * becomes known. The IPresenter methods choose a category, go through SetRequestParams and only
 * then show the screen. The count of updates is read from the desk itself, and its change event is
 * passed on until Deinitialize.
 */
using System.Globalization;
using Orvex;
using QuarnMobile.Exceptions;

namespace Client.Services.Supportico;

public interface IModel
{
    /// <summary>What the desk has written and the player has not read.</summary>
    int updatesCount { get; }
}

public interface IEvents
{
    event Action? onUpdatesCountChanged;
}

public interface IController
{
    void SetNickname(string name);
    void SetLanguage(string language);
    void SetClub(int clubIndex);
    void SetExternalAuthorizations(ExternalAuthorizations externalAuthorizations);
}

public interface IPresenter
{
    void ShowRequestListCrash(string crashInfo);
    void ShowRequestListGeneral();
    void ShowRequestListMaintenance();
    void ShowRequestListBanned();
    void ShowRequestListGooglePlayUpdate();
    void ShowHelpCenter();
    void ShowRequestListNoInternet(string exceptionInfo);
}

/// <summary>
/// The values are single bits, so several sign-ins fit in one value: Facebook and GoogleSignIn
/// together are 2 + 4 = 6.
/// </summary>
[Flags]
public enum ExternalAuthorizations { None = 0, Facebook = 2, GoogleSignIn = 4, SignInWithApple = 8 }

/// <summary>Opens the support desk with a request that already says who is asking, and why.</summary>
public sealed class Supportico : IModel, IEvents, IController, IPresenter
{
    private const string ProjectTitle = "6QZ";
    private const int ValueLimitBytes = 32768;

    private readonly Quarn.Supportico _desk;
    private readonly Config _config;
    private readonly Device _device;
    private readonly string? _publicPlayerId;
    private readonly Dictionary<long, string> _customFields = [];
    private string? _name;

    public Supportico(int buildNumber, string bundleVersion, LocalAccount.IModel localAccount, Config config, Device device, Quarn.ISupporticoBridge? bridge)
    {
        (_config, _device, _publicPlayerId) = (config, device, localAccount.publicPlayerId);
        // The desk is one static instance. If it already exists it is used again, and the bridge,
        // url and ids given here aren't applied to it.
        _desk = Quarn.Supportico.instance ?? Quarn.Supportico.Init(bridge, config.url, config.appId, config.clientId);
        _desk.onUpdatesCountChanged += OnUpdatesCountChanged;
        // The ids property reads _config, so the fields can be filled only after the assignment at
        // the top.
        _customFields[ids.version] = string.Create(CultureInfo.InvariantCulture, $"{bundleVersion}:{buildNumber}");
        _customFields[ids.platform] = device.isIos ? "Ios" : device.isAndroid ? "Android" : "Unknown";
        _customFields[ids.projectName] = config.projectName;
        _customFields[ids.publicPlayerId] = _publicPlayerId ?? "";
    }

    public event Action? onUpdatesCountChanged;

    /// <summary>
    /// Most of these names go into the subject line as they are, so renaming one changes what the
    /// desk receives.
    /// </summary>
    private enum SubjectCategory { General = 0, Maintenance = 1, Banned = 2, Crash = 3, GooglePlayUpdate = 4, NoInternet = 5 }

    public IModel model => this;
    public IEvents events => this;
    public IController controller => this;
    public IPresenter presenter => this;
    public int updatesCount => _desk.platform.updatesCount;

    private Config.CustomFields ids => _config.customFields;

    public void Deinitialize() => _desk.onUpdatesCountChanged -= OnUpdatesCountChanged;

    /// <summary>
    /// Kept twice on purpose: as a custom field, and in _name for the subject line.
    /// </summary>
    public void SetNickname(string name) => _customFields[ids.name] = _name = name;

    public void SetLanguage(string language) => _customFields[ids.language] = language;

    /// <summary>
    /// The index counts from zero and the desk gets a number from one, so index 0 is sent as "1".
    /// </summary>
    public void SetClub(int clubIndex) => _customFields[ids.club] = (clubIndex + 1).ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// Combined flags turn into a list of names, such as "Facebook, SignInWithApple", and no flag
    /// at all into "None".
    /// </summary>
    public void SetExternalAuthorizations(ExternalAuthorizations externalAuthorizations) =>
        _customFields[ids.externalAuthorizations] = externalAuthorizations.ToString();

    public void ShowRequestListGeneral() => ShowRequestList(SubjectCategory.General);

    public void ShowRequestListMaintenance() => ShowRequestList(SubjectCategory.Maintenance);

    public void ShowRequestListBanned() => ShowRequestList(SubjectCategory.Banned);

    public void ShowRequestListGooglePlayUpdate() => ShowRequestList(SubjectCategory.GooglePlayUpdate);

    public void ShowRequestListCrash(string crashInfo) => ShowRequestList(SubjectCategory.Crash, crashInfo);

    public void ShowRequestListNoInternet(string exceptionInfo) => ShowRequestList(SubjectCategory.NoInternet, exceptionInfo);

    public void ShowHelpCenter()
    {
        // Replaces the subject of an earlier call, so that a crash or a ban doesn't stay behind as
        // the reason.
        SetRequestParams(SubjectCategory.General);
        _desk.platform.ShowHelpCenter(_config.filterArticlesForCategoryIds, _config.filterArticlesForLabel.GetLabelNames(_device));
    }

    private void ShowRequestList(SubjectCategory category)
    {
        SetRequestParams(category);
        _desk.platform.ShowRequestList();
    }

    private void ShowRequestList(SubjectCategory category, string exception)
    {
        // The text is cut to the limit and stays in the fields just for this call. It is blanked
        // after the list is shown, or the next request, whatever its category, would carry an old
        // exception.
        _customFields[ids.exception] = Truncation.Truncate(exception, ValueLimitBytes, null);
        ShowRequestList(category);
        _customFields[ids.exception] = "";
    }

    private void SetRequestParams(SubjectCategory category)
    {
        // Only the categories whose wording differs from their name are spelled out. Crash with
        // the id "A1" and the name "Ann" gives "6QZ Crash PublicPlayerId: A1 Name: Ann"; an id or
        // name that isn't known leaves its place blank.
        var reason = category switch
        {
            SubjectCategory.GooglePlayUpdate => "Google",
            SubjectCategory.NoInternet => "No Internet",
            _ => category.ToString(),
        };
        _desk.platform.SetRequestParams($"{ProjectTitle} {reason} PublicPlayerId: {_publicPlayerId} Name: {_name}", [], _customFields);
    }

    private void OnUpdatesCountChanged() => onUpdatesCountChanged?.Invoke();
}
