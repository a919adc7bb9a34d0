/*
 * Gives read access to a nickname and its premium mark.
 */
namespace Common.Core.Components.Nickname;

public interface IModel
{
    string value { get; }
    bool isPremium { get; }
}
