using Common.Matchmaking.Configs.AiConfig;

namespace Client.Core.Ai;

/// <summary>A bot that plays on this device.</summary>
public class BilliardAiConfig : AiConfig
{
    /// <summary>Shows on the screen how the bot came to its last shot.</summary>
    public bool debugOn = true;
}
