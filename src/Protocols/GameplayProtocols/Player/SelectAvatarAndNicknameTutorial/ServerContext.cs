namespace Common.GameplayProtocols.Player.SelectAvatarAndNicknameTutorial;

public sealed class ServerContext
{
    /// <summary>Suggestions to choose from; none once the tutorial is finished.</summary>
    public List<string>? randomNicknames;
}
