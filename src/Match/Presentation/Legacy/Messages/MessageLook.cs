/*
 * Sorts announcements by their news; Turn also covers ball types and pocket calls.
 */
namespace Client.Core.Messages;

public enum MessageLook
{
    Turn,
    Foul,
    Success,
}
