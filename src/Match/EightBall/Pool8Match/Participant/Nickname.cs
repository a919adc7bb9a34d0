/*
 * Exposes a nickname and its premium flag, both read from the context on each access rather than
 * stored here.
 */
namespace Common.Core.Pool8Match.Participant.Nickname;

public interface IModel
{
    string value { get; }
    bool isPremium { get; }
}

public sealed class ParticipantComponent(Context.Participant.Nickname nickname) : IModel
{
    public string value => nickname.value;
    public bool isPremium => nickname.isPremium;
}
