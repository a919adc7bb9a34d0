/*
 * Stores an age group, which reads as NotSpecified until it is set.
 */
namespace Client.Services.LocalStorage;

public sealed class AgeContext
{
    public Value value;

    public enum Value
    {
        NotSpecified = 0,
        Child = 1,
        Adult = 2
    }
}
