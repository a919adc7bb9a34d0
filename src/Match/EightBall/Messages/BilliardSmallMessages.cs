/*
 * Passes message keys on through events to whoever draws the notices: one for a brief notice, one
 * for a lasting one and one to hide it.
 */
using Orvex;

namespace Client.Core.Messages;

/// <summary>One-line notices, each known by its key.</summary>
public sealed class BilliardSmallMessages(Log log)
{
    public event Action<string>? onTemporaryMessageRequested;
    public event Action<string>? onMessageHideRequested;
    public event Action<string>? onMessageShowRequested;

    /// <summary>It leaves by itself.</summary>
    public void ShowTemporaryMessage(string messageKey) => Request(onTemporaryMessageRequested, messageKey);

    /// <summary>It stays until it is hidden.</summary>
    public void ShowMessage(string messageKey) => Request(onMessageShowRequested, messageKey);

    public void HideMessage(string messageKey) => Request(onMessageHideRequested, messageKey);

    /// <summary>
    /// A null delegate means that nobody has subscribed. The key is then dropped and an error
    /// logged; the caller isn't told, and a later subscriber won't get it.
    /// </summary>
    private void Request(Action<string>? listeners, string messageKey)
    {
        if (listeners != null)
            listeners(messageKey);
        else
            log.Error("Message ui processor not registered");
    }
}
