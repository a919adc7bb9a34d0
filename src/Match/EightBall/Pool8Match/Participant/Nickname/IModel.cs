/*
 * Read access to a nickname's text and its premium flag.
 */
namespace Common.Core.Pool8Match.Participant.Nickname;

public interface IModel
{
    string value { get; }
    bool isPremium { get; }
}
