/*
 * Signs players in to profiles kept in local storage, behind the interfaces of two sign-in
 * providers. Both routes meet in Ask, which shows the SignInSheet, finds or adds the profile for
 * the chosen name and has a token issued for it. The Facebook route also remembers the current
 * user and access token until LogOut; the Apple route only hands its result to the callback. Both
 * share one list of profiles, so the same name gives the same user id in either.
 */
using Common.SignIn;
using QuarnMobile.Facebook;
using QuarnMobile.SignInWithApple.Login;
using QuarnMobile.Storage;
using AppleLoginResult = QuarnMobile.SignInWithApple.Login.IController.LoginResult;

namespace Desktop;

/// <summary>Stands in for both providers with profiles of this computer: a name, a random id, and no password.</summary>
internal sealed class LocalSignIn(Sheets sheets, Storage storage, SignInTokens tokens) : IFacebookSdk, IAppleSignIn
{
    /// <summary>
    /// User id to name, as the player first typed it.
    /// </summary>
    private static readonly Value<Dictionary<string, string>> _namesById = new("profiles");

    public bool isInitialized { get; private set; }
    public bool isLoggedIn => currentProfileUserId != null;
    public AccessToken? currentAccessToken { get; private set; }
    public string? currentProfileUserId { get; private set; }

    /// <summary>
    /// Nothing needs loading, so the callback runs before this method returns.
    /// </summary>
    public void Initialize(Action onCompleted)
    {
        isInitialized = true;
        onCompleted();
    }

    public void LogInWithReadPermissions(string[] permissions, Action<SdkLoginResult> onCompleted) =>
        LogIn(onCompleted, (userId, token) => new SdkLoginResult { accessToken = currentAccessToken = new AccessToken(userId, token) });

    /// <summary>
    /// Gives the token only as an authentication token and leaves currentAccessToken as it was.
    /// </summary>
    public void LogInWithLimitedTracking(string[] permissions, Action<SdkLoginResult> onCompleted) =>
        LogIn(onCompleted, (_, token) => new SdkLoginResult { authenticationToken = token });

    public void LogOut() => (currentAccessToken, currentProfileUserId) = (null, null);

    /// <summary>
    /// Removes the stored profile but doesn't log out; an unknown id changes nothing. The same name
    /// typed later gets a new id.
    /// </summary>
    public void Forget(string userId)
    {
        var names = storage.Read(_namesById, []);
        names.Remove(userId);
        storage.Write(_namesById, names);
    }

    public void SignIn(Action<AppleLoginResult> onSignedIn, Action onCancelled, Action<string> onError) =>
        Ask(SignInProvider.Apple, (userId, token) => onSignedIn(new AppleLoginResult(userId, token)), onCancelled, onError);

    // nothing is collected here, whatever is allowed
    public void ActivateApp() { }

    public void SetDataProcessingOptions(string[] options, int country, int state) { }

    public void SetDataCollection(InterpretedConsentOptions switches) { }

    private void LogIn(Action<SdkLoginResult> onCompleted, Func<string, string, SdkLoginResult> toResult) => Ask(
        SignInProvider.Facebook,
        (userId, token) => onCompleted(toResult(currentProfileUserId = userId, token)),
        () => onCompleted(new SdkLoginResult { cancelled = true }),
        error => onCompleted(new SdkLoginResult { error = error }));

    private void Ask(SignInProvider provider, Action<string, string> onSignedIn, Action onCancelled, Action<string> onError)
    {
        sheets.Show<SignInSheet>().Ask(storage.Read(_namesById, []).Values, SignInAs, onCancelled);

        // Runs after the sheet has closed with a name. An I/O, access or data error from the
        // storage or the token goes to the log and to onError, and nobody is signed in.
        void SignInAs(string typedName)
        {
            string userId, token;
            try
            {
                (userId, var name) = FindOrAdd(typedName);
                token = tokens.Issue(provider, userId, name);
            }
            catch (Exception exception) when (exception is IOException or InvalidDataException or UnauthorizedAccessException)
            {
                sheets.engine.log.Error(exception.Message);
                onError(exception.Message);
                return;
            }
            // Outside the try, so an exception from the game's own callback isn't reported as a
            // failed sign-in.
            onSignedIn(userId, token);
        }
    }

    private KeyValuePair<string, string> FindOrAdd(string name)
    {
        var names = storage.Read(_namesById, []);
        // Case is ignored: "marlowe" finds a stored "Marlowe" and returns that spelling. Without a
        // match the default pair has a null key, which the pattern rejects.
        if (names.FirstOrDefault(profile => profile.Value.Equals(name, StringComparison.OrdinalIgnoreCase)) is { Key: not null } known)
            return known;
        var added = KeyValuePair.Create(QuarnMobile.Guid.Guid.Generate(), name);
        names.Add(added.Key, added.Value);
        storage.Write(_namesById, names);
        return added;
    }
}
