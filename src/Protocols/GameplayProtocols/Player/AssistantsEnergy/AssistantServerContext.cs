namespace Common.GameplayProtocols.Player.AssistantsEnergy;

public sealed class AssistantServerContext
{
    /// <summary>None until the assistant is unlocked.</summary>
    public State? state;

    public int maxEnergy;

    /// <summary>The part of the maximum that comes on top of the usual one.</summary>
    public int additionalEnergy;

    public sealed class State
    {
        public int energy;
    }
}
