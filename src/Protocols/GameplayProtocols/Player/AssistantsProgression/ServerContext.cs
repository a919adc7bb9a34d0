/*
 * Holds the progress of the assistants, looked up by key.
 */
namespace Common.GameplayProtocols.Player.AssistantsProgression;

public sealed class ServerContext
{
    public required Dictionary<string, AssistantServerContext> assistants;
}
