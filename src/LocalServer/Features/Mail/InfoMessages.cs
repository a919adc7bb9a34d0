/*
 * Keeps plain letters by id, each with a creation and an expiry time. Send stores a letter and
 * pushes it, Watch marks it, and CatchUp drops those whose time is over. A new state starts with
 * the welcome letter already in it, which reaches the client through the snapshot and not by a
 * push.
 */
using Common.GameplayProtocols.Player.InfoMessages;

namespace LocalServer.Features;

/// <summary>Letters without a gift. A new account has one that welcomes it.</summary>
public sealed class InfoMessages(InfoMessages.Config config) : Feature<InfoMessages.State>, IServes<IServer>
{
    private IClient.IReceiver client => Push<IClient.IReceiver>();

    public override void Fill(Snapshot snapshot) => snapshot.infoMessages = new() { messages = state.messages };

    /// <summary>
    /// The ids are copied to an array before anything is removed, so the dictionary isn't changed
    /// while it is being filtered.
    /// </summary>
    public override void CatchUp()
    {
        foreach (var id in state.messages.Where(pair => pair.Value.expirationUtc <= now).Select(pair => pair.Key).ToArray())
        {
            state.messages.Remove(id);
            client.Remove(id);
        }
    }

    public void Send(ServerContext.Message.IContent content, TimeSpan lifetime)
    {
        var id = Add(state, content, lifetime);
        client.Add(id, state.messages[id]);
    }

    [Command("puts a letter into the mailbox for a time, such as 7.00:00:00")]
    public void SendMessage(TimeSpan lifetime, Words message) => Send(new ServerContext.Message.PlainText { text = message.text }, lifetime);

    public void Watch(string messageId)
    {
        // it may have expired on the way, and the client can't mark what it no longer has
        if (!state.messages.TryGetValue(messageId, out var message))
            return;
        message.isWatched = true;
        client.SetWatched(messageId);
    }

    /// <summary>
    /// Add is given the new state explicitly, since that object becomes the feature's state only
    /// after this method has returned it.
    /// </summary>
    protected override State Create()
    {
        var created = new State();
        Add(created, new ServerContext.Message.LocalizationKey { key = config.welcomeKey }, config.welcomeLifetime);
        return created;
    }

    /// <summary>
    /// The counter only grows, so an id isn't used again after its letter has gone: if message2
    /// expires, the next letter is still message3. A lifetime of seven days expires exactly seven
    /// days from now.
    /// </summary>
    private string Add(State into, ServerContext.Message.IContent content, TimeSpan lifetime)
    {
        var id = $"message{++into.sentCount}";
        into.messages.Add(id, new() { content = content, creationUtc = now, expirationUtc = now + lifetime });
        return id;
    }

    public sealed class State
    {
        public int sentCount;
        public Dictionary<string, ServerContext.Message> messages = [];
    }

    [ContentFile("Server/InfoMessages")]
    public sealed record Config(string welcomeKey, TimeSpan welcomeLifetime);
}
