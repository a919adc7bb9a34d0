/*
 * Stores what a game tells about its surroundings: its address, where the installation came from,
 * and its crashes. For the first two, the snapshot asks only while nothing is stored, and the
 * client's answer arrives as a request. Crashes are added to a list of limited length, which the
 * operator can read.
 */
using QuarnMobile.Monitoring.Log;

namespace LocalServer.Features;

public sealed class ClientIp : Feature<ClientIp.State>, IServes<Wire.ClientIp.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.clientIp = new() { requested = state.ip == null };

    /// <summary>
    /// Leaves an ipv4 stored earlier as it is.
    /// </summary>
    public void SendClientIp(string ip) => state.ip = ip;

    public void SendClientIpWithV4Int(string ip, uint ipv4Int) => (state.ip, state.ipv4) = (ip, ipv4Int);

    public sealed class State
    {
        public string? ip;
        public uint? ipv4;
    }
}

public sealed class InstallReferrer : Feature<InstallReferrer.State>, IServes<Wire.InstallReferrer.IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.installReferrer = new() { requested = state.referrer == null };

    /// <summary>
    /// Values are kept as text, and null stays null. Even an empty dictionary counts as an answer,
    /// so the snapshot stops asking.
    /// </summary>
    public void SetInstallReferrer(Dictionary<string, object?> referrer) =>
        state.referrer = referrer.ToDictionary(entry => entry.Key, entry => entry.Value?.ToString());

    public sealed class State
    {
        public Dictionary<string, string?>? referrer;
    }
}

/// <summary>The newest crashes that the player's games have reported.</summary>
public sealed class LastException : Feature<List<LastException.Report>>, IServes<Wire.LastException.IServer>
{
    private const int MaxReports = 100;
    private const int MaxTextLength = 4000;

    public void SetErrors(Wire.LastException.Error[] errors, int senderBuildNumber)
    {
        // Only the newest are taken, so a long list isn't formatted in vain.
        var reports = errors.TakeLast(MaxReports).Select(error =>
        {
            var text = LogFormatter.FormatLogData(new LogData(error.exceptionInfo), needTime: false);
            // The smaller length is used because a range beyond the end of a shorter text would
            // throw.
            return new Report(now, error.buildNumber, senderBuildNumber, error.exceptionInfo.GetRaw().typeString, text[..Math.Min(text.Length, MaxTextLength)]);
        });
        // Old reports come first, so the oldest are dropped: 90 stored and 20 new make 110, and
        // the first 10 go.
        state = [.. state.Concat(reports).TakeLast(MaxReports)];
    }

    [Command("shows the crashes that an account has reported")]
    public string Crashes() => string.Join("\n\n", state.Select(report => $"{report.utc:u} {report.type}\n{report.text}"));

    public sealed record Report(DateTime utc, int buildNumber, int senderBuildNumber, string? type, string text);
}
