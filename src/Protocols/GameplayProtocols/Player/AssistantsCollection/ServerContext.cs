/*
 * Holds the assistant keys in separate lists, with unwatched ones kept apart from owned ones.
 */
namespace Common.GameplayProtocols.Player.AssistantsCollection;

public sealed class ServerContext
{
    public required List<string> ownedAssistantKeys;
    public required List<string> unwatchedAssistantKeys;
    public required List<string> assistants;
}
