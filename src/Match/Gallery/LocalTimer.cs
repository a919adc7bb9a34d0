/*
 * Gives the match the engine frame's utcNow as its external time, read anew on each access.
 */
using Common.Core.Common.Api;
using Orvex;

namespace Client.Core.Examples;

public sealed class LocalTimer(Frame frame) : IExternalTimer
{
    public DateTime utcNow => frame.utcNow;
}
