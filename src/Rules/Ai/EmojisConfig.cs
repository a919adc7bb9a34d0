namespace Common.Core.Configuration;

/// <summary>How often the bot shows a reaction.</summary>
public class EmojisConfig
{
    public float botUsingProbability;
    public float botUsingMinCooldownSeconds;
    public float botUsingMaxCooldownSeconds;
}
