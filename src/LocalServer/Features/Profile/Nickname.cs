/*
 * Keeps the player's name and the flag for its premium look. A name comes from a request, from a
 * linked profile, or is made up for a guest when the state is first created. The first two go
 * through SetNickname, which checks the rules and tells the client. PremiumNickname is separate: a
 * good switches its flag on and the end of a season switches it off, both through SetActive.
 */
using System.Text.RegularExpressions;
using Common.GameplayConfigs.Player.Goods;
using Common.GameplayProtocols.Player.Goods;
using Common.GameplayProtocols.Player.Nickname;
using Common.NicknameValidator;

namespace LocalServer.Features;

/// <summary>The player's name. Two players may have the same.</summary>
public sealed class Nickname(Nickname.Config config) : Feature<Nickname.State>, IServes<IServer>
{
    public override void Fill(Snapshot snapshot) => snapshot.nickname = new() { nickname = state.nickname, maxLength = config.maxNameLength };

    public void SetNickname(string nickname)
    {
        // A name without an error gives null here. The throw comes before the state changes, so a
        // refused name leaves the old one in place.
        if (config.FindError(nickname) is { } error)
            throw ValidationException.Of(error);
        state = new(nickname);
        Push<IClient.IReceiver>().NicknameChanged(nickname);
    }

    /// <summary>As much of a profile's name as the rules allow; a guest's name stays if that is none.</summary>
    public void TakeFrom(string profileName)
    {
        // The symbols are put into a negated character class, so the config has to write them in
        // regex syntax. With a-zA-Z allowed, "Al 7" becomes "Al".
        var allowed = Regex.Replace(profileName, $"[^{config.availableNameSymbols}]", "");
        // Cut first and trimmed after, so that no space is left at the cut: with a limit of 5 and
        // spaces allowed, "Anna Lee" becomes "Anna " and then "Anna". The minimum keeps the range
        // inside a shorter name.
        var name = allowed[..int.Min(allowed.Length, config.maxNameLength)].Trim();
        // What is left may be empty or forbidden. SetNickname would throw for it, so it is tested
        // here and dropped quietly.
        if (config.FindError(name) == null)
            SetNickname(name);
    }

    protected override State Create()
    {
        // Falls back to "Guest" when no client is known yet or its language has no entry.
        var guest = config.guests.GetValueOrDefault(Get<Sessions>().state.lastClient?.language ?? "", "Guest");
        // The upper bound is exclusive, so the number runs from 10000 to 99999 and has five
        // digits.
        return new($"{guest}{random.Next(10_000, 100_000)}");
    }

    public sealed record State(string nickname);

    [ContentFile(NicknameValidationConfig.Path)]
    public sealed record Config(int maxNameLength, string availableNameSymbols, string[] forbiddenRegexPatterns, Dictionary<string, string> guests)
        : NicknameValidationConfig(maxNameLength, availableNameSymbols, forbiddenRegexPatterns);
}

/// <summary>Whether the name is written in gold.</summary>
public sealed class PremiumNickname : Feature<Wire.PremiumNickname.ServerContext>, IGrants<SeasonPremiumNicknameGoodConfig>, IHears<SeasonEnded>
{
    public override void Fill(Snapshot snapshot) => snapshot.premiumNickname = state;

    public IClientGood Describe(SeasonPremiumNicknameGoodConfig good, int clubIndex) => new PremiumNicknameClientGood();

    public IAppliedGood Grant(SeasonPremiumNicknameGoodConfig good, int clubIndex)
    {
        SetActive(true);
        return new PremiumNicknameAppliedGood();
    }

    public void On(SeasonEnded ended) => SetActive(false);

    public void SetActive(bool isActive)
    {
        // Without a change nothing is pushed, so the end of a season is silent for a player whose
        // flag is off.
        if (state.isActive == isActive)
            return;
        state.isActive = isActive;
        var client = Push<Wire.PremiumNickname.IClient.IReceiver>();
        if (isActive)
            client.Activate();
        else
            client.Deactivate();
    }
}
