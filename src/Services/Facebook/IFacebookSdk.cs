namespace QuarnMobile.Facebook;

public interface IFacebookSdk
{
    bool isInitialized { get; }
    bool isLoggedIn { get; }

    /// <summary>None in a limited session.</summary>
    AccessToken? currentAccessToken { get; }

    string? currentProfileUserId { get; }

    void Initialize(Action onCompleted);
    void ActivateApp();
    void SetDataProcessingOptions(string[] options, int country, int state);
    void SetDataCollection(InterpretedConsentOptions switches);
    void LogInWithReadPermissions(string[] permissions, Action<SdkLoginResult> onCompleted);
    void LogInWithLimitedTracking(string[] permissions, Action<SdkLoginResult> onCompleted);
    void LogOut();

    /// <summary>The user has deleted what the login led to.</summary>
    void Forget(string userId);
}

public sealed class AccessToken(string userId, string tokenString)
{
    public string userId { get; } = userId;
    public string tokenString { get; } = tokenString;
}

/// <summary>A classic login gives an access token, a limited one an authentication token.</summary>
public sealed class SdkLoginResult
{
    public bool cancelled { get; init; }
    public string? error { get; init; }
    public AccessToken? accessToken { get; init; }
    public string? authenticationToken { get; init; }
}

public readonly record struct InterpretedConsentOptions(bool autoLogAppEventsEnabled, bool advertiserTrackingEnabled, bool advertiserIdCollectionEnabled);
