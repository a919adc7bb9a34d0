/*
 * Holds what decides over a login: a ban, a redirection to another account, and whether the
 * profile is anonymized. Ban and Redirect store their decision and then disconnect the account, so
 * that it also reaches a player who is already in. The stored state is read through currentBan,
 * isOpen and FindRedirection.
 */
using Common.DataTypes;
using Common.PlayerAuthorization;
using DisconnectCodes = Common.Players.IConnection.DisconnectCodes;

namespace LocalServer.Features;

/// <summary>Whether the player may come in.</summary>
public sealed class Access : Feature<Access.State>
{
    /// <summary>
    /// A ban without an end compares as false and stays in force. One that has run out remains
    /// stored but counts as none.
    /// </summary>
    public Sentence? currentBan => state.ban?.expirationUtc <= now ? null : state.ban;
    public bool isOpen => !state.isAnonymized && state.redirectedTo == null && currentBan == null;

    [Command("keeps a player out for a time, such as 0:00:20, or for good; the reasons are Refund, Hacks, InappropriateBehavior, HackDeveloping and EulaViolation")]
    public void Ban(BanReason reason, TimeSpan? duration = null)
    {
        // Adding a null duration gives null, a ban for good; 20 seconds from 12:00:00 end at
        // 12:00:20 sharp.
        state.ban = new Sentence(reason, now + duration);
        account.Disconnect(DisconnectCodes.Banned);
    }

    [Command("lifts a ban")]
    public void Unban() => state.ban = null;

    [Command("hands another account to whoever logs into this one; without one, no longer")]
    public void Redirect(string? target = null)
    {
        // Walks the whole chain before storing anything. If B leads to C, redirecting A to B
        // checks B and C; a way back to A would be a circle and is refused, as is an unknown id.
        for (var next = target; next != null; next = server.accounts.Find(next)!.Get<Access>().state.redirectedTo)
            Require(next != account.publicId && server.accounts.Find(next) != null, "That leads to no other account");
        state.redirectedTo = target;
        if (target != null)
            account.Disconnect(DisconnectCodes.AccountWasRedirected);
    }

    /// <summary>The account that a login leads to in place of this one.</summary>
    internal Account? FindRedirection()
    {
        if (state.isAnonymized)
            throw new ProfileAnonymizedException();
        // Takes a single step; the target's own redirection isn't looked at here.
        return state.redirectedTo == null ? null : server.accounts.Find(state.redirectedTo) ?? throw new AccountRedirectionNotFoundException();
    }

    public sealed record Sentence(BanReason reason, DateTime? expirationUtc);

    public sealed class State
    {
        public Sentence? ban;
        public string? redirectedTo;
        public bool isAnonymized;
    }
}
